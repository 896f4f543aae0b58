using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Marks outfits that the player can level up. A neighbour's outfits are never marked.</summary>
public class UIOutfitInfoAlert : UIOutfitInfo
{
    public UIAnchor? anchorAlert;

    /// <summary>An object to show together with the alert at <see cref="anchorAlert"/>; null for none.</summary>
    public GameObject? alert;

    public override void OnInitialize()
    {
        bool isOn = Outfit == null && !IsShowTemplateOnly && TemplateId != null && Game?.outfitManager.IsCanLevelUp(TemplateId) == true;
        anchorAlert?.AddOrRemoveChild(isOn);
        alert?.SetActive(isOn);
    }

    public override void OnUnload() => anchorAlert?.Unload();
}

public class UIOutfitInfoButton : UIOutfitInfo
{
    public bool showTemplateInfoOnly;
    public UIButton? button;

    public override void OnInitialize() => this.Hook().Call(Game, GameView, this);
}
