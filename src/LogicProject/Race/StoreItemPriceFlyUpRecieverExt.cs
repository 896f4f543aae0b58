namespace Tolvane.Merrowdale.View;

/// <summary>Counter beside a store item that shows how many of this item the player has.</summary>
public static class StoreItemPriceFlyUpRecieverExt
{
    /// <summary>Priority as a target for flying rewards: higher than that of the counters at the top of the screen.</summary>
    private const int Nearest = 10;

    public static void Initialize(BaseGame game, BaseGameView gameView, StoreItemPriceFlyUpReciever counter, LootChest loot)
    {
        (counter.specType, counter.priority) = (loot.specType, Nearest);
        // Hide the counter for boxes: they are opened at once, so the player never has any.
        counter.Transform.Parent!.GameObject.SetActive(loot.specType != SpecType.Lootbox);
        Count(game, counter);
    }

    public static void OnModelEventResourceUpdated(
        BaseGame game, BaseGameView gameView, StoreItemPriceFlyUpReciever counter, LootChest loot) =>
        Count(game, counter);

    private static void Count(BaseGame game, StoreItemPriceFlyUpReciever counter) =>
        counter.Label?.Text = game.GetResourceCount(counter.specType).ToString();
}
