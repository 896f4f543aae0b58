/*
 * Fills the panel that celebrates a finished yard with the yard's name, picture and rewards, which
 * appear one by one. Initialize stores their views in RewardViews; OnConfirmButtonClick later
 * looks them up by index to let the rewards fly from there, then asks the panel to close.
 */
using System.Numerics;
using Lantern;

namespace Tolvane.Merrowdale.View;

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
                // Let the rewards appear one after the other.
                view.Transform.LocalScale = Vector3.Zero;
                // Count is read before the view is added, so the first reward waits 0.8 s, the
                // second 1.2 s and the third 1.6 s.
                Tween.Scale(view.Transform, 1, ArriveSec, delay: FirstSec + panel.RewardViews.Count * NextSec);
                panel.RewardViews.Add(view);
            }
    }

    public static UIChestInfo? GetRewardView(this YardPrestigeCeremonyView panel, int index) =>
        panel.RewardViews?.ElementAtOrDefault(index);

    /// <summary>Lets the rewards fly to their counters. They are granted when the panel closes.</summary>
    public static void OnConfirmButtonClick(YardGame game, YardGameView gameView, YardPrestigeCeremonyView panel)
    {
        // Without cached rewards nothing flies, and the panel just closes.
        LootChest[] rewards = game.GetPrestigeRewardCache() ?? [];
        for (int i = 0; i < rewards.Length; i++)
            if (panel.GetRewardView(i) is { } shown)
                LootGain.FlyFrom(shown, game, gameView, rewards[i]);
        panel.RequestClose();
    }
}
