using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>One piece of clothing: what it does, who may wear it, and how it gets better.</summary>
public class OutfitInfoView : GoesAlongView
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
        Outfit = outfit;
        Bind(game, gameView, outfitTemplateId, showTemplateInfoOnly);
        this.Hook().Call(game, gameView, this, outfitTemplateId, showTemplateInfoOnly, outfit);
    }

    public void StopLevelUpAnim() => this.Hook().Call(this);

    public override void OnUnload()
    {
        StopLevelUpAnim();
        outfitInfo?.Unload();
        anchorUpgradeAlert?.Unload();
        levelUpVfxPool?.ReleaseAll();
        Outfit = null;
        base.OnUnload();
    }
}
