using System.Numerics;
using Lantern;
using Merrowdale.Simulation;
using Tolvane;
using Tolvane.Analytics;
using Tolvane.Merrowdale.Core;
using Tolvane.Merrowdale.EventsData;
using Tolvane.Merrowdale.Loot;
using Tolvane.Merrowdale.Model;
using Tolvane.TolStore;
using Tolvane.UI;

namespace Merrowdale.Modes;

/// <summary>
/// Taps everything in every panel twice, as many people do. Reports errors, taps that don't take the price on the button, high prices that
/// are taken without a question, and second taps that pay or sell again unless the button is meant to be tapped repeatedly. Then drags each
/// object, which must not pay, give, open or close anything.
/// </summary>
internal sealed class TouchMode(PanelTour tour)
{
    private const float OpenSec = 1.5f, AnswerSec = 1, RestSec = 0.6f, Step = 1 / 30f;

    /// <summary>The lowest prices that the player must confirm.</summary>
    private const int HighGems = 40, HighPennies = 100;

    /// <summary>
    /// The amount of each resource that the player gets: enough to buy everything, but far below the largest number that the game can
    /// store.
    /// </summary>
    private static readonly IdleNum plenty = new(1e12);

    private readonly HashSet<string> touched = [], dragged = [], failed = [];
    private string doing = "";

    internal static int Run(Options options)
    {
        using var tour = new PanelTour(options);
        return Previews.Have(tour.Panels) ? new TouchMode(tour).TouchAll() : 1;
    }

    private int TouchAll()
    {
        Log.Written += (level, _, _) =>
        {
            if (level == LogLevel.Error)
                Tell("FAILS");
        };
        foreach (string panel in tour.PanelsInTurn())
        {
            DragFromAll(panel);
            while (TouchNext(panel)) { }
        }
        Console.WriteLine($"{touched.Count} things tapped, {dragged.Count} dragged from, {failed.Count} fail");
        return failed.Count == 0 && tour.HasSeenAll ? 0 : 1;
    }

    /// <summary>Drags each object vertically, as in scrolling, and sideways.</summary>
    private void DragFromAll(string panel)
    {
        doing = $"{panel}: opening it";
        if (!tour.Open(panel, OpenSec))
            return;
        var hand = new Newcomer(tour.Host);
        string here = Open.Length > 0 ? panel : "";
        foreach ((string name, _) in hand.Look(isGreyToo: true))
        {
            if (!dragged.Add(here + name))
                continue;
            doing = $"{panel}: dragging from {name}";
            foreach (Vector2 way in (ReadOnlySpan<Vector2>)[Vector2.UnitY, Vector2.UnitX])
            {
                // The previous drag may have scrolled the object away.
                if (hand.Look(isGreyToo: true).Find(thing => thing.Name == name) is not { Name: not null } target
                    || Beside(target.Place, way) is not { } end)
                    continue;
                uint[] open = Open;
                List<(IdleNum Amount, SpecType Kind)> changes = Hear(() => hand.Drag(target.Place, end, RestSec));
                if (changes.Count == 0 && Open.SequenceEqual(open))
                    continue;
                Tell(changes.Count > 0 ? $"ACTS ({changes[0].Amount} {changes[0].Kind})" : "ACTS");
                tour.Open(panel, OpenSec);
            }
        }
    }

    private static uint[] Open => [.. OverlaySubView.instance!.GetAllOpenedOverlays().Select(static panel => panel.InstanceId)];

    /// <summary>Returns a point in the given direction that is on the screen but outside the object.</summary>
    private static Vector2? Beside(Vector2 place, Vector2 way)
    {
        Component? thing = At(place);
        foreach (float part in (ReadOnlySpan<float>)[0.2f, -0.2f, 0.4f, -0.4f])
        {
            Vector2 end = place + way * part * Camera.ScreenSize.Y;
            if (end.X > 0 && end.Y > 0 && end.X < Camera.ScreenSize.X && end.Y < Camera.ScreenSize.Y && At(end) != thing)
                return end;
        }
        return null;

        static Component? At(Vector2 point) => Pointer.HitAt(point, out _)?.GetComponentInParent<IClickable>() as Component;
    }

