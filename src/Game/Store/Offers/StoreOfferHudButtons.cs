using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>The offers that run now, a button for each.</summary>
public class StoreOfferHudButtons : HeadsUpDisplayButton
{
    public UIObjectPool? buttonPool;

    /// <summary>The buttons that are shown, by their offers.</summary>
    [RuntimeOnly] public Dictionary<string, StoreOfferHudButton>? OfferToButton;

    public override void OnInitialize() => this.Hook().Call(Game, GameView, this);

    public override void OnUpdateFourFPS(BaseGame game, BaseGameView gameView) => this.Hook().Call(Game, GameView, this);

    public override void OnUnload()
    {
        buttonPool?.ReleaseAll();
        OfferToButton?.Clear();
    }
}
