using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Panel with the player's loot boxes. The player opens the best one, which is shown large, or all of them.</summary>
public class LootBoxSelectView : GamePanel<GardenGame, GardenGameView>
{
    public GameObject? multiBoxPanel;
    public UIObjectPool? multiLooBoxPool;
    public UIButton? multiOpenButton;
    public UIChestInfo? singleLootBoxInfo;
    public UIButton? singleOpenButton, infoButton;

    public void Initialize(GardenGame game, GardenGameView gameView)
    {
        Bind(game, gameView);
        this.Hook().Call(game, gameView, this);
    }

    public override void OnUnload()
    {
        multiLooBoxPool?.ReleaseAll();
        singleLootBoxInfo?.Unload();
        base.OnUnload();
    }
}
