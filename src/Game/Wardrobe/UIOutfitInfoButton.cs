using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>A sign on clothes that can be improved. A record from elsewhere has none.</summary>
public class UIOutfitInfoAlert : UIOutfitInfo
{
    public UIAnchor? anchorAlert;

    /// <summary>Seen with the sign, where it takes more than that.</summary>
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
