/*
 * Gives the repair charges view its game and lets a hook fill in the rest, with one slot view per
 * charge symbol.
 */
using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>Shows how many repairs of the streak the player has left.</summary>
public class DailyStreakRepairChargesView : Component, IUnloadable
{
    public Label? labelText, countText;
    public DailyStreakRepairChargeSlotView[] slots = [];

    public BaseGame? Game { get; private set; }

    public BaseGameView? GameView { get; private set; }

    public void Initialize(BaseGame game, BaseGameView gameView)
    {
        (Game, GameView) = (game, gameView);
        // Comes after the assignment, so the hook can also read Game and GameView from the view.
        this.Hook().Call(game, gameView, this);
    }

    public void Unload() => (Game, GameView) = (null, null);
}

public class DailyStreakRepairChargeSlotView : Component
{
    public GameObject? filledPanel;

    /// <summary>
    /// Does nothing if no panel is assigned.
    /// </summary>
    public void SetFilled(bool filled) => filledPanel?.SetActive(filled);
}
