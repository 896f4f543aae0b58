/*
 * Shows a crop's icon through logic hooks, and its name straight from the template, or an empty
 * text if none is found.
 */
using Lantern;

namespace Tolvane.Merrowdale.View;

public class CropInfoIcon : CropInfo
{
    public Image? icon;

    public override void OnInitialize() => this.Hook().Call(AnyGame, AnyGameView, this);

    public override void OnUnload() => this.Hook().Call(AnyGame, AnyGameView, this);
}

public class CropInfoName : CropInfo
{
    public Label? nameText;

    public override void OnInitialize() => nameText?.Text = GetCropTemplate()?.name.ToString() ?? "";
}
