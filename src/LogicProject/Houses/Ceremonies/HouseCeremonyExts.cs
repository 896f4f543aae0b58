/*
 * Fills and opens the panels that celebrate progress with houses, and answers a purchase with a
 * sound or an error. Thank opens the completion panel, whose Initialize fills it from the finished
 * house and its rewards. The confirm dialog holds a callback that runs when the player agrees. The
 * unlock ceremony lists the new rooms by the names that RoomNames builds.
 */
using System.Collections;
using Lantern;
using Tolvane.Audio;
using Tolvane.Merrowdale.AI;

namespace Tolvane.Merrowdale.View;

/// <summary>Opens what there is to celebrate in the houses.</summary>
internal static class HouseCeremonies
{
    /// <summary>
    /// Highest number that belongs to a House/ThanksText key; the random draw gets 1 and 5 as its
    /// bounds.
    /// </summary>
    private const int Thanks = 4;

    internal static void Thank(HouseLogicContext context, House house, List<LootChest> rewards)
    {
        // Without a view there is nowhere to show the panel, so the call does nothing.
        if (context.View is { } view)
            Panel.Open<HouseCompleteCeremony>("houses/complete", ceremony => ceremony.Initialize(context.Game, view, house, CommonUtil.LString("House/ThanksText" + GlobalRandom.Range(1, Thanks + 1)), rewards));
    }

    internal static void ShowBought(string? error, LootChest? hearts)
    {
        // A null error means that the purchase went through.
        if (error != null)
            Panel.Say(error);
        else
            AudioTrigger.PlaySound("sparkle");
    }
}

public static class HouseCompleteCeremonyExt
{
    public static void Initialize(HouseGame game, HouseGameView gameView, HouseCompleteCeremony ceremony, House house, string msg, List<LootChest> rewards)
    {
        ceremony.msgText!.Text = msg;
        // Shows the first unit of the house's template, or passes null if the template is missing
        // or lists no units.
        ceremony.unitInfo?.Initialize(game, gameView, HouseTemplate.GetById(house.houseTemplateId)?.unitIds.FirstOrDefault());
        ceremony.houseRender?.Render(game, gameView, house.houseTemplateId, isShowUnit: false, house);
        foreach (LootChest reward in rewards)
            ceremony.rewardPool?.Get<UIResourceInfo>()?.Initialize(game, reward.specType, reward.dropCount);
    }

    public static void OnClaimButtonClick(HouseGame game, HouseGameView gameView, HouseCompleteCeremony ceremony) => ceremony.RequestClose();
}

public static class HouseCompleteConfirmDialogExt
{
    public static void Initialize(HouseGame game, HouseGameView gameView, HouseCompleteConfirmDialog dialog, Action onConfirm) => dialog.unitInfo?.Initialize(
        game, gameView, HouseTemplate.GetById(game.houseManager.GetHouse(HouseType.Request)?.houseTemplateId)?.unitIds.FirstOrDefault());

    public static void OnConfirmButtonClick(HouseGame game, HouseGameView gameView, HouseCompleteConfirmDialog dialog)
    {
        // Takes the callback out before closing and calls it last. A second click then finds null
        // and only asks to close, so the action isn't run twice.
        Action? confirm = dialog.OnConfirm;
        dialog.OnConfirm = null;
        dialog.RequestClose();
        confirm?.Invoke();
    }

    /// <summary>
    /// Closes without running the callback.
    /// </summary>
    public static void OnCancelButtonClick(HouseGame game, HouseGameView gameView, HouseCompleteConfirmDialog dialog) => dialog.RequestClose();
}

public static class UIHouseUnlockedCeremonyExt
{
    private const float Sec = 1.2f;

    public static void Initialize(HouseGame game, HouseGameView gameView, UIHouseUnlockedCeremony ceremony, IEnumerable<HouseType> unlocked)
    {
        ceremony.unitInfo0?.Initialize(game, gameView, "YouAvatarUnitTemplate");
        ceremony.unitInfo1?.Initialize(game, gameView, "PartnerAvatarUnitTemplate");
        foreach (HouseType room in unlocked)
            ceremony.unlockedNamePool?.Get<Label>()?.Text = RoomNames.Of(room);
    }

    public static IEnumerator WaitForAnimDone(UIHouseUnlockedCeremony ceremony)
    {
        // Waits a fixed 1.2 seconds; it doesn't ask the animation whether it has ended.
        yield return Wait.Seconds(Sec);
    }
}

internal static class RoomNames
{
    /// <summary>
    /// One index finds both definitions, so it must count rooms in the same way in both tables.
    /// Names "A" and "B" give "A: B".
    /// </summary>
    internal static string Of(HouseType room) =>
        $"{CommonUtil.LString(OurHouseDef.GetHouseDefByIndex(room.index)?.houseName ?? "")}: {CommonUtil.LString(OurRoomDef.GetRoomDefByIndex(room.index)?.roomName ?? "")}";
}
