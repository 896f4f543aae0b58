namespace Tolvane.Merrowdale.View;

public static class UIChestInfoCountExt
{
    /// <summary>
    /// The amount of gold that gold tokens are worth in this garden, which is shown instead of their number. Zero for all other rewards.
    /// </summary>
    public static IdleNum Worth(LootChest chest) => LootRouter.SecondsIn(chest.specType) is > 0 and var sec
        && Core.GameModes.instance?.gardenGame is { } garden
        ? LootRouter.GoldFor(garden, sec * chest.dropCount.Standard())
        : IdleNum.zero;
}
