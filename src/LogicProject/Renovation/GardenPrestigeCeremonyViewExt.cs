namespace Tolvane.Merrowdale.View;

/// <summary>Panel that welcomes the player to a new garden. The rewards are granted when it closes.</summary>
public static class GardenPrestigeCeremonyViewExt
{
    /// <summary>
    /// What happens after the panel has closed. GlideSec: seconds in which the camera glides down the new house. AloneSec: seconds after
    /// that in which the player can look at it. During both, no other panel opens by itself.
    /// </summary>
    private const float GlideSec = 2.2f, AloneSec = 2;

    public static void Initialize(GardenGame game, GardenGameView gameView, GardenPrestigeCeremonyView view, LootChest[] rewards)
    {
        int main = game.playerStatsManager.GetPlayerStat(PlayerStat.GardenMainChapter, 0),
            sub = game.playerStatsManager.GetPlayerStat(PlayerStat.GardenSubChapter, 0);
        ChapterTemplate.GetLastChapter(main, sub, out int oldMain, out int oldSub);
        GardenTemplate? old = GardenTemplate.GetGardenTemplateById(
            ChapterTemplate.GetChapterByIndex(oldMain)?.GetSubChapterByIndex(oldSub));
        int floors = game.Template.cropFloorDefs.Length, oldFloors = old?.cropFloorDefs.Length ?? 0;
        bool isMove = sub == 0;
        view.gardenNameText!.Text = new StringParamLoc("Prestige/Welcome", ChapterTemplate.NameIn(main, game.Template.name));
        view.house!.Sprite = Icons.OfGarden(game.gardenTemplateId);
        view.night?.SetActive(ChapterTemplate.IsByNight(main));
        view.cropInfo!.Initialize(game, gameView, game.Template.cropFloorDefs[^1].defId);
        GardenStars.Show(view.starPool!, game.Template, 0);
        view.movePanel!.SetActive(isMove);
        // Show the number of floors only if it has changed. In a new chapter's first garden, the text about the move is shown instead.
        view.renovatePanel!.SetActive(!isMove && floors != oldFloors);
        view.oldFloorCountText!.Text = new StringParamLoc("Prestige/FloorCount", oldFloors);
        view.newFloorCountText!.Text = new StringParamLoc("Prestige/FloorCount", floors);
        view.renownText!.Text = new StringParamLoc("Prestige/Renown",
            game.idleStatsManager.GetOrAdd(IdleStatsType.PaymentMul).GetValue());
        view.RewardViews = [];
        foreach (LootChest reward in rewards)
            if (reward.specType != SpecType.PaymentMul && view.rewardsPool!.Get<UIChestInfo>() is { } shown)
            {
                shown.Initialize(game, gameView, reward);
                view.RewardViews.Add(shown);
            }
    }

    public static UIChestInfo? GetRewardView(this GardenPrestigeCeremonyView view, int rewardIndex) =>
        ArrayUtil.IsValidIndex(rewardIndex, view.RewardViews?.Count ?? 0) ? view.RewardViews![rewardIndex] : null;

    public static void OnConfirmButtonClick(GardenGame game, GardenGameView gameView, GardenPrestigeCeremonyView view)
    {
        for (int i = 0; view.GetRewardView(i) is { } reward; i++)
            LootGain.FlyFrom(reward, game, gameView, reward.Chest!);
        view.RequestClose();
        gameView.GetSubView<CameraSubView>()?.GetComponentInChildren<GardenCameraControl>()?.GlideDown(GlideSec);
        Panel.DelayAutoOpen(GlideSec + AloneSec);
    }
}
