/*
 * Carries a race on from visit to visit: the player and seconds fields outlive each Play and start
 * afresh only with a new race. Play picks the place, lets Tower or Greenhouse build the action for
 * one step, and passes it to Look. Look repeats that action and writes the prize times into the
 * newest diary entry.
 */
using Lantern;
using Tolvane;
using Tolvane.Merrowdale.AI;
using Tolvane.Merrowdale.Core;
using Tolvane.Merrowdale.Model;

namespace Merrowdale.Simulation;

/// <summary>
/// Measures the gardens of races. After each visit to the garden at home, a copy of the player plays the race's garden until all prizes are
/// won. The original player isn't affected.
/// </summary>
internal sealed class RaceVisitor(GardenRun home, Diary diary)
{
    private const double VisitSec = 600;

    private PlayerData player = new();
    private double seconds;

    internal void Play()
    {
        if (this.Hook("Place").Ask<string?, GameModes>(null, home.Modes) is not { } place)
            return;
        // The race draws on the same global random state as the garden at home, so without
        // restoring it afterwards, measuring a race would change what happens at home.
        RandomState chance = GlobalRandom.State;
        if (this.Hook("IsNew").Ask(false, player))
        {
            // Going through the serializer yields a separate object, which keeps the race's
            // progress out of home.Player.
            player = SerializerUtil.Deserialize<PlayerData>(SerializerUtil.Serialize(home.Player))!;
            LTEGardenGameAI.PreInitialization(player);
            seconds = 0;
            diary.Races.Add(new RaceEntry(player.eventSave!.eventId!, place, diary.Day, this.Hook("FinishedAtHome").Ask(0, home.Game), []));
        }
        Look(place == "Tower" ? Tower() : Greenhouse(), diary.Races[^1].Prizes);
        GlobalRandom.State = chance;
    }

    private void Look(Action play, List<double> prizes)
    {
        for (double end = seconds + VisitSec; seconds < end && this.Hook("IsMoreToWin").Ask(false, player); seconds += GardenRun.Step)
        {
            play();
            // One step can win several prizes: if the count rises from 1 to 3 at 90 seconds, 1.5
            // is added twice.
            while (prizes.Count < this.Hook("Prizes").Ask(0, player))
                prizes.Add(seconds / 60);
        }
    }

    private Action Tower()
    {
        var run = new GardenRun(player);
        var hand = new SensiblePlayer(run);
        this.Hook("TakeChest").Call(run.Modes);
        return () =>
        {
            run.Advance();
            hand.Play();
        };
    }

    private Action Greenhouse()
    {
        // The garden at home also runs, because it receives the prizes.
        var garden = new GameModes();
        garden.Load(player);
        garden.PostInitialize();
        var game = new CoreGame();
        game.Initialize(player.eventSave!, player.metaSave);
        var ai = new CoreGameAI(game, null);
        ai.Initialize();
        // The first step of each visit taps at once. The action reads the field seconds, so it
        // sees the time that Look advances.
        double nextTapAt = seconds;
        return () =>
        {
            garden.OnUpdate(GardenRun.Step);
            ai.OnUpdate(GardenRun.Step);
            if (seconds < nextTapAt)
                return;
            nextTapAt = seconds + SensiblePlayer.SecPerTap;
            this.Hook("TendGreenhouse").Call(ai, player, garden.gardenGame);
        };
    }
}
