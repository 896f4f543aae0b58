/*
 * Lets the player choose between opening one box, opening all, or reading about the best one. Keys
 * reads the current counts at each call, and Best and Show build on it. The buttons only raise a
 * request with the keys to spend; the panel is redrawn or closed when ModelEventLootBoxOpened
 * arrives.
 */
using Tolvane.Merrowdale.Lootboxes;

namespace Tolvane.Merrowdale.View;

/// <summary>
/// The panel with the boxes that the player can open: the best one large and, if there are several, all in a row below it.
/// </summary>
public static class LootBoxSelectViewExt
{
    internal static void Open(GardenGame game, GardenGameView gameView) =>
        Panel.Open<LootBoxSelectView>("loot_boxes/select", panel => panel.Initialize(game, gameView));

    public static void Initialize(GardenGame game, GardenGameView gameView, LootBoxSelectView panel) => Show(game, gameView, panel);

    public static void OnSingleOpenButtonClick(GardenGame game, GardenGameView gameView, LootBoxSelectView panel)
    {
        // Asks for one box even if the player has several keys of this kind.
        if (Best(game) is { } key)
            Request(gameView, [new LootChest(key.specType, IdleNum.one)]);
    }

    public static void OnMultiOpenButtonClick(GardenGame game, GardenGameView gameView, LootBoxSelectView panel) =>
        Request(gameView, [.. Keys(game)]);

    public static void OnInfoButtonClick(GardenGame game, GardenGameView gameView, LootBoxSelectView panel)
    {
        if (Best(game) is { } key && LootboxKeys.BoxOf(key.specType) is { } box)
            LootBoxInfoViewExt.Open(game, gameView, box.templateId);
    }

    /// <summary>Updates the panel after a box was opened, or closes it if none is left. Another panel on top shows the contents.</summary>
    public static void OnModelEventLootBoxOpened(GardenGame game, GardenGameView gameView, LootBoxSelectView panel,
        ModelEventLootBoxOpenedData data)
    {
        if (LootboxKeys.CountAll(game) == 0)
            panel.RequestClose();
        else
            Show(game, gameView, panel);
    }

    internal static void Request(GardenGameView gameView, List<LootChest> keys) =>
        gameView.ViewEventLootBoxOpenRequested?.Invoke(EventDataPool.instance.GetViewEventLootBoxOpenRequestedData(keys));

    private static void Show(GardenGame game, GardenGameView gameView, LootBoxSelectView panel)
    {
        panel.singleLootBoxInfo!.Initialize(game, gameView, Best(game));
        panel.multiLooBoxPool!.ReleaseAll();
        List<LootChest> keys = [.. Keys(game)];
        // Counts keys, not kinds: two keys of the same kind are enough to show the row.
        panel.multiBoxPanel!.SetActive(LootboxKeys.CountAll(game) > 1);
        foreach (LootChest key in keys)
            panel.multiLooBoxPool.Get<UIChestInfo>()?.Initialize(game, gameView, key);
    }

    /// <summary>
    /// Follows the order of the key table and leaves out kinds of which the player has none;
    /// dropCount holds the number owned.
    /// </summary>
    private static IEnumerable<LootChest> Keys(GardenGame game) =>
        LootboxKeys.All.Select(key => new LootChest(key, new IdleNum(LootboxKeys.CountOf(game, key))))
            .Where(static chest => chest.dropCount > IdleNum.zero);

    /// <summary>
    /// The highest index in the key table wins: OutfitLootKeySmall (3) beats LootboxKeyLarge (2),
    /// however many there are of each. Null if there are no keys.
    /// </summary>
    internal static LootChest? Best(GardenGame game) => Keys(game).MaxBy(static key => LootboxKeys.Rank(key.specType));
}
