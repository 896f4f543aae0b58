using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>The buttons for the offers that run now.</summary>
public class StoreOfferHudButtons : HeadsUpDisplayButton
{
    public UIObjectPool? buttonPool;

    /// <summary>The visible buttons by offer ID.</summary>
    [RuntimeOnly] public Dictionary<string, StoreOfferHudButton>? OfferToButton;

    public override void OnInitialize() => this.Hook().Call(Game, GameView, this);

    public override void OnUpdateFourFPS(BaseGame game, BaseGameView gameView) => this.Hook().Call(Game, GameView, this);

    public override void OnUnload()
    {
        buttonPool?.ReleaseAll();
        OfferToButton?.Clear();
    }
}
