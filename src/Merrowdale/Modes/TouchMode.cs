using System.Numerics;
using Lantern;
using Merrowdale.Simulation;
using Tolvane;
using Tolvane.Analytics;
using Tolvane.Merrowdale.Core;
using Tolvane.Merrowdale.EventsData;
using Tolvane.Merrowdale.Loot;
using Tolvane.Merrowdale.Model;
using Tolvane.UI;

namespace Merrowdale.Modes;

/// <summary>
/// Taps whatever can be tapped in every panel, each time as if it were the first, and names what fails. It taps twice, as many people
/// do: what the second tap pays or sells is named, too, unless the button is meant to be tapped again and again.
/// </summary>
internal sealed class TouchMode(PanelTour tour)
{
    private const float OpenSec = 1.5f, AnswerSec = 1, Step = 1 / 30f;

    /// <summary>Enough for everything, and far from what a number can hold.</summary>
    private static readonly IdleNum plenty = new(1e12);

    private readonly HashSet<string> touched = [], failed = [];
    private string doing = "";

    internal static int Run(Options options)
    {
        using var tour = new PanelTour(options);
        return new TouchMode(tour).TouchAll();
    }

    private int TouchAll()
    {
        Log.Written += (level, _, _) =>
        {
            if (level == LogLevel.Error)
                Tell("FAILS");
        };
        foreach (string panel in tour.Panels)
            while (TouchNext(panel)) { }
        Console.WriteLine($"{touched.Count} things tapped, {failed.Count} fail");
        return failed.Count == 0 ? 0 : 1;
    }

    /// <summary>False when the panel holds nothing new any more.</summary>
    private bool TouchNext(string panel)
    {
        doing = $"{panel}: opening it";
        FillPurse();
        if (!tour.Open(panel, OpenSec))
            return false;
        // What stands in the world is the same behind every panel.
        string here = OverlaySubView.instance!.GetAllOpenedOverlays().Any() ? panel : "";
        var hand = new Newcomer(tour.Host);
        if (hand.Look(isGreyToo: true).Find(thing => touched.Add(here + thing.Name)) is not { Name: { } name } target)
            return false;
        doing = $"{panel}: {name}";
        bool isForMany = Pointer.HitAt(target.Place, out _)?.GetComponentInParent<UIButtonLongPress>() != null;
        List<(IdleNum Amount, SpecType Kind)> first = TapAndHear(hand, target.Place), second = TapAndHear(hand, target.Place);
        if (!isForMany && second.FindIndex(change => change.Amount < IdleNum.zero || first.Count > 0) is >= 0 and var again)
            Tell($"PAYS AGAIN ({second[again].Amount} {second[again].Kind})");
        tour.Host.RunFor(AnswerSec, Step);
        return true;
    }

    /// <summary>What a tap costs and brings. Income comes by itself.</summary>
    private static List<(IdleNum Amount, SpecType Kind)> TapAndHear(Newcomer hand, Vector2 place)
    {
        List<(IdleNum, SpecType)> changes = [];
        GardenGame? game = GameModes.instance?.gardenGame;
        game?.ModelEventResourceUpdated.Subscribe(Hear);
        hand.Tap(place);
        game?.ModelEventResourceUpdated.Unsubscribe(Hear);
        return changes;

        void Hear(ModelEventResourceUpdatedData change)
        {
            if (change.analyticsSrc is not (AnalyticsSource.Partner_Payout or AnalyticsSource.Item_FloatingDrop))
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
        foreach (SpecType kind in (ReadOnlySpan<SpecType>)[SpecType.Gold, SpecType.Gems, SpecType.Honey, SpecType.MergeCoinMagicSchool, SpecType.Voucher])
            GameModes.instance?.gardenGame.ModifyResourceCount(kind, plenty, AnalyticsSource.Cheat);
    }
}
