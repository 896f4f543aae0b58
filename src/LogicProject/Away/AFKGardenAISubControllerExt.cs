using Tolvane.Merrowdale.Away;
using Tolvane.Merrowdale.View;

namespace Tolvane.Merrowdale.AI;

/// <summary>Pays for the time away: after a short absence directly, after a longer one through a panel with a choice of rewards.</summary>
public static class AFKGardenAISubControllerExt
{
    private const int Plain = 0, WithTea = 1, WithGems = 2;

    /// <summary>
    /// If the time stamp in the save is older than this many seconds, the player was away or the computer slept, because the running game
    /// updates the time stamp more often.
    /// </summary>
    private const int SleepSec = 10;

    public static void FirstUpdate(AFKGardenAISubController feature, GardenLogicContext context) => Return(feature, context.Game);

    public static void OnApplicationResume(AFKGardenAISubController feature, GardenLogicContext context) => Return(feature, context.Game);

    public static void OnUpdateFourFPS(AFKGardenAISubController feature, GardenLogicContext context, float deltaTime)
    {
        long gap = TimeAway.SecSinceStamp(context.Game);
        if (gap is > SleepSec or < 0)
            Return(feature, context.Game);
        else if (gap >= 5)
        {
            Zeal.Raise(context.Game, gap);
            TimeAway.Stamp(context.Game);
        }
        if (feature.cachedAfkSec > Rules.AfkMinSec && context.View != null && Panel.IsFreeToOpen)
            ShowChest(feature, context.Game, context.View);
    }

    private static void ShowChest(AFKGardenAISubController feature, GardenGame game, GardenGameView view) =>
        Panel.Open<AfkRewardsClaimView>("away/afk", panel => panel.Initialize(game, view, feature.cachedAfkSec, feature.cachedAfkGold));

    public static void ClaimAFKGold(this AFKGardenAISubController feature, int claimState, Action<string?, LootChest?>? doneCallback)
    {
        GardenLogicContext context = feature.Garden;
        if (feature.cachedAfkSec < 0)
        {
            doneCallback?.Invoke("Error/NothingThere", null);
            return;
        }
        (LootChest? price, int mul, AnalyticsSource source) = claimState switch
        {
            WithTea => (TeaBreak.Price("AfkDouble"), Rules.AfkTeaMul, AnalyticsSource.Afk_AdX2),
            WithGems => (TimeAway.GemPrice, Rules.AfkGemMul, AnalyticsSource.Afk_GemX3),
            _ => ((LootChest?)null, 1, AnalyticsSource.Afk_Base),
        };
        Payment.Pay(context, price, source, "", error =>
        {
            // Check again whether the reward is still unpaid: while a tea break was running, a second tap may have claimed it.
            LootChest? reward = error == null && feature.cachedAfkSec >= 0 ? Pay(feature, context.Game, mul, source) : null;
            doneCallback?.Invoke(error, reward);
        });
    }

    private static void Return(AFKGardenAISubController feature, GardenGame game)
    {
        TimeAway.AddPassedTime(game);
        long sec = TimeAway.TakePassed(game);
        if (feature.cachedAfkSec < 0 && TimeAway.Unpaid(game) is > 0 and var unpaid)
            feature.cachedAfkSec = unpaid;
        if (sec < 1 && feature.cachedAfkSec < 0)
            return;
        IdleNum honey = TimeAway.HoneyFor(game, sec);
        if (!honey.isZero)
            game.ModifyResourceCount(SpecType.Honey, honey, AnalyticsSource.Afk_Base);
        // If the player hasn't claimed the reward for the last absence yet, add the new absence to it.
        feature.cachedAfkSec = Math.Max(0, feature.cachedAfkSec) + sec;
        feature.cachedAfkGold = TimeAway.GoldFor(game, feature.cachedAfkSec);
        if (feature.cachedAfkSec <= Rules.AfkMinSec || feature.cachedAfkGold.isZero)
            Pay(feature, game, Plain + 1, AnalyticsSource.Afk_Base);
        else
        {
            TimeAway.SetUnpaid(game, feature.cachedAfkSec);
            if (UI.OverlaySubView.instance?.GetOpenedOverlay<AfkRewardsClaimView>() is { GameView: { } view } chest && chest.Game == game)
                AfkRewardsClaimViewExt.Initialize(game, view, chest, feature.cachedAfkSec, feature.cachedAfkGold);
        }
    }

    private static LootChest Pay(AFKGardenAISubController feature, GardenGame game, int mul, AnalyticsSource source)
    {
        LootChest reward = LootChest.ChestGold(feature.cachedAfkGold * mul);
        Zeal.Spend(game, feature.cachedAfkSec);
        (feature.cachedAfkSec, feature.cachedAfkGold) = (-1, IdleNum.zero);
        TimeAway.SetUnpaid(game, 0);
        game.GrantLoot(reward, source);
        game.ModelEventAfkRewardsClaimed.Invoke(EventDataPool.instance.GetModelEventAfkRewardsClaimedData(reward));
        return reward;
    }
}
