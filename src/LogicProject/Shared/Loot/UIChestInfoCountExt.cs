namespace Tolvane.Merrowdale.View;

public static class UIChestInfoCountExt
{
    /// <summary>The gold that a heap is worth in this garden, shown in place of "x1". Zero for anything that is simply counted.</summary>
    public static IdleNum Worth(LootChest chest) => LootRouter.SecondsIn(chest.specType) is > 0 and var sec
        && Core.GameModes.instance?.gardenGame is { } garden
        ? LootRouter.GoldFor(garden, sec * chest.dropCount.Standard())
        : IdleNum.zero;
}
