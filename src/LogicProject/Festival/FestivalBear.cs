using System.Numerics;
using Tolvane.Merrowdale.View;

namespace Tolvane.Merrowdale.Festival;

/// <summary>
/// Cobnut, a bear who waits in the garden's lounge during a festival and gathers tokens in a basket, also while the game is closed. A tap
/// empties the basket.
/// </summary>
internal static class FestivalBear
{
    internal const string Cobnut = "CobnutFestUnitTemplate";
    private const int Most = 60, SecForOne = 300;

    internal static int Count(BaseGame game) =>
        game.festivalManager.bearCurrency.cdStartAt < 0 || Festivals.Latest(game) is not { } festival ? 0
            : (int)Math.Clamp((Math.Min(ServerTime.Unix, festival.endAt) - game.festivalManager.bearCurrency.cdStartAt) / SecForOne, 0,
                Most);

    internal static float Part(BaseGame game) => Count(game) / (float)Most;

    /// <summary>Sends events when the number of tokens in the basket has changed, and when the basket is full or no longer full.</summary>
    internal static void Follow(HouseGame game)
    {
        FestBearCurrencyManager basket = game.festivalManager.bearCurrency;
        IdleNum before = basket.cachedValue, now = new(Count(game));
        if (before == now || Festivals.Running(game) is not { } festival)
            return;
        basket.cachedValue = now;
        game.ModelFestivalAFKResourceChanged.Invoke(
            EventDataPool.instance.GetModelFestivalAFKResourceChangedData(festival.eventType.ToFestivalCurrency(), before, now));
        bool wasFull = before == new IdleNum(Most), isFull = now == new IdleNum(Most);
        if (wasFull != isFull)
            game.ModelEventFestBearStateChanged.Invoke(EventDataPool.instance.GetModelEventFestBearStateChangedData(isFull));
    }

    internal static void Empty(HouseGame game)
    {
        if (Festivals.Running(game) is not { } festival || Count(game) is not (> 0 and var count))
            return;
        // Keep the time that already counts towards the next token. If the basket was full, no token was being gathered: start with the
        // current time.
        if (count < Most)
            game.festivalManager.bearCurrency.cdStartAt += count * SecForOne;
        else
            game.festivalManager.bearCurrency.cdStartAt = ServerTime.Unix;
        game.GrantLoot(new LootChest(festival.eventType.ToFestivalCurrency(), new IdleNum(count)), AnalyticsSource.Festival_BearClaim,
            festival.id);
        game.ModelEventFestBearDropCurrency.Invoke(EventDataPool.instance.GetModelEventFestBearDropCurrencyData());
        Follow(game);
    }

    /// <summary>Stops the gathering and returns the tokens that are still in the basket; called when the festival is over.</summary>
    internal static int TakeBasket(BaseGame game)
    {
        int count = Count(game);
        game.festivalManager.bearCurrency.cdStartAt = -1;
        return count;
    }

    /// <summary>Lets the bear Cobnut wait in the lounge while a festival runs, and shows how full its basket of tokens is.</summary>
    internal static void Stand(GardenLogicContext context)
    {
        GardenGame game = context.Game;
        Unit? unit = game.GetUnit(game.GetUnitIdByTemplateId(Cobnut));
        if (Festivals.Running(game) is not { } festival)
        {
            if (unit != null)
                Arrivals.SendAway(context, unit);
            return;
        }
        unit ??= Arrivals.VisitInTurn(context, Cobnut);
        if (unit == null)
            return;
        int count = Count(game);
        if (count < Most && unit.unitState is UnitStateFestAFKBearReward gathering)
            gathering.cachedValue = new IdleNum(count);
        else if (count < Most)
            unit.SetUnitState(new UnitStateFestAFKBearReward
            {
                specType = festival.eventType.ToFestivalCurrency(),
                maxValue = new IdleNum(Most),
                cachedValue = new IdleNum(count)
            });
        else if (unit.unitState is not UnitStateFestBearReadyToDrop)
            unit.SetUnitState(new UnitStateFestBearReadyToDrop());
    }

    internal static void Tap(GardenLogicContext context, Unit unit)
    {
        if (context.View is not { } view || Festivals.Running(context.Game) is not { } festival
            || Count(context.Game) is not (> 0 and var count))
            return;
        if (unit.unitState is UnitStateFestBearReadyToDrop full)
            full.isClicked = true;
        view.ViewEventFestivalBearDropRequested?.Invoke(EventDataPool.instance.GetViewEventFestivalBearDropRequestedData());
        if (count - Count(context.Game) is > 0 and var given)
            LootGain.FlyFromWorld(new Vector3(unit.pos, 0) + Vector3.UnitY, context.Game, view,
                new LootChest(festival.eventType.ToFestivalCurrency(), new IdleNum(given)));
    }
}
