namespace Tolvane.Merrowdale.View;

public static class UIChestInfoCountExt
{
    /// <summary>
    /// A heap of gold is as much as the garden earns in its time: "x1" would say nothing. Zero for what is simply counted.
    /// </summary>
    public static IdleNum Worth(LootChest chest) => LootRouter.SecondsIn(chest.specType) is > 0 and var sec
        && Core.GameModes.instance?.gardenGame is { } garden
        ? LootRouter.GoldFor(garden, sec * chest.dropCount.Standard())
        : IdleNum.zero;
}
