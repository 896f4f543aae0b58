/*
 * Binds the game to the panel and hands the room, message and reward to a hook, which runs the
 * submission. Initialize keeps none of these arguments itself. OnUnload releases the room's
 * picture and the pooled rewards before the base class cleans up.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Panel that sends the room to the backend and gives the reward for taking part.</summary>
public class UIChallengeSubmitCeremony : GamePanel<HouseGame, HouseGameView>
{
    public UIHouseRender? houseRender;
    public Label? msgText;
    public GameObject? waitingPanel, successPanel, rewardPanel;
    public UIObjectPool? rewardPool;
    public UIButton? claimButton;

    public void Initialize(HouseGame game, HouseGameView gameView, HouseChallengeEventDef eventDef, HouseChallengeDef challengeDef,
        House house, string msg, LootChest? reward)
    {
        Bind(game, gameView);
        this.Hook().Call(game, gameView, this, eventDef, challengeDef, house, msg, reward);
    }

    public override void OnUnload()
    {
        houseRender?.Unload();
        rewardPool?.ReleaseAll();
        base.OnUnload();
    }
}
