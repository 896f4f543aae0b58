/*
 * Works in two stages linked by the prestige reward cache. Prestige fills the cache, raises the
 * chapter and starts the scene change; OnUpdate then finds the cache filled and pays out, after a
 * ceremony if there is a view. The cache is cleared only at payout, so until then the rewards
 * count as pending.
 */
using Tolvane.Merrowdale.Core;
using Tolvane.Merrowdale.View;

namespace Tolvane.Merrowdale.AI;

/// <summary>
/// Moves the player from a finished yard to the next. The rewards are stored before the scene changes, in the same save as the progress, so
/// that a crash loses nothing. They are granted in the new yard.
/// </summary>
public static class PrestigeYardAISubControllerExt
{
    internal static LootChest[] Rewards => [LootChest.ChestHeart(new IdleNum(12)), new LootChest(SpecType.Gems, new IdleNum(20))];

    public static void OnUpdate(PrestigeYardAISubController feature, YardLogicContext context, float deltaTime)
    {
        if (context.Game.GetPrestigeRewardCache() is not { } rewards)
            return;
        // Without a view nobody can close a ceremony, so the rewards are paid at once. Otherwise
        // this waits for a free panel, and if the garden is on screen, asks it to switch to the
        // yard first.
        if (context.View == null)
            PayOut(context, rewards);
        else if (!Panel.IsFreeToOpen)
            return;
        else if (context.View.IsViewDisplayed)
            Celebrate(context, context.View, rewards);
        else if (GameModes.instance is { isLoadComplete: true, gardenGameView: { IsViewDisplayed: true } garden })
            garden.ViewEventGameViewStateChangeRequested?.Invoke(
                EventDataPool.instance.GetViewEventGameViewStateChangeRequestedData(GameViewState.YardGame));
    }

    private static void Celebrate(YardLogicContext context, YardGameView view,
        LootChest[] rewards) => Panel.Open<YardPrestigeCeremonyView>("yard/ceremony", panel =>
    {
        panel.Initialize(context.Game, view, rewards);
        // The cache stays filled while the ceremony is open, so only the IsFreeToOpen check in
        // OnUpdate keeps a second one from opening.
        panel.onClose.AddListener(_ => PayOut(context, rewards));
    });

    public static void Prestige(this PrestigeYardAISubController feature)
    {
        YardGame game = feature.context.Game;
        // Pending rewards block another move, which would overwrite them.
        if (!game.IsYardFullyUpgarded() || game.GetPrestigeRewardCache() != null)
            return;
        using var steps = new SaveLock("YARD_PRESTIGE");
        game.SetPrestigeRewardCache(Endings.UnclaimedRewards.Together([.. Rewards, .. Endings.UnclaimedRewards.ByYard(game)]));
        game.ModifyPlayerStatInt(PlayerStat.YardMainChapter, 1);
        TolSceneManager.instance?.LoadingStart(YardGameAI.PRESTIGE_MOVE_LOCK);
        TolSceneManager.instance?.SetTolScene(TolScene.YardPrestige, allowSceneActivation: true);
    }

    private static void PayOut(YardLogicContext context, LootChest[] rewards)
    {
        // Cleared before granting, so that the next update doesn't find the same rewards again.
        context.Game.SetPrestigeRewardCache(null);
        foreach (LootChest reward in rewards)
            context.Game.ModifyResourceCount(reward.specType, reward.dropCount, AnalyticsSource.Prestige_Yard);
    }
}
