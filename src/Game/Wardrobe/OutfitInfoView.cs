/*
 * Presents one outfit and its upgrade, with the drawing and the level-up animation left to hooks.
 * Initialize stores the outfit and binds the panel before its hook runs.
 */
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Panel about one outfit: its perks, the bear that wears it, and its next level.</summary>
public class OutfitInfoView : EquipPanel
{
    public UIOutfitInfo? outfitInfo;
    public float levelUpScaleTime = 0.5f;
    public UIObjectPool? levelUpVfxPool;
    public UIAnchor? anchorUpgradeAlert;
    public UIButton? upgradeButton, removeOutfitButton, whereButton;

    public string? OutfitTemplateId => TemplateId;

    public Outfit? Outfit { get; private set; }

    public void Initialize(BaseGame game, BaseGameView? gameView, string outfitTemplateId, bool showTemplateInfoOnly, Outfit? outfit)
    {
        // May be null, for instance when only the template is shown; the template id still names
        // the outfit.
        Outfit = outfit;
        Bind(game, gameView, outfitTemplateId, showTemplateInfoOnly);
        this.Hook().Call(game, gameView, this, outfitTemplateId, showTemplateInfoOnly, outfit);
    }

    public void StopLevelUpAnim() => this.Hook().Call(this);

    public override void OnUnload()
    {
        // Stops the animation before the info and the pooled effects it may use are released.
        StopLevelUpAnim();
        outfitInfo?.Unload();
        anchorUpgradeAlert?.Unload();
        levelUpVfxPool?.ReleaseAll();
        Outfit = null;
        base.OnUnload();
    }
}
