using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>The quest button. It opens the quest's panel or, if there is no quest and the garden is finished, the map.</summary>
public static class QuestHudButtonExt
{
    /// <summary>
    /// Number of beads on the button. Each stands for a completed quest; when all are full, the next quest begins with empty ones.
    /// </summary>
    private const int RowLength = 4;

    public static void OnInitialize(GardenGame game, GardenGameView gameView, QuestHudButton button)
    {
        Show(game, gameView, button);
        ShowRenovation(game, gameView, button);
    }

    /// <summary>
    /// Creates the beads, and fills one for each completed quest. The first and the last bead are part of the button's template.
    /// </summary>
    public static void OnPostInitialize(GardenGame game, GardenGameView gameView, QuestHudButton button)
    {
        button.numQuestBarMidPool!.ReleaseAll();
        for (int i = 2; i < RowLength; i++)
            button.numQuestBarMidPool.Get();
        ShowFinished(button, game.questManager.questsCompleted % RowLength);
    }

    public static void OnModelEventQuestNew(GardenGame game, GardenGameView gameView, QuestHudButton button, ModelEventQuestNewData data)
    {
        OnInitialize(game, gameView, button);
        ShowFinished(button, game.questManager.questsCompleted % RowLength);
        Tween.Punch(button.Transform, 0.2f, 0.5f);
    }

    public static void OnModelEventQuestProgressUpdated(GardenGame game, GardenGameView gameView, QuestHudButton button,
        ModelEventQuestProgressUpdatedData data) => Show(game, gameView, button);

    public static void OnModelEventQuestCompleted(GardenGame game, GardenGameView gameView, QuestHudButton button,
        ModelEventQuestCompletedData data) => Show(game, gameView, button);

    /// <summary>
    /// Fills and animates the bead of the quest that was just completed. Once all beads are full, they stay so until the next quest begins.
    /// </summary>
    public static void OnModelEventNumQuestCompletedUpdated(GardenGame game, GardenGameView gameView, QuestHudButton button,
        ModelEventNumQuestCompletedUpdatedData data)
    {
        int last = (data.newNum - 1) % RowLength;
        ShowFinished(button, last + 1);
        Tween.Punch(Bead(button, last).Transform, 0.8f, 0.6f);
    }

    public static void OnModelEventFloorLvlUp(GardenGame game, GardenGameView gameView, QuestHudButton button,
        ModelEventFloorLvlUpData data)
    {
        Show(game, gameView, button);
        ShowRenovation(game, gameView, button);
    }

    public static void OnButtonClick(GardenGame game, GardenGameView gameView, QuestHudButton button)
    {
        if (game.questManager.quest is { } quest)
            Panel.Open<QuestRewardsView>("quests/quest", panel => panel.Initialize(game, gameView, quest));
        else if (CanRenovate(game))
            Panel.Open<GardenPrestigeView>(button.prestigeViewPrefab.path, panel => panel.Initialize(game, gameView));
    }

    internal static bool IsDone(Quest? quest) => quest != null && quest.curProgress >= quest.tgtProgress;

    /// <summary>
    /// Whether the player can renovate the garden, that is, leave it for the next one. Not during a story quest, because it would be lost.
    /// </summary>
    internal static bool CanRenovate(GardenGame game) =>
        game.questManager.quest is not QuestStory && game.IsHaveEnough(game.GetPretigeRequirement());

    private static void Show(GardenGame game, GardenGameView gameView, QuestHudButton button)
    {
        Quest? quest = game.questManager.quest;
        button.GameObject.SetActive(game.questManager.questsGenerated > 0);
        bool isDone = IsDone(quest), canRenovate = quest == null && CanRenovate(game);
        button.icon!.Sprite =
            canRenovate ? Assets.Load<Sprite>("hud/map") : quest?.GetIconSprite()?.GetSprite() ?? Assets.Load<Sprite>("hud/quest");
        button.mainPanel!.SetActive(quest != null && !canRenovate);
        button.inProgressPanel!.SetActive(!isDone);
        button.completedPanel!.SetActive(isDone);
        button.prestigePanel!.SetActive(canRenovate);
        if (quest == null)
            return;
        button.descText!.Text = quest.GetDescription();
        button.progress!.FillAmount = (float)(quest.curProgress / quest.tgtProgress).Standard();
        button.curProgressText!.Text = quest.curProgress.ToString();
        button.maxProgressText!.Text = quest.tgtProgress.ToString();
        (isDone ? button.completedRewardInfo : button.rewardInfo)!.Initialize(game, gameView, quest.rewardChoice?.GetReward(0));
    }

    private static void ShowRenovation(GardenGame game, GardenGameView gameView, QuestHudButton button)
    {
        button.prestigeRewardsPool!.ReleaseAll();
        if (!button.prestigePanel!.ActiveSelf)
            return;
        foreach (LootChest reward in game.GetPrestigeRewards())
            if (reward.specType is not (SpecType.PaymentMul or SpecType.Perk_Shared_Perma))
                button.prestigeRewardsPool.Get<UIChestInfo>()!.Initialize(game, gameView, reward);
    }

    private static void ShowFinished(QuestHudButton button, int count)
    {
        for (int i = 0; i < RowLength; i++)
            Bead(button, i).Color = i < count ? button.numQuestBarFilledColor : button.numQuestBarEmptyColor;
    }

    private static Image Bead(QuestHudButton button, int index) => index switch
    {
        0 => button.numQuestBarFirst!,
        RowLength - 1 => button.numQuestBarLast!,
        _ => button.numQuestBarMidPool!.GetActiveObject<Image>(index - 1)!,
    };
}
