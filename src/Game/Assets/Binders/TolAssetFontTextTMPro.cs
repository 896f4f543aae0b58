using Lantern;

namespace Tolvane;

/// <summary>
/// Gives the text beside it a font for what the font of its style can't write, for as long as its object is active: names in other scripts.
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
