/*
 * Moves the ceremony through its panels. Initialize draws the room, prepares the reward and shows
 * the waiting panel. Later Arrive or Fail, which get no reference to the ceremony, find the open
 * one through OverlaySubView and either show the success or close it.
 */
using Lantern;
using Tolvane.Audio;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>
/// Shows that the room is being sent, then that it has arrived, then the reward. Without a response it closes with an error.
/// </summary>
public static class UIChallengeSubmitCeremonyExt
{
    /// <summary>
    /// Gives the success panel time to be seen before the reward appears.
    /// </summary>
    private const float RewardAfterSec = 0.9f;

    public static void Initialize(HouseGame game, HouseGameView gameView, UIChallengeSubmitCeremony ceremony,
        HouseChallengeEventDef eventDef, HouseChallengeDef challengeDef, House house, string msg, LootChest? reward)
    {
        ceremony.houseRender?.Render(game, gameView, house.houseTemplateId, isShowUnit: true, house);
        ceremony.msgText?.Text = msg;
        // The reward is filled in now but stays hidden, as Show turns its panel off.
        if (reward != null)
            ceremony.rewardPool?.Get<UIChestInfo>()?.Initialize(game, gameView, reward);
        Show(ceremony, ceremony.waitingPanel);
    }

    public static void OnClaimButtonClick(HouseGame game, HouseGameView gameView, UIChallengeSubmitCeremony ceremony) =>
        ceremony.RequestClose();

    internal static void Arrive()
    {
        // If the ceremony is no longer open, there is nothing to show, and no sound is played.
        if (OverlaySubView.instance?.GetOpenedOverlay<UIChallengeSubmitCeremony>() is not { } ceremony)
            return;
        Show(ceremony, ceremony.successPanel);
        AudioTrigger.PlaySound("level_up");
        Tween.Punch(ceremony.successPanel!.Transform, 0.1f, 0.5f);
        // The tween serves as a timer: its step does nothing, and its end shows the reward.
        Tween.Run(ceremony, RewardAfterSec, Ease.Linear, static _ => { }, () => ceremony.rewardPanel?.SetActive(true));
    }

    internal static void Fail(string reason)
    {
        OverlaySubView.instance?.GetOpenedOverlay<UIChallengeSubmitCeremony>()?.RequestClose();
        // The reason is shown even if no ceremony was open.
        Panel.Say(reason);
    }

    private static void Show(UIChallengeSubmitCeremony ceremony, GameObject? now)
    {
        // Compares each panel with the wanted one, so showing one hides the other. The reward is
        // hidden in both states, and Arrive brings it in later.
        ceremony.waitingPanel?.SetActive(now == ceremony.waitingPanel);
        ceremony.successPanel?.SetActive(now == ceremony.successPanel);
        ceremony.rewardPanel?.SetActive(false);
    }
}
