using Lantern;

namespace Tolvane.Merrowdale.View;

public class UIHouseDecorInfoIcon : UIHouseDecorInfo
{
    public TolAssetSpriteRenderer? thumbnailRndr, typeIconRndr;

    /// <summary>
    /// Maximum width and height of the picture in interface units, by type of decor. If negative, the picture is fitted to the frame. A
    /// picture larger than the frame is cropped.
    /// </summary>
    public float itemMaxSize = -1, floorMaxSize = -1, wallMaxSize = -1;

    public bool showTypeOnlyOnWallOrFloor;
    public GameObject? typeIconPanel;

    public override void OnInitialize() => this.Hook().Call(Game, GameView, this, TemplateId);

    public override void OnUnload()
    {
        thumbnailRndr?.Unload();
        typeIconRndr?.Unload();
    }
}
