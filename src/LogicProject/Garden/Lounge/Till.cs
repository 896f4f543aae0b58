using System.Numerics;
using Lantern;

namespace Tolvane.Merrowdale.AI;

/// <summary>
/// The till, to which all coins go. It holds a limited number until Mama Bear counts them; while it is full, gardeners wait in line and
/// nothing is lost.
/// </summary>
internal sealed class Till
{
    private const int MostInLine = 2;

    private static readonly List<long> noItems = [];
    private static readonly List<Vector2> places = [];

    private readonly List<long> line = [];
    private double secSinceCount;
    private int toldWaiting;

    internal void OnUpdate(GardenLogicContext context, float deltaTime)
    {
        // Remove units that no longer exist from the line: they would block it.
        for (int i = line.Count - 1; i >= 0; i--)
            if (context.Game.GetUnit(line[i]) == null)
                line.RemoveAt(i);
        secSinceCount += deltaTime * Boosts.Hurry(context.Game);
        if (secSinceCount < Rules.TillCountSec || Box(context.Game).numItems == 0)
            return;
        (secSinceCount, toldWaiting) = (0, 0);
        context.Game.ClaimMamaBearItemBox();
    }

    /// <summary>
    /// Whether a unit may step off the ladder into the lounge. At most two gardeners with full baskets may be in line at the till; others
    /// wait on the ladder. A gardener who may step off joins the line at once.
    /// </summary>
    internal bool HasRoomFor(GardenGame game, Unit unit)
    {
        if (unit.unitState is not UnitStateCarryCrop || line.Contains(unit.instanceId))
            return true;
        if (line.Count >= MostInLine)
            return false;
        line.Add(unit.instanceId);
        return true;
    }

    /// <summary>Adds a unit to the line if it isn't in it, and returns its place; 0 is at the till.</summary>
    internal int Join(Unit unit)
    {
        int place = line.IndexOf(unit.instanceId);
        if (place >= 0)
            return place;
        line.Add(unit.instanceId);
        return line.Count - 1;
    }

    internal void Leave(Unit unit) => line.Remove(unit.instanceId);

    internal static ItemBox Box(GardenGame game) =>
        game.floorManager.GetOrAddFloor(game.Template.loungeFloorDef.defId).itemBoxManager.GetOrAddItemBox(
            ItemBoxDef.MAMA_BEAR_ITEM_BOX_ID);

    /// <summary>
    /// Whether the till is full, so that the unit must wait. Raises the event for a full till again whenever the line has grown.
    /// </summary>
    internal bool IsFullFor(GardenGame game, Unit unit)
    {
        if (!IsFull(game))
            return false;
        if (line.Count > toldWaiting)
            game.ModelEventItemBoxOverflow.Invoke(
                EventDataPool.instance.GetModelEventItemBoxOverflowData(unit.roomTemplateId!, new Vector3(unit.pos, 0),
                    ItemBoxDef.MAMA_BEAR_ITEM_BOX_ID, 0));
        toldWaiting = line.Count;
        return true;
    }

    /// <summary>How many units wait in the lounge with a full basket.</summary>
    internal static int CountWaiting(GardenGame game)
    {
        int count = 0;
        foreach (Floor floor in game.floorManager.floors.Values)
            foreach (Unit unit in floor.unitsManager.units.Values)
                if (unit is { unitState: UnitStateCarryCrop, moveState: null } && GardenPlaces.FloorAt(unit.pos.Y) == 0)
                    count++;
        return count;
    }

    internal static bool IsFull(GardenGame game) => Box(game).numItems >= game.GetItemBoxCapacity(ItemBoxDef.MAMA_BEAR_ITEM_BOX_ID);

    internal static void Put(GardenGame game, IdleNum value, Vector2 from)
    {
        ItemBox box = Box(game);
        (int oldCount, IdleNum oldValue) = (box.numItems, box.totalItemValue);
        box.numItems++;
        box.totalItemValue += value;
        Tell(game, box, oldCount, oldValue, from);
    }

    /// <summary>
    /// Adds all coins on the till to the player's gold at once; the flying coins are only an effect. While the player is away, the coins
    /// are counted as zero, because the reward for the time away replaces them.
    /// </summary>
    internal static void Count(GardenGame game)
    {
        ItemBox box = Box(game);
        if (box.numItems == 0)
            return;
        (int oldCount, IdleNum oldValue) = (box.numItems, Presence.IsAnybodyThere ? box.totalItemValue : IdleNum.zero);
        (box.numItems, box.totalItemValue) = (0, IdleNum.zero);
        if (!oldValue.isZero)
        {
            game.ModifyResourceCount(SpecType.Gold, oldValue, AnalyticsSource.Partner_Payout);
            Season.SeasonTasks.OnTillCounted(game);
        }
        Tell(game, box, oldCount, oldValue, GardenPlaces.At(0, GardenPlaces.Till));
    }

    /// <summary>Animates a tip as coins that come from the guests. Its value is already part of the delivery.</summary>
    internal static void Shower(GardenGame game, Unit unit, int coins)
    {
        places.Clear();
        for (int i = 0; i < coins; i++)
            places.Add(GardenPlaces.TillTop + new Vector2(game.rng.Range(-0.2f, 0.2f), 0));
        game.ModelEventItemBoxMultiDrop.Invoke(EventDataPool.instance.GetModelEventItemBoxMultiDropData(
            unit.roomTemplateId!, ItemBoxDef.MAMA_BEAR_ITEM_BOX_ID, noItems, new Vector3(GardenPlaces.Behind(GardenPlaces.Seat(0)), 0),
            places));
    }

    private static void Tell(GardenGame game, ItemBox box, int oldCount, IdleNum oldValue, Vector2 from) =>
        game.ModelEventItemBoxUpdated.Invoke(
            EventDataPool.instance.GetModelEventItemBoxUpdatedData(box.itemBoxId, oldCount, box.numItems, oldValue, box.totalItemValue,
                from));
}
