/*
 * Shows single aspects of an outfit, each as its own subclass of UIOutfitInfo: an upgrade sign, a
 * button, the level, the perks and the rarity. The sign decides for itself by asking the outfit
 * manager, while the others leave their drawing to hooks that read the fields set on the
 * component. Those that take objects from a pool give them back in OnUnload.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>A sign on clothes that can be improved. A record from elsewhere has none.</summary>
public class UIOutfitInfoAlert : UIOutfitInfo
{
    public UIAnchor? anchorAlert;

    /// <summary>
    /// The sign appears only without an explicit outfit record, outside template-only display, and
    /// when the manager says the outfit can level up. With no Game the comparison with true fails
    /// and the sign is removed.
    /// </summary>
    public override void OnInitialize() =>
        anchorAlert?.AddOrRemoveChild(Outfit == null && !IsShowTemplateOnly && TemplateId != null && Game?.outfitManager.IsCanLevelUp(TemplateId) == true);

    public override void OnUnload() => anchorAlert?.Unload();
}

public class UIOutfitInfoButton : UIOutfitInfo
{
    public bool showTemplateInfoOnly;
    public UIButton? button;

    public override void OnInitialize() => this.Hook().Call(Game, GameView, this);

    protected override void Activated() => button?.onClick.AddListener(OnButtonClick);

    protected override void Deactivated() => button?.onClick.RemoveListener(OnButtonClick);

    /// <summary>
    /// Uses a different rule than OnInitialize although the arguments are the same, because Hook
    /// goes by the calling method's name.
    /// </summary>
    private void OnButtonClick() => this.Hook().Call(Game, GameView, this);
}

/// <summary>The level, and the shards on the way to the next one.</summary>
public class UIOutfitInfoLevel : UIOutfitInfo
{
    /// <summary>Over what is not sewn yet.</summary>
    public GameObject? lockPanel;
    public bool showNumberOnly;
    public Label? levelText, shardsCountText;
    public UIFillBarMulti? shardsBar;
    public Color canLevelColor = new(0, 1, 0), noShardsColor = new(1, 0, 1), hasShardsColor = new(1, 0.92f, 0.016f);

    public override void OnInitialize() => this.Hook().Call(Game, GameView, this);
}

/// <summary>What the clothes do.</summary>
public class UIOutfitInfoPerks : UIOutfitInfo
{
    public Label? primaryPerkText;
    public UIObjectPool? secondaryPerkTextPool;
    public bool isShowNextLvlDelta;
    public Color primaryDeltaColor = new(0.6f, 1, 0.475f), secondDeltaColor = new(0.365f, 0.765f, 0.349f);

    public override void OnInitialize() => this.Hook().Call(Game, GameView, this);

    /// <summary>
    /// Returns the perk lines to the pool; otherwise they would stay in use after the outfit is
    /// gone.
    /// </summary>
    public override void OnUnload() => secondaryPerkTextPool?.ReleaseAll();
}

/// <summary>How rare the clothes are, in words, stars and colours.</summary>
public class UIOutfitInfoRarity : UIOutfitInfo
{
    public Label? rarityText;
    public UIObjectPool? starsPool;
    public Graphic[] majorColorGraphics = [];

    public GearRarity Rarity { get; set; }

    /// <summary>
    /// Shows a rarity directly, without an outfit or a template id.
    /// </summary>
    public void Initialize(BaseGame? game, BaseGameView? gameView, GearRarity rarity)
    {
        Bind(game, gameView);
        // Must be set before OnInitialize, whose hook gets only this component and reads the
        // rarity from it.
        Rarity = rarity;
        OnInitialize();
    }

    public override void OnInitialize() => this.Hook().Call(Game, GameView, this);

    public override void OnUnload() => starsPool?.ReleaseAll();
}
