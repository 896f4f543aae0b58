using System.Numerics;
using Lantern;
using Tolvane.Merrowdale.Away;

namespace Tolvane.Merrowdale.View;

/// <summary>
/// The small chest below the gold counter. While the player is away from the open window, it shows the gold that the next click will bring,
/// and the till's coins fly into it.
/// </summary>
public class AwayGoldSign : HeadsUpDisplayButton
{
    public UIResourceInfoCount? gold;
    public LootFlyUpReceiver? receiver;

    public override void OnInitialize() => OnUpdateFourFPS(Game!, GameView!);

    public override void OnUpdateFourFPS(BaseGame game, BaseGameView gameView)
    {
        IdleNum waiting = Presence.IsAnybodyThere ? IdleNum.zero : TimeAway.GoldIfBackNow((GardenGame)game);
        GameObject.SetActive(!waiting.isZero);
        if (!waiting.isZero)
            gold!.Initialize(game, SpecType.Gold, waiting);
    }

    /// <summary>Lets coins fly from the till into the chest.</summary>
    internal static void Collect(Vector3 till, GardenGame game, GardenGameView gameView, LootChest coins)
    {
        if (gameView.GetSubView<ResourcesSubView>()?.GetButton<AwayGoldSign>() is { IsActiveAndEnabled: true } sign)
            LootGain.FlyFromWorld(till, game, gameView, coins, sign.receiver);
    }
}
