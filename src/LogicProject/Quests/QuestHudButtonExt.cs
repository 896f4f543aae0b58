using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>The quest button. Tapped, it shows where the quest is done, or what there is to take.</summary>
public static class QuestHudButtonExt
{
    public static void OnInitialize(GardenGame game, GardenGameView gameView, QuestHudButton button)
    {
        Show(game, button);
        ShowRenovation(game, gameView, button);
        ShowFinished(button, game.questManager.questsCompleted % button.numQuestBars.Length);
    }

    public static void OnModelEventQuestNew(GardenGame game, GardenGameView gameView, QuestHudButton button, ModelEventQuestNewData data)
    {
        OnInitialize(game, gameView, button);
        Tween.Punch(button.Transform, 0.2f, 0.5f);
    }

    public static void OnModelEventQuestProgressUpdated(GardenGame game, GardenGameView gameView, QuestHudButton button, ModelEventQuestProgressUpdatedData data) => Show(game, button);

    public static void OnModelEventQuestCompleted(GardenGame game, GardenGameView gameView, QuestHudButton button, ModelEventQuestCompletedData data) => Show(game, button);

    /// <summary>A full row stays until the next quest begins another.</summary>
    public static void OnModelEventNumQuestCompletedUpdated(GardenGame game, GardenGameView gameView, QuestHudButton button, ModelEventNumQuestCompletedUpdatedData data)
    {
        int last = (data.newNum - 1) % button.numQuestBars.Length;
        ShowFinished(button, last + 1);
        Tween.Punch(button.numQuestBars[last].Transform, 0.8f, 0.6f);
    }

    public static void OnModelEventFloorLvlUp(GardenGame game, GardenGameView gameView, QuestHudButton button, ModelEventFloorLvlUpData data)
    {
        Show(game, button);
        ShowRenovation(game, gameView, button);
    }

    public static void OnButtonClick(GardenGame game, GardenGameView gameView, QuestHudButton button)
    {
        if (game.questManager.quest is not { } quest)
            return;
        if (quest is QuestCropLvl { cropTemplateId: var crop } && !IsDone(quest) && !CanRenovate(game))
        {
            if (game.IsFloorUnlocked(crop))
                Panel.Open<CropLevelUpView>("garden/crop_panel", panel => panel.Initialize(game, gameView, crop));
            else
                FloorLockedPlate.Show(gameView, crop);
        }
        else
            Panel.Open<QuestRewardsView>("quests/quest", panel => panel.Initialize(game, gameView, quest));
    }

    internal static bool IsDone(Quest? quest) => quest != null && quest.curProgress >= quest.tgtProgress;

    internal static bool CanRenovate(GardenGame game) => game.IsHaveEnough(game.GetPretigeRequirement());

    private static void Show(GardenGame game, QuestHudButton button)
    {
        Quest? quest = game.questManager.quest;
        button.GameObject.SetActive(game.questManager.questsGenerated > 0);
        bool isDone = IsDone(quest), canRenovate = !isDone && CanRenovate(game);
        button.icon!.Sprite = canRenovate ? Assets.Load<Sprite>("hud/map") : quest?.GetIconSprite() ?? Assets.Load<Sprite>("hud/quest");
        button.progress!.FillAmount = quest == null ? 0 : (float)(quest.curProgress / quest.tgtProgress).Standard();
        button.inProgressPanel!.SetActive(!isDone);
        button.completedPanel!.SetActive(isDone);
        button.prestigePanel!.SetActive(canRenovate);
        if (isDone)
            button.completedRewardInfo!.Initialize(game, quest!.rewardChoice!.rewards![0].specType, quest.rewardChoice.rewards[0].dropCount);
    }

    private static void ShowRenovation(GardenGame game, GardenGameView gameView, QuestHudButton button)
    {
        button.prestigeRewardsPool!.ReleaseAll();
        if (!button.prestigePanel!.ActiveSelf)
            return;
        foreach (LootChest reward in game.GetPrestigeRewards())
            if (reward.specType != SpecType.PaymentMul)
                button.prestigeRewardsPool.Get<UIChestInfo>()!.Initialize(game, gameView, reward);
    }

    private static void ShowFinished(QuestHudButton button, int count)
    {
        for (int i = 0; i < button.numQuestBars.Length; i++)
            button.numQuestBars[i].Color = i < count ? button.numQuestBarFilledColor : button.numQuestBarEmptyColor;
    }
}
