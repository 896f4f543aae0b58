/*
 * Fall counts down to the next token and makes the items on the floors match a number kept in the
 * festival's data store. That number, not the items, is the record: missing items are dropped anew
 * from it, PickUp lowers it, and TakeLying turns the rest into tokens at the end. Code that adds
 * or removes an item for good must change the number too.
 */
using System.Numerics;
using Tolvane.Merrowdale.View;

namespace Tolvane.Merrowdale.Festival;

/// <summary>
/// Drops a token on a floor of the garden now and then. It stays until the player picks it up, also when the game is closed meanwhile.
/// </summary>
internal static class FestivalTokens
{
    internal const string Group = "FestivalToken";

    private const string Lying = "TokensLying";
    /// <summary>
    /// Five items worth two tokens each, so at most 10 tokens wait on the floors.
    /// </summary>
    private const int Most = 5, Worth = 2;
    private const float EverySec = 100, Left = 330, Right = 760, Line = 484;

    private static readonly PerGame<float> nextInSec = new(EverySec);

    internal static void Fall(GardenLogicContext context, float deltaTime)
    {
        GardenGame game = context.Game;
        if (Festivals.Running(game) is not { } festival)
        {
            // Removes only the items; the stored number stays, so that TakeLying can still count
            // them.
            Clear(game);
            return;
        }
        int wanted = game.festivalManager.GetDataStoreValue(Lying, 0);
        if ((nextInSec[game] -= deltaTime) <= 0)
        {
            // The timer restarts even when five items lie there, so a pickup doesn't bring an
            // instant replacement.
            nextInSec[game] = EverySec;
            if (wanted < Most)
                game.festivalManager.SetDataStoreValue(Lying, ++wanted);
        }
        // Ends even if Drop finds no open floor; the next call tries again.
        for (int there = Items(game).Count(); there < wanted; there++)
            Drop(game, festival);
    }

    internal static void PickUp(GardenGame game, GardenGameView? view, Item item)
    {
        game.floorManager.GetFloor(item.roomTemplateId!)!.itemsManager.RemoveItem(item.instanceId);
        // Without this, Fall would replace the item at its next call.
        game.festivalManager.SetDataStoreValue(Lying, Math.Max(0, game.festivalManager.GetDataStoreValue(Lying, 0) - 1));
        game.GrantLoot(item.chest!, AnalyticsSource.Item_FloatingDrop, Group);
        if (view != null)
            LootGain.FlyFromWorld(new Vector3(item.pos, 0), game, view, item.chest!);
    }

    /// <summary>Returns how many tokens still lie on the floors, and forgets them; called when the festival is over.</summary>
    internal static int TakeLying(BaseGame game)
    {
        int lying = game.festivalManager.GetDataStoreValue(Lying, 0);
        game.festivalManager.SetDataStoreValue(Lying, 0);
        // Counts tokens, not items: three items give 6.
        return lying * Worth;
    }

    private static IEnumerable<Item> Items(GardenGame game) =>
        game.floorManager.floors.Values.SelectMany(static floor => floor.itemsManager.items.Values)
            .Where(static item => item.groupId == Group);

    private static void Clear(GardenGame game)
    {
        // Copied first, because removing items changes the collections that Items reads.
        foreach (Item item in Items(game).ToArray())
            game.floorManager.GetFloor(item.roomTemplateId!)!.itemsManager.RemoveItem(item.instanceId);
    }

    private static void Drop(GardenGame game, FestivalDef festival)
    {
        // A floor that is missing or has a negative level gets no tokens.
        CropFloorDef[] open = [.. game.Template.cropFloorDefs.Where(def => game.floorManager.GetFloor(def.defId) is { lvl: >= 0 })];
        if (ArrayUtil.RandomSelect(open, game.rng)?.defId is not { } floorId)
            return;
        Floor floor = game.floorManager.GetFloor(floorId)!;
        // A type named SeasonalXyz gives FestXyzItemTemplate, so each festival type needs an item
        // template named this way.
        string template = festival.eventType.ToString().Replace("Seasonal", "Fest") + "ItemTemplate";
        Item item = floor.itemsManager.Create(template, Group, new LootChest(festival.eventType.ToFestivalCurrency(), new IdleNum(Worth)),
            null);
        floor.Drop(item, new Vector2(GardenPlaces.X(game.rng.Range(Left, Right)),
            game.Template.GetFloorIndex(floorId) * GardenPlaces.FloorHeight + (560 - Line) / GardenPlaces.PixelsPerUnit));
    }
}
