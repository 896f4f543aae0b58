namespace Tolvane.Merrowdale.View;

/// <summary>Counts how many of a store item the player has.</summary>
public static class StoreItemPriceFlyUpRecieverExt
{
    /// <summary>Takes priority over the counters at the top of the screen.</summary>
    private const int Nearest = 10;

    public static void Initialize(BaseGame game, BaseGameView gameView, StoreItemPriceFlyUpReciever counter, LootChest loot)
    {
        (counter.specType, counter.priority) = (loot.specType, Nearest);
        // A box is opened at once, so there is nothing to count.
        counter.Transform.Parent!.GameObject.SetActive(loot.specType != SpecType.Lootbox);
        Count(game, counter);
    }

    public static void OnModelEventResourceUpdated(
        BaseGame game, BaseGameView gameView, StoreItemPriceFlyUpReciever counter, LootChest loot) =>
        Count(game, counter);

    private static void Count(BaseGame game, StoreItemPriceFlyUpReciever counter) =>
        counter.Label?.Text = game.GetResourceCount(counter.specType).ToString();
}
