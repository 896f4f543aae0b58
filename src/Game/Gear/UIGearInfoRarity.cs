/*
 * Shows a rarity, which can be given without naming any gear. The overload that takes a rarity
 * stores it before running the hook, because the hook receives only the widget and must read the
 * value from it.
 */
using Lantern;

namespace Tolvane.Merrowdale.View;

public class UIGearInfoRarity : UIGearInfo
{
    public Label? rarityText;
    public Graphic[] majorColorGraphics = [];

    public GearRarity Rarity { get; set; }

    public void Initialize(BaseGame? game, BaseGameView? gameView, GearRarity rarity)
    {
        Bind(game, gameView);
        Rarity = rarity;
        OnInitialize();
    }

    protected override void ClearSubject()
    {
        base.ClearSubject();
        Rarity = GearRarity.None;
    }

    public override void OnInitialize() => this.Hook().Call(Game, GameView, this);
}
