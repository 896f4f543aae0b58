/*
 * Prices, unlocks and restores the tables. A table's status lives both in the table manager and in
 * the save, under a key made from its index: UnlockTableSet writes both and then raises the event,
 * and RestoreTables reads the save back at the start. Unlocking takes no gold.
 */
namespace Tolvane.Merrowdale.Model;

public static partial class CoreGameExt
{
    /// <summary>The price of a table: as much as the crop with the same index. The first one is free.</summary>
    public static LootChest GetTableUnlockCost(this CoreGame game, int tableSetIndex) => LootChest.ChestGold(
        tableSetIndex == 0 ? IdleNum.zero
        : tableSetIndex < RoomTables.Count && ArrayUtil.IsValidIndex(tableSetIndex, CropBeds.Defs(game).Length)
        ? CropBeds.Defs(game)[tableSetIndex].GetUnlockCost(Difficulty.Of(game.gardenLvl))
        : IdleNum.max_value);

    public static void UnlockTableSet(this CoreGame game, int tableSetIndex, DecorStatus newStatus)
    {
        game.tableManager.AddTable(tableSetIndex);
        Table table = game.tableManager.GetTableByIndex(tableSetIndex)!;
        // Read before the overwrite, because the event reports both the old and the new status.
        DecorStatus old = table.status;
        table.status = newStatus;
        game.persistVarsManager.SetVar(TableKey(tableSetIndex), (int)newStatus);
        game.ModelEventTableUnlocked.Invoke(EventDataPool.instance.GetModelEventTableUnlocked(tableSetIndex, old, newStatus));
    }

    internal static void RestoreTables(CoreGame game)
    {
        for (int i = 0; i < RoomTables.Count; i++)
        {
            game.tableManager.AddTable(i);
            // Without a saved status, table 0 is unlocked and the others are locked.
            game.tableManager.tables[i].status = (DecorStatus)game.persistVarsManager.GetVar(TableKey(i),
                (int)(i == 0 ? DecorStatus.Unlocked : DecorStatus.Locked));
        }
    }

    private static string TableKey(int index) => "Table-" + index;
}
