/*
 * Presents a finished house with a message and the rewards. Initialize binds the panel, then gives
 * it to a hook together with the data. OnUnload frees the displays and the pooled reward items
 * before the base class unloads.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Panel that shows a finished house with the owner's thanks and the reward.</summary>
public class HouseCompleteCeremony : GamePanel<HouseGame, HouseGameView>
{
    public UIHouseRender? houseRender;
    public UIUnitInfo? unitInfo;
    public Label? msgText;
    public UIObjectPool? rewardPool;
    public UIButton? claimButton;

    public void Initialize(HouseGame game, HouseGameView gameView, House house, string msg, List<LootChest> rewards)
    {
        Bind(game, gameView);
        this.Hook().Call(game, gameView, this, house, msg, rewards);
    }

    public override void OnUnload()
    {
        houseRender?.Unload();
        unitInfo?.Unload();
        rewardPool?.ReleaseAll();
        base.OnUnload();
    }
}
