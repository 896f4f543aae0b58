using System.Numerics;
using Lantern;
using Tolvane.Merrowdale.Buff;
using Tolvane.Merrowdale.Income;
using Tolvane.Merrowdale.Renovation;

namespace Tolvane.Merrowdale.AI;

/// <summary>
/// Two kinds of tips: coins that lie on a floor until a tap or a little bear picks them up, and tips that are paid at the till.
/// </summary>
internal static class Tips
{
    private const string Group = "Tip";
    private const int FromQuest = 6;
    private const float Left = 330, Right = 760, Line = 484;

    private static readonly TemplateObject[] noOrigin = [];

    /// <summary>After a harvest, drops a coin beside the planters with some probability.</summary>
    internal static void Roll(GardenLogicContext context, Unit gardener)
    {
        GardenGame game = context.Game;
        if (!Presence.IsAnybodyThere || GardenProgress.QuestsDone(game) < FromQuest && GardenProgress.GardensFinished(game) == 0)
            return;
        double chance = Rules.TipChance + HeartPerks.Of(game, SpecType.Perk_TipChance) + BuffManager.Of(gardener).Talent.TipChance;
        if (game.rng.Range(0f, 1f) < chance && CountOn(game, gardener.roomTemplateId!) < Rules.TipCapacity)
        {
            Drop(context, gardener.roomTemplateId!);
            Remember(game, gardener.roomTemplateId!);
        }
    }

    /// <summary>Returns the factor for a delivery's value, higher if the gardener gets a good or a perfect tip.</summary>
    internal static double AtTheTill(BaseGame game, Unit unit)
    {
        Gardener gardener = BuffManager.Of(unit).Talent;
        if (game.IsLucky(ClothesBonuses.PerfectTipChance(game, gardener)))
            return 1 + Rules.PerfectTip;
        return game.IsLucky(ClothesBonuses.GoodTipChance(game, gardener)) ? 1 + Rules.GoodTip : 1;
    }

    /// <summary>
    /// Creates the tips on the floors of a loaded garden again. The save holds only their number, so their places are new.
    /// </summary>
    internal static void Restore(GardenLogicContext context)
    {
        foreach (CropFloorDef def in context.Game.Template.cropFloorDefs.Where(def => context.Game.IsFloorUnlocked(def.defId)))
            for (int i = context.Game.persistVarsManager.GetVar(Key(def.defId), 0); i > 0; i--)
                Drop(context, def.defId);
    }

    internal static void PickUp(GardenGame game, Item item)
    {
        if (item.groupId != Group)
            return;
        string floorId = item.roomTemplateId!;
        game.ModifyResourceCount(SpecType.Gold, item.chest!.dropCount * Keepsakes.WorthOf(game, item), AnalyticsSource.Item_FloatingDrop,
            floorId, noOrigin);
        game.floorManager.GetFloor(floorId)!.itemsManager.RemoveItem(item.instanceId);
        game.ModelEventItemsPickedUp.Invoke(EventDataPool.instance.GetModelEventItemsPickedUpData([item]));
        Remember(game, floorId);
        Keepsakes.Encourage(game);
        game.guideManager.SetGuideCompleted(GuideStep.Tips);
    }

    internal static Item Drop(GardenLogicContext context, string floorId)
    {
        GardenGame game = context.Game;
        Floor floor = game.floorManager.GetFloor(floorId)!;
        double worth = Rules.TipValue * HeartPerks.Of(game, SpecType.Perk_TipMul);
        LootChest chest = LootChest.ChestGold(GardenIncome.Of(game).Delivery(floorId) * worth);
        Item item = floor.itemsManager.Create(ItemTemplate.Gold, Group, chest, chest);
        item.droppedAt = PlayClock.Now(game);
        floor.Drop(item, new Vector2(GardenPlaces.X(game.rng.Range(Left, Right)),
            game.Template.GetFloorIndex(floorId) * GardenPlaces.FloorHeight + (560 - Line) / GardenPlaces.PixelsPerUnit));
        return item;
    }

    private static int CountOn(GardenGame game, string floorId) =>
        game.floorManager.GetFloor(floorId)!.itemsManager.Count(ItemTemplate.Gold);

    private static void Remember(GardenGame game, string floorId) => game.persistVarsManager.SetVar(Key(floorId), CountOn(game, floorId));

    private static string Key(string floorId) => "Tips-" + floorId;
}
