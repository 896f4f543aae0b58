/*
 * Draws the widget anew from DayBox.IsKept in OnInitialize, which also runs when the box's items
 * change and when the periodic update finds that the visible panel no longer matches. The buttons
 * do not change the widget themselves: one opens the list of contents, the other requests a roll.
 */
using Tolvane.Merrowdale.Challenge;

namespace Tolvane.Merrowdale.View;

/// <summary>Shows the box of the day, closed or already emptied.</summary>
public static class UIChallengeInfoGachaExt
{
    public static void OnInitialize(HouseGame game, HouseGameView gameView, UIChallengeInfoGacha info)
    {
        bool isKept = DayBox.IsKept(game);
        // The two panels are opposites. OnUpdateFourFPS relies on this when it compares timerPanel
        // with IsKept.
        info.availablePanel?.SetActive(!isKept);
        info.timerPanel?.SetActive(isKept);
        // Without a template the box picture is left as it was.
        if (DayBox.Template is { } box)
            info.lootboxInfo?.Initialize(game, gameView, new LootChest(SpecType.Lootbox, IdleNum.one, box.templateId));
        info.tagInfo?.Initialize(game, gameView, null);
        info.tagInfo?.SetTags(info.ChallengeDef?.GetRequiredTagType() ?? HouseDecorTags.None);
        info.itemCountText?.Text = new StringParamLoc(isKept ? "Challenge/BoxTomorrow" : "Challenge/BoxText");
    }

    public static void OnUpdateFourFPS(HouseGame game, HouseGameView gameView, UIChallengeInfoGacha info)
    {
        // On a new day, show the new box in place of the emptied one.
        if (info.timerPanel is { } emptied && emptied.ActiveSelf != DayBox.IsKept(game))
            OnInitialize(game, gameView, info);
        // Counts to one past the end of the task, as the enter card does. Without a task the
        // target is 1.
        info.timerText?.Text = WaitTime.Until((info.ChallengeDef?.submitEnd ?? 0) + 1);
    }

    public static void OnInfoButtonClick(HouseGame game, HouseGameView gameView, UIChallengeInfoGacha info) =>
        UIChallengeGachaInfoViewExt.Open(game, gameView);

    public static void OnOpenButtonClick(HouseGame game, HouseGameView gameView, UIChallengeInfoGacha info) =>
        gameView.ViewEventChallengeGachaRoll?.Invoke(EventDataPool.instance.GetViewEventChallengeGachaRollData());

    /// <summary>
    /// Taking the contents changes IsKept, so the whole widget is drawn again; the items themselves
    /// are not needed.
    /// </summary>
    public static void OnModelEventChallengeGachaItemsUpdated(HouseGame game, HouseGameView gameView, UIChallengeInfoGacha info,
        ModelEventChallengeGachaItemsUpdatedData data) => OnInitialize(game, gameView, info);
}
