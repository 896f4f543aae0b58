using Lantern;

namespace Tolvane.Merrowdale.View;

public class UIHouseDecorInfoIcon : UIHouseDecorInfo
{
    public TolAssetSpriteRenderer? thumbnailRndr, typeIconRndr;

    /// <summary>
    /// The sprite's maximum width by type of decor; negative to fill the whole frame. Floors and wallpapers are cropped to this size.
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
