/*
 * Lists the loot box previews: the selection, the contents and chances of some boxes, the opening
 * and its results. Where keys are needed, GiveKeys grants them and returns a chest that names the
 * key to use, which OpenWith passes on in the view's request to open. The furniture box is rolled
 * directly and needs no key from here.
 */
using Tolvane.Merrowdale.Lootboxes;

namespace Tolvane.Merrowdale.View;

internal sealed class LootBoxPreviews : FeaturePreviews
{
    internal override Preview[] All { get; } =
    [
        new("boxes", static (game, view) =>
        {
            GiveKeys(game);
            LootBoxSelectViewExt.Open(game, view);
        }),
        new("box inside", static (game, view) => LootBoxInfoViewExt.Open(game, view, "BigGearLootboxTemplate")),
        new("box furniture inside", static (game, view) => LootBoxInfoViewExt.Open(game, view, "CozyFurnitureLootboxTemplate")),
        new("box featured", static (game, view) => LootBoxInfoViewExt.Open(game, view, "LanternOutfitLegendaryLootboxTemplate")),
        new("box chances", static (game, view) =>
            Panel.Open<LootBoxInfoDetailedView>("loot_boxes/chances", panel => panel.Initialize(game, view, "BigOutfitLootboxTemplate"))),
        new("box opening", static (game, view) => OpenWith(view, GiveKeys(game))),
        new("box results", static (game, view) =>
        {
            LootChest key = GiveKeys(game);
            // Asks for four openings at once, which stays within the five keys that GiveKeys
            // grants of a kind.
            key.dropCount = 4;
            OpenWith(view, key);
        }),
        new("box furniture", static (game, _) =>
            LootboxRolls.OpenLootboxOnly(game, LootboxTemplate.GetLootboxTemplateById("CozyFurnitureLootboxTemplate")!)),
    ];

    /// <summary>
    /// Grants five more of each kind on each call. The returned chest is not granted; it only says
    /// which key to spend and how many.
    /// </summary>
    private static LootChest GiveKeys(GardenGame game)
    {
        foreach (SpecType key in LootboxKeys.All)
            game.GrantLoot(new LootChest(key, 5), AnalyticsSource.Lootbox_Open);
        return new LootChest(SpecType.OutfitLootKeyLarge, 1);
    }

    private static void OpenWith(GardenGameView view, LootChest key) =>
        view.ViewEventLootBoxOpenRequested?.Invoke(EventDataPool.instance.GetViewEventLootBoxOpenRequestedData([key]));
}
