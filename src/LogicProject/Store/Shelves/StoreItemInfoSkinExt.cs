/*
 * Shows the first skin among the offer's goods, and hides the skin's panel if the offer has none.
 */
namespace Tolvane.Merrowdale.View;

public static class StoreItemInfoSkinExt
{
    public static void OnInitialize(BaseGame game, BaseGameView gameView, StoreItemInfoSkin info)
    {
        string? skin = Array.Find(info.Offer?.buy ?? [], static b => b.specType == SpecType.Skin)?.dropType;
        info.skinInfo?.GameObject.SetActive(skin != null);
        if (skin != null)
            info.skinInfo?.Initialize(game, gameView, skin);
    }
}
