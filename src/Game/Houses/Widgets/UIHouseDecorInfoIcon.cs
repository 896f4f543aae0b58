using Lantern;

namespace Tolvane.Merrowdale.View;

public class UIHouseDecorInfoIcon : UIHouseDecorInfo
{
    public TolAssetSpriteRenderer? thumbnailRndr, typeIconRndr;

    /// <summary>
    /// The sprite's greatest width, by type of decor; negative: it fills its place. Floors and wallpapers are cut to it, like samples.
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
