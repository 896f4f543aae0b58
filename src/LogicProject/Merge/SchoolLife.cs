using Tolvane.Merrowdale.Endings;
using Tolvane.Merrowdale.View;
using Tolvane.UI;

namespace Tolvane.Merrowdale.Merge;

/// <summary>
/// Starts and ends the events of the cooking school, each with a new board. If the player can still afford a piece of furniture at the end,
/// the shop opens once more.
/// </summary>
internal sealed class SchoolLife() : LifeCycle<HouseGame>(AnalyticsSource.Merge_LootDrop)
{
    internal static readonly SchoolLife Instance = new();

    protected override string? Current(HouseGame game) => game.mergeEventManager.board.IsInit() ? game.mergeEventManager.eventId : null;

    protected override string? Next(HouseGame game) => MergeEventDef.GetActive()?.id;

    protected override void Begin(HouseGame game, string id)
    {
        MergeEventManager school = game.mergeEventManager;
        string? old = school.eventId;
        if (old != null)
            TolAnalyticsSubManager.LogCustomEvent("MergeEvent",
                [("event", old), .. school.statsTracker.stats.Select(static s => (s.Key, (object?)s.Value))]);
        // The player keeps three things from the last event: spoons above the maximum, coins, and the items in the queue.
        int spoons = school.GetEnergy() - MergeEventManager.MAX_ENERGY;
        IdleNum coins = school.resourceManager.Get(SpecType.MergeCoinMagicSchool);
        string[] waiting = [.. school.queuedItems];
        school.ResetToNewEvent(id);
        if (spoons > 0)
            school.ModifyEnergy(spoons);
        school.resourceManager.Modify(SpecType.MergeCoinMagicSchool, coins);
        foreach (string item in waiting)
            school.QueueAddItem(item);
        MergeTable.LayOut(game);
        OrderRules.Fill(game);
        game.ModelEventMergeEventIdChanged.Invoke(EventDataPool.instance.GetModelEventMergeEventIdChangedData(old ?? "", id));
    }

    protected override IEnumerable<LootChest> TakeOwed(HouseGame game) => UnclaimedRewards.BySchool(game);

    protected override bool HasLastChance(HouseGame game) => HasScreen && SchoolShop.HasSomething(game);

    protected override UIOverlay? OfferLastChance(HouseGame game, BaseGameView view) =>
        Panel.Open<UIMergeEventStoreView>("merge/store",
            store => store.Initialize(game, (HouseGameView)view, game.mergeEventManager.eventId!, isLastChance: true));
}