    /// <summary>Taps the next object that wasn't tapped yet. Returns false if the panel has none.</summary>
    private bool TouchNext(string panel)
    {
        doing = $"{panel}: opening it";
        FillPurse();
        if (!tour.Open(panel, OpenSec))
            return false;
        // Objects in the world are the same behind every panel, so they are tapped once.
        string here = Open.Length > 0 ? panel : "";
        var hand = new Newcomer(tour.Host);
        if (hand.Look(isGreyToo: true).Find(thing => touched.Add(here + thing.Name)) is not { Name: { } name } target)
            return false;
        doing = $"{panel}: {name}";
        Component? hit = Pointer.HitAt(target.Place, out _);
        bool isForMany = hit?.GetComponentInParent<UIButtonLongPress>() != null;
        var price = new PriceTag(hit?.GetComponentInParent<IClickable>() as Component);
        uint[] open = Open;
        List<(IdleNum Amount, SpecType Kind)> first = Hear(() => hand.Tap(target.Place));
        if (!price.Fits(first, isOpened: Open.Except(open).Any()))
            Tell($"WRONG PRICE ({(first.Count == 0 ? "nothing" : string.Join(", ", first.Select(static c => $"{c.Amount} {c.Kind}")))})");
        if (hit?.GetComponentInParent<UIOverlayDialog>() == null && first.FindIndex(IsHighPrice) is >= 0 and var high)
            Tell($"ASKS NOTHING ({first[high].Amount} {first[high].Kind})");
        List<(IdleNum Amount, SpecType Kind)> second = Hear(() => hand.Tap(target.Place));
        if (!isForMany && second.FindIndex(change => change.Amount < IdleNum.zero || first.Count > 0) is >= 0 and var again)
            Tell($"PAYS AGAIN ({second[again].Amount} {second[again].Kind})");
        tour.Host.RunFor(AnswerSec, Step);
        return true;
    }

    private static bool IsHighPrice((IdleNum Amount, SpecType Kind) change) => change.Kind switch
    {
        SpecType.Gems => change.Amount <= new IdleNum(-HighGems),
        SpecType.IAP_PRODUCT => change.Amount <= new IdleNum(-HighPennies),
        _ => false,
    };

    /// <summary>
    /// Returns what a tap costs and gives. Leaves out income that arrives by itself, or with the backend's reply to an earlier tap.
    /// </summary>
    private static List<(IdleNum Amount, SpecType Kind)> Hear(Action touch)
    {
        List<(IdleNum, SpecType)> changes = [];
        GardenGame? game = GameModes.instance?.gardenGame;
        decimal jar = game?.storeManager.pennyJar.balance ?? 0;
        game?.ModelEventResourceUpdated.Subscribe(Note);
        touch();
        game?.ModelEventResourceUpdated.Unsubscribe(Note);
        if (game != null && game.storeManager.pennyJar.balance != jar)
            changes.Add((new IdleNum((double)(game.storeManager.pennyJar.balance - jar) * 100), SpecType.IAP_PRODUCT));
        return changes;

        void Note(ModelEventResourceUpdatedData change)
        {
            if (change.analyticsSrc is not (AnalyticsSource.Partner_Payout or AnalyticsSource.Item_FloatingDrop
                or AnalyticsSource.Challenge_SubmitReward))
                changes.Add((change.originalDelta, change.specType));
        }
    }

    private void Tell(string what)
    {
        if (failed.Add(doing))
            Console.WriteLine($"{what} {doing}");
    }

    private static void FillPurse()
    {
        foreach (SpecType kind in (ReadOnlySpan<SpecType>)[
            SpecType.Gold, SpecType.Gems, SpecType.Honey, SpecType.MergeCoinMagicSchool, SpecType.Voucher
        ])
            GameModes.instance?.gardenGame.ModifyResourceCount(kind, plenty, AnalyticsSource.Cheat);
        GameModes.instance?.gardenGame.storeManager.pennyJar.balance = PennyJar.Most;
    }
}
