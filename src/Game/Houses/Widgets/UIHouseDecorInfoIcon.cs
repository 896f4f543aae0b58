using Lantern;

namespace Tolvane.Merrowdale.View;

public class UIHouseDecorInfoIcon : UIHouseDecorInfo
{
    public TolAssetSpriteRenderer? thumbnailRndr, typeIconRndr;

    /// <summary>
    /// Width and height of the picture, by type of decor; if negative, it fills the frame. Floors and wallpapers are made larger than the
    /// frame, which crops them.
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
