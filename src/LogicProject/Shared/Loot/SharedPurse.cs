namespace Tolvane.Merrowdale.Model;

/// <summary>Changes what all modes own together, from a mode that has no purse of its own.</summary>
internal static class SharedPurse
{
    internal static void Change(BaseGame game, ResourceManager shared, SpecType kind, IdleNum delta, TemplateObject[]? from, AnalyticsSource source, string context)
    {
        if (delta.isZero)
            return;
        ResourceManager purse = kind switch
        {
            > SpecType.FESTIVAL_RESOURCE_START and < SpecType.FESTIVAL_RESOURCE_END => game.festivalManager.resourceManager,
            > SpecType.MERGE_CURRENCY_START and < SpecType.MERGE_CURRENCY_END => game.mergeEventManager.resourceManager,
            _ => shared,
        };
        IdleNum old = purse.Get(kind);
        purse.Modify(kind, delta);
        purse.resources[kind] = IdleNumUtil.RoundBelow1K(purse.resources[kind]);
        game.ModelEventResourceUpdated.Invoke(EventDataPool.instance.GetModelEventResourceUpdatedData(kind, old, purse.Get(kind), delta, from!, source, context));
    }

    /// <summary>Pays from whichever mode asks.</summary>
    internal static void Take(BaseGame game, LootChest price, AnalyticsSource source, string context)
    {
        switch (game)
        {
            case GardenGame garden: garden.ConsumeCost(price, source, context); break;
            case CoreGame room: room.ConsumeCost(price, source, context); break;
            case HouseGame houses: houses.ConsumeCost(price, source, context); break;
            case YardGame yard: yard.ModifyResourceCount(price.specType, IdleNum.zero - price.dropCount, source, context); break;
        }
    }

    /// <summary>Conditions are met, not paid.</summary>
    internal static bool IsPaid(LootChest price) => price.specType is not (SpecType.None or > SpecType.RUNTIME_RESOURCE_START and < SpecType.RUNTIME_RESOURCE_END);

    internal static bool IsHaveEnough(BaseGame game, LootChest price) => price.specType switch
    {
        SpecType.None => true,
        SpecType.WatchAd => TeaBreak.CanHave(game, price.dropType ?? ""),
        var kind when Conditions.Has(kind) => Conditions.IsMet(game, price),
        _ => game.GetPlayerOwnCount(price) >= price.dropCount,
    };
}
