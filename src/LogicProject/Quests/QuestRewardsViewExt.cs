/*
 * Fills the panel of one quest and handles its buttons and events. Initialize reads view.Quest,
 * which must be set beforehand, and shows either the progress or the claim buttons. Progress
 * events redraw the bar until the quest is done, then run Initialize again to switch to the claim
 * buttons. A claim click raises a view event with the number of the choice; the completion event
 * makes the rewards fly and closes the panel.
 */
namespace Tolvane.Merrowdale.View;

/// <summary>
/// The quest's panel: its progress and a button that leads to the place where it can be completed, or the rewards when it is done.
/// </summary>
public static class QuestRewardsViewExt
{
    public static void Initialize(GardenGame game, GardenGameView gameView, QuestRewardsView view)
    {
        Quest quest = view.Quest!;
        bool isDone = QuestHudButtonExt.IsDone(quest);
        view.titleText!.Text = quest.GetDescription();
        view.icon!.Sprite = quest.GetIconSprite()?.GetSprite();
        ShowProgress(view);
        LootChest[] rewards = quest.Rewards();
        // Hides the parent of the reward slots as a whole, so that a quest without rewards leaves
        // no empty box.
        view.rewardInfos[0].Transform.Parent!.GameObject.SetActive(rewards.Length > 0);
        // Slots beyond the rewards are switched off: with two rewards, slots 0 and 1 are filled
        // and the rest are hidden. Rewards beyond the last slot aren't shown.
        for (int i = 0; i < view.rewardInfos.Length; i++)
        {
            view.rewardInfos[i].GameObject.SetActive(i < rewards.Length);
            if (i < rewards.Length)
                view.rewardInfos[i].Initialize(game, gameView, rewards[i]);
        }
        view.progressPanel!.SetActive(!isDone);
        view.buttonFree!.GameObject.SetActive(isDone);
        LootChest? tea = quest.rewardChoice?.GetCost(0);
        view.buttonAds!.GameObject.SetActive(isDone && tea is not null && Income.GardenProgress.IsGoldOfUse(game));
        // The pattern reads as "is (QuestCropLvl or QuestStory)", so !isDone applies to both
        // kinds.
        view.showButton!.GameObject.SetActive(!isDone && quest is QuestCropLvl or QuestStory);
        view.prestigeButton!.GameObject.SetActive(!isDone && QuestHudButtonExt.CanRenovate(game));
        CostButtons.Offer(game, gameView, view.costFree!, null, "Quest/Plain", 1);
        CostButtons.Offer(game, gameView, view.costAds!, tea, "Quest/WithTea", Rules.QuestTeaMul);
    }

    public static void OnFreeButtonClick(GardenGame game, GardenGameView gameView, QuestRewardsView view) => Claim(gameView, 0);

    public static void OnAdsButtonClick(GardenGame game, GardenGameView gameView, QuestRewardsView view) => Claim(gameView, 1);

    /// <summary>Leads to what the quest is about: a floor, or the story visitor at the door.</summary>
    public static void OnShowButtonClick(GardenGame game, GardenGameView gameView, QuestRewardsView view)
    {
        view.RequestClose();
        // A quest that isn't for crop levels is treated as a story quest here, because the button
        // is shown for these two kinds alone.
        if (view.Quest is not QuestCropLvl { cropTemplateId: var floorId })
        {
            gameView.ViewEventWaitForStoryDialogOpen?.Invoke(EventDataPool.instance.GetViewEventWaitForStoryDialogOpenData());
            return;
        }
        if (game.IsFloorUnlocked(floorId))
            UIFloorLevelUpWidgetExt.Open(game, gameView, floorId);
        else
            FloorLockedPlate.Show(gameView, floorId);
    }

    public static void OnPrestigeButtonClick(GardenGame game, GardenGameView gameView, QuestRewardsView view)
    {
        view.RequestClose();
        Panel.Open<GardenPrestigeView>("renovation/map", panel => panel.Initialize(game, gameView));
    }

    public static void OnModelEventQuestProgressUpdated(GardenGame game, GardenGameView gameView, QuestRewardsView view,
        ModelEventQuestProgressUpdatedData data)
    {
        if (QuestHudButtonExt.IsDone(view.Quest))
            Initialize(game, gameView, view);
        else
            ShowProgress(view);
    }

    public static void OnModelEventQuestCompleted(GardenGame game, GardenGameView gameView, QuestRewardsView view,
        ModelEventQuestCompletedData data)
    {
        LootChest[] rewards = view.Quest!.Rewards();
        // There can be more rewards than slots, so the smaller count bounds both arrays. This
        // comes before the close request because the rewards start from the panel's own slots.
        for (int i = 0; i < Math.Min(rewards.Length, view.rewardInfos.Length); i++)
            LootGain.FlyFrom(view.rewardInfos[i], game, gameView, rewards[i]);
        view.RequestClose();
    }

    private static void ShowProgress(QuestRewardsView view)
    {
        Quest quest = view.Quest!;
        view.progressText!.Text = new StringParamLoc("Quest/Progress", quest.curProgress, quest.tgtProgress);
        // The bar takes a fraction: 3 of 12 gives 0.25.
        view.progress!.FillAmount = (float)(quest.curProgress / quest.tgtProgress).Standard();
    }

    private static void Claim(GardenGameView gameView, int choice) =>
        gameView.ViewEventQuestClaim?.Invoke(EventDataPool.instance.GetViewEventQuestClaimData(choice));
}
