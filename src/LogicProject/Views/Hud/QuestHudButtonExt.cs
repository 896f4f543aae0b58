/*
 * Keeps the quest button in step with the quest manager and decides what a tap opens. The quest
 * events redraw it through Show, which reads the current quest from the manager and not from the
 * event's data. A new quest also makes the button jump.
 */
using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>The quest button. Tapped, it shows where the quest is done, or what there is to take.</summary>
public static class QuestHudButtonExt
{
    public static void OnInitialize(GardenGame game, GardenGameView gameView, QuestHudButton button) => Show(game, button);

    public static void OnModelEventQuestNew(GardenGame game, GardenGameView gameView, QuestHudButton button, ModelEventQuestNewData data)
    {
        Show(game, button);
        Tween.Punch(button.Transform, 0.2f, 0.5f);
    }

    public static void OnModelEventQuestProgressUpdated(GardenGame game, GardenGameView gameView, QuestHudButton button, ModelEventQuestProgressUpdatedData data) => Show(game, button);

    public static void OnModelEventQuestCompleted(GardenGame game, GardenGameView gameView, QuestHudButton button, ModelEventQuestCompletedData data) => Show(game, button);

    public static void OnButtonClick(GardenGame game, GardenGameView gameView, QuestHudButton button)
    {
        // Only a crop quest still short of its target leads to the floor. A finished one, or
        // another kind, opens the rewards panel, and without a quest the tap does nothing.
        if (game.questManager.quest is QuestCropLvl { cropTemplateId: var crop } wish && wish.curProgress < wish.tgtProgress)
        {
            if (game.IsFloorUnlocked(crop))
                Panel.Open<CropLevelUpView>("panels/crop", panel => panel.Initialize(game, gameView, crop));
            else
                FloorLockedPlate.Show(gameView, crop);
        }
        else if (game.questManager.quest is { } quest)
            Panel.Open<QuestRewardsView>("panels/quest", panel => panel.Initialize(game, gameView, quest));
    }

    private static void Show(GardenGame game, QuestHudButton button)
    {
        Quest? quest = game.questManager.quest;
        // The count decides, not the quest, so the button stays while there is no current quest,
        // with the default icon and no progress.
        button.GameObject.SetActive(game.questManager.questsGenerated > 0);
        bool isDone = quest != null && quest.curProgress >= quest.tgtProgress;
        button.icon!.Sprite = quest?.GetIconSprite() ?? Assets.Load<Sprite>("hud/quest");
        // Progress 3 of 12 fills a quarter.
        button.progress!.FillAmount = quest == null ? 0 : (float)(quest.curProgress / quest.tgtProgress).Standard();
        button.completedPanel!.SetActive(isDone);
    }
}
