/*
 * Keeps each pot's honey in an ItemBox and a copy of the amount in a persistent variable under the
 * same id. Fill, Take and TakeAll all go through Change, which updates both and raises the event;
 * Restore refills the boxes from the saved amounts.
 */
using System.Numerics;

namespace Tolvane.Merrowdale.Yards;

/// <summary>The yard's pots with the honey that visitors leave there. It is saved until the player collects it.</summary>
internal static class HoneyPots
{
    internal static void Fill(YardGame game, ItemBoxDef pot, IdleNum honey)
    {
        ItemBox box = game.itemBoxManager.GetOrAddItemBox(pot.itemBoxId);
        Change(game, box, box.numItems + 1, box.totalItemValue + honey);
    }

    internal static void Take(YardGame game, string itemBoxId)
    {
        ItemBox box = game.itemBoxManager.GetOrAddItemBox(itemBoxId);
        IdleNum honey = box.totalItemValue;
        if (honey.isZero)
            return;
        // The pot is emptied before the honey is granted, so whatever reacts to the new honey
        // count already sees an empty pot.
        Change(game, box, 0, IdleNum.zero);
        game.ModifyResourceCount(SpecType.Honey, honey, AnalyticsSource.Item_FloatingDrop, itemBoxId);
    }

    /// <summary>Empties all pots and returns the honey. Called when the player moves on to the next yard.</summary>
    internal static LootChest[] TakeAll(YardGame game)
    {
        // The honey is only returned, not added to the player's count; granting it is up to the
        // caller.
        IdleNum honey = IdleNum.zero;
        foreach (ItemBoxDef pot in Of(game))
        {
            ItemBox box = game.itemBoxManager.GetOrAddItemBox(pot.itemBoxId);
            honey += box.totalItemValue;
            Change(game, box, 0, IdleNum.zero);
        }
        return honey.isZero ? [] : [new LootChest(SpecType.Honey, honey)];
    }

    internal static void Restore(YardGame game)
    {
        // Only the amount is saved, not the number of gifts. A pot with three gifts worth 3 honey
        // comes back with numItems 1 and value 3. The fields are set directly, so no event is
        // raised.
        foreach (ItemBoxDef pot in Of(game))
            if (game.persistVarsManager.GetVar(pot.itemBoxId, 0.0) is > 0 and var honey)
                (game.itemBoxManager.GetOrAddItemBox(pot.itemBoxId).numItems,
                    game.itemBoxManager.GetOrAddItemBox(pot.itemBoxId).totalItemValue) = (1, new IdleNum(honey));
    }

    internal static ItemBoxDef[] Of(YardGame game) => YardTemplate.GetById(game.yardTemplateId)?.itemBoxDefsHoney ?? [];

    private static void Change(YardGame game, ItemBox box, int count, IdleNum honey)
    {
        (int oldCount, IdleNum oldHoney) = (box.numItems, box.totalItemValue);
        (box.numItems, box.totalItemValue) = (count, honey);
        game.persistVarsManager.SetVar(box.itemBoxId, honey.Standard());
        game.ModelEventItemBoxUpdated.Invoke(
            EventDataPool.instance.GetModelEventItemBoxUpdatedData(box.itemBoxId, oldCount, count, oldHoney, honey, Vector2.Zero));
    }
}
