using Tolvane.Merrowdale.Income;
using Tolvane.Merrowdale.Renovation;
using Tolvane.Merrowdale.View;

namespace Tolvane.Merrowdale.AI;

/// <summary>
/// Moves the player from a finished garden to the next. The rewards are stored and the chapter advances in the same save, so that a crash
/// loses nothing. The rewards are granted in the new garden.
/// </summary>
public static class PrestigeGardenAISubControllerExt
{
    /// <summary>
    /// Number of gardens that the player must finish before neighbours bring presents. There are none after the first garden, because the
    /// next house already has enough that is new to the player.
    /// </summary>
    private const int HousewarmingFromGarden = 2;

    public static void OnUpdate(PrestigeGardenAISubController feature, GardenLogicContext context, float deltaTime)
    {
        if (context.Game.GetPrestigeRewardCache() is not { } rewards || context.Game.gardenLvl < 0)
            return;
        if (context.View == null)
            PayOut(context, rewards);
        else if (Panel.IsFreeToOpen)
            Celebrate(context, context.View, rewards);
    }

    private static void Celebrate(GardenLogicContext context, GardenGameView view,
        LootChest[] rewards) => Panel.Open<GardenPrestigeCeremonyView>("renovation/ceremony", panel =>
    {
        panel.Initialize(context.Game, view, rewards);
        panel.onClose.AddListener(_ => PayOut(context, rewards));
    });

    private static void PayOut(GardenLogicContext context, LootChest[] rewards)
    {
        context.Game.SetPrestigeRewardCache(null);
        foreach (LootChest reward in rewards)
            if (reward.specType != SpecType.PaymentMul)
                context.Game.GrantLoot(reward, AnalyticsSource.Prestige_Garden);
        if (GardenProgress.GardensFinished(context.Game) >= HousewarmingFromGarden)
            Housewarming.Begin(context.Game);
    }

    public static void Prestige(this PrestigeGardenAISubController feature)
    {
        GardenLogicContext context = feature.Garden;
        GardenGame game = context.Game;
        // Ignore a second press while the next garden is being loaded: it would skip a garden.
        if (game.HasMovedOn || !game.IsHaveEnough(game.GetPretigeRequirement()) || !game.IsHaveEnough(game.GetPrestigeCost()))
            return;
        using var steps = new SaveLock("PRESTIGE");
        game.ConsumeCost(game.GetPrestigeCost(), AnalyticsSource.Prestige_Garden);
        LootChest[] rewards = game.GetPrestigeRewards();
        Renown.AddOne(game);
        NextGarden.Go(context, rewards);
    }
}
