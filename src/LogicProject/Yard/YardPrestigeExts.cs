/*
 * Leads the player from a finished yard to the next one, in three stages. The HUD button shows the
 * progress and opens a panel with a hint and the rewards; there, the prestige button raises an
 * event, whose handler starts the prestige. The ceremony panel presents the rewards that it is
 * given. The first two read the progress from the game through IsYardFullyUpgarded and Steps, and
 * keep no count of their own.
 */
using System.Numerics;
using Lantern;
using Tolvane.Merrowdale.AI;
using Tolvane.Merrowdale.Yards;

namespace Tolvane.Merrowdale.View;

/// <summary>Counts the steps that are done; when all are, it opens the gate to the next yard.</summary>
public static class YardPrestigeHudButtonExt
{
    public static void OnInitialize(YardGame game, YardGameView gameView, YardPrestigeHudButton button) => Refresh(game, button);

    public static void OnModelEventDecorSlotUpgraded(YardGame game, YardGameView gameView, YardPrestigeHudButton button, ModelEventDecorSlotUpgradedData data) => Refresh(game, button);

    public static void OnModelEventDecorUpdated(YardGame game, YardGameView gameView, YardPrestigeHudButton button, ModelEventDecorUpdatedData data) => Refresh(game, button);

    public static void OnButtonClick(YardGame game, YardGameView gameView, YardPrestigeHudButton button) => Panel.Open<YardPrestigeView>("yard/prestige", panel => panel.Initialize(game, gameView));

    private static void Refresh(YardGame game, YardPrestigeHudButton button)
    {
        // Both calls test the same condition with opposite results, so one anchor gets its child
        // and the other loses it.
        button.anchorCanPrestige?.AddOrRemoveChild(game.IsYardFullyUpgarded());
        button.anchorCannotPrestige?.AddOrRemoveChild(!game.IsYardFullyUpgarded());
        button.button?.buttonText?.Text = Steps(game);
    }

    /// <summary>
    /// choosenTier counts from 0 and a place without a slot gives -1, so adding 1 gives the steps
    /// done. With chosen tiers 1 and 0 and a third place empty, of 3 tiers each, the text is "3/9".
    /// </summary>
    internal static string Steps(YardGame game) =>
        $"{Places.Of(game).Sum(place => (game.decorSlotsManager.GetDecorSlotById(place.templateId)?.choosenTier ?? -1) + 1)}/{Places.Of(game).Sum(static place => place.tiers.Count)}";
}

public static class YardPrestigeViewExt
{
    public static void Initialize(YardGame game, YardGameView gameView, YardPrestigeView panel)
    {
        panel.titleText?.Text = YardTemplate.GetById(game.yardTemplateId)?.name ?? "";
        // The title names the present yard, while the picture shows the one at the next index.
        panel.thumbnailRndr?.SetAndUpdateSprite(YardTemplate.GetByIndex(game.yardLvl + 1)?.yardThumbnail);
        panel.hintText?.Text = game.IsYardFullyUpgarded() ? CommonUtil.LString("Yard/Finished") : new StringParamLoc("Yard/StepsLeft", YardPrestigeHudButtonExt.Steps(game));
        panel.prestigeButton?.buttonState = game.IsYardFullyUpgarded() ? UI.ButtonState.Normal : UI.ButtonState.Disabled;
        foreach (LootChest reward in PrestigeYardAISubControllerExt.Rewards)
            panel.rewardsPool?.Get<UIResourceInfo>()?.Initialize(game, reward.specType, reward.dropCount);
    }

    public static void OnPrestigeButtonClick(YardGame game, YardGameView gameView, YardPrestigeView panel)
    {
        panel.RequestClose();
        // The panel doesn't change the game itself: YardViewEventAIHandler receives this event and
        // calls Prestige.
        gameView.ViewEventYardPrestigeRequested?.Invoke(EventDataPool.instance.GetViewEventYardPrestigeRequestedData());
    }
}

public static class YardPrestigeCeremonyViewExt
{
    private const float FirstSec = 0.8f, NextSec = 0.4f, ArriveSec = 0.35f;

    public static void Initialize(YardGame game, YardGameView gameView, YardPrestigeCeremonyView panel, LootChest[] rewards)
    {
        panel.yardNameText?.Text = YardTemplate.GetById(game.yardTemplateId)?.name ?? "";
        panel.thumbnailRndr?.SetAndUpdateSprite(YardTemplate.GetById(game.yardTemplateId)?.yardThumbnail);
        panel.RewardViews = [];
        foreach (LootChest reward in rewards)
            if (panel.rewardsPool?.Get<UIChestInfo>() is { } view)
            {
                view.Initialize(game, gameView, reward);
                // One after the other.
                view.Transform.LocalScale = Vector3.Zero;
                // The delay grows with the views already added: 0.8 s for the first, 1.2 s for the
                // second. Growing takes 0.35 s, so the second has its full size after 1.55 s.
                Tween.Scale(view.Transform, 1, ArriveSec, delay: FirstSec + panel.RewardViews.Count * NextSec);
                panel.RewardViews.Add(view);
            }
    }

    public static UIChestInfo? GetRewardView(YardGame game, YardGameView gameView, YardPrestigeCeremonyView panel, int index) => panel.RewardViews?.ElementAtOrDefault(index);

    /// <summary>The rewards fly from where they are shown; they are paid when the panel is closed.</summary>
    public static void OnConfirmButtonClick(YardGame game, YardGameView gameView, YardPrestigeCeremonyView panel)
    {
        LootChest[] rewards = game.GetPrestigeRewardCache() ?? [];
        for (int i = 0; i < rewards.Length; i++)
            if (panel.GetRewardView(i) is { } shown)
                LootGain.FlyFrom(shown, game, gameView, rewards[i]);
        panel.RequestClose();
    }
}
