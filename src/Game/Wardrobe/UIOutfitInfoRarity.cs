/*
 * Lets a hook draw a rarity, which can come from an outfit or be given directly. Unloading returns
 * the stars to their pool.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Shows the outfit's rarity in words, stars and colours.</summary>
public class UIOutfitInfoRarity : UIOutfitInfo
{
    public Label? rarityText;
    public UIObjectPool? starsPool;
    public Graphic[] majorColorGraphics = [];

    public GearRarity Rarity { get; set; }

    /// <summary>
    /// Unlike the inherited overload, this one stores only the rarity and leaves TemplateId and
    /// Outfit unchanged.
    /// </summary>
    public void Initialize(BaseGame? game, BaseGameView? gameView, GearRarity rarity)
    {
        Bind(game, gameView);
        Rarity = rarity;
        OnInitialize();
    }

    public override void OnInitialize() => this.Hook().Call(Game, GameView, this);

    public override void OnUnload() => starsPool?.ReleaseAll();
}
