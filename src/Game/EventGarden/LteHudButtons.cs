/*
 * Tracks event buttons by event ID and derives the alert from them. The work at initialization and
 * on the four-FPS update is left to hooks, which receive this object.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>The buttons for the gardens of running events.</summary>
public class LteHudButtons : HeadsUpDisplayButton
{
    public UIObjectPool? buttonPool;

    [RuntimeOnly] public readonly Dictionary<string, LteHudButton> EventIdToButtons = [];

    public override bool HasAlert
    {
        get
        {
            // One button with a child in its new anchor is enough. No buttons, or a null anchor,
            // means no alert.
            foreach (LteHudButton garden in EventIdToButtons.Values)
                if (garden.anchorNew is { IsHaveChild: true })
                    return true;
            return false;
        }
    }

    public override void OnInitialize() => this.Hook().Call(Game, GameView, this);

    public override void OnUpdateFourFPS(BaseGame game, BaseGameView gameView) => this.Hook().Call(game, gameView, this);

    public override void OnUnload()
    {
        // Clear the dictionary along with the pool, or HasAlert would go on reading released
        // buttons.
        buttonPool?.ReleaseAll();
        EventIdToButtons.Clear();
    }
}
