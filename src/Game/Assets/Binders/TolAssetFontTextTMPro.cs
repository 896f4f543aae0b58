using Lantern;

namespace Tolvane;

/// <summary>
/// Gives the label on the same object a fallback font while the object is active, for names in writing systems that the label's own font
/// lacks.
/// </summary>
public class TolAssetFontTextTMPro : Component, IUnloadable
{
    public TolAssetFontTMPro fontAsset = new();

    public void SetAndUpdate(TolAssetFontTMPro newFont)
    {
        fontAsset = newFont;
        if (IsActiveAndEnabled)
            Activated();
    }

    public void Unload() => GetComponent<Label>()?.Font = null;

    protected override void Activated() => GetComponent<Label>()?.Font = fontAsset.GetFont();

    protected override void Deactivated() => Unload();
}
