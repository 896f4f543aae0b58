using Table = Tolvane.Merrowdale.Model.Table;

namespace Tolvane.Merrowdale.AI;

public static class TableAISubControllerExt
{
    /// <summary>In seconds: how long a guest reads the menu before ordering, and the time between two updates.</summary>
    private const float OrderSec = 1.5f, TickSec = 0.25f;

    private const int MostWanted = 3;

    public static void ConsumeCostAndUnlockTable(this TableAISubController feature, int tableSetIndex)
    {
        CoreGame game = feature.context.Game;
        LootChest price = game.GetTableUnlockCost(tableSetIndex);
        if (game.tableManager.GetTableByIndex(tableSetIndex) is not { status: DecorStatus.Locked } || !game.IsHaveEnough(price))
            return;
        game.ConsumeCost(price, AnalyticsSource.Table_Unlock, tableSetIndex.ToString());
        game.UnlockTableSet(tableSetIndex, DecorStatus.Unlocked);
    }

    /// <summary>Updates the orders of all guests, and brings a new guest to each free table.</summary>
    public static void OnUpdateFourFPS(TableAISubController feature, GameLogicContext context)
    {
        List<CropSet> crops = CropBeds.Of(context.Game).crops;
        if (MamaBearAISubControllerExt.ComeToTheTable(context, crops.Count > 0) is { } mama)
            Order(context, mama, crops);
        foreach (Table table in context.Game.tableManager.tables)
            foreach (long guest in table.unitInSeat)
                if (context.Game.GetUnit(guest) is { } unit)
                    Order(context, unit, crops);
        foreach (Table table in context.Game.tableManager.tables)
            if (crops.Count > 0 && table.status == DecorStatus.Unlocked && !table.unitInSeat.Exists(id => context.Game.GetUnit(id) != null))
                Welcome(context, table);
    }

    private static void Order(GameLogicContext context, Unit guest, List<CropSet> crops)
    {
        switch (guest.unitState)
        {
            case UnitStateWaitToOrder: guest.SetUnitState(new UnitStateOrdering { secLeft = OrderSec, originalSec = OrderSec }); break;
            case UnitStateOrdering order when (order.secLeft -= TickSec) <= 0:
                guest.SetUnitState(new UnitStateWaitForCrop(WishesOf(context.Game, guest, crops)));
                break;
        }
    }

    /// <summary>Picks a guest's orders at random from the most valuable crops. Most guests want one thing, some several.</summary>
    private static List<CropOrder> WishesOf(CoreGame game, Unit guest, List<CropSet> crops)
    {
        int kinds = (guest.Template as GuestUnitTemplate)?.maxOrderTypes ?? 1;
        List<CropSet> wanted = [.. crops.TakeLast(Math.Max(MostWanted, kinds))];
        while (wanted.Count > kinds)
            wanted.RemoveAt(game.rng.Range(0, wanted.Count));
        return [.. wanted.Select(static crop => new CropOrder(crop.templateId, 1))];
    }

    private static void Welcome(GameLogicContext context, Table table)
    {
        // Pick a guest who isn't in the greenhouse yet, so that none sits at two tables.
        string[] free = [.. GuestTable.GuestIds.Where(id => context.Game.GetUnitIdByTemplateId(id) < 0)];
        table.unitInSeat = [context.Ai.CreateNewGuest(free[context.Game.rng.Range(0, free.Length)],
            CropBeds.Garden(context.Game).loungeFloorDef.GetLittleBearTablePlacementId(table.tableIndex), null)];
        Unit guest = context.Game.GetUnit(table.unitInSeat[0])!;
        guest.MoveTo(RoomTables.Seat(table.tableIndex));
        guest.SetUnitState(new UnitStateWaitToOrder());
    }
}
