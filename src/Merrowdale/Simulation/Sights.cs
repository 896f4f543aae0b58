using Lantern;
using Tolvane;
using Tolvane.Merrowdale.Model;
using Tolvane.Merrowdale.Template;
using Tolvane.Merrowdale.View;

namespace Merrowdale.Simulation;

/// <summary>
/// Reports what a player sees for the first time: buttons and counters of the garden, and new visitors and items on the floors. The buttons
/// and counters are created only for this, since the simulation doesn't need them.
/// </summary>
internal sealed class Sights(GardenRun run, Action<string> news)
{
    private const double ScreenSec = 0.25;

    private readonly HashSet<string> known = [];
    private readonly List<HeadsUpDisplayButton> buttons = [];
    private readonly List<ResourceView> counters = [];
    private GardenGameView? garden;
    private GameObject? screen;
    private double nextScreenAt;

    /// <summary>Reports what has appeared since the last call. Call this before the simulated player collects the items.</summary>
    internal void Look()
    {
        foreach (Floor floor in run.Game.floorManager.floors.Values)
        {
            foreach (Unit unit in floor.unitsManager.units.Values)
                if (unit.Template is not StaffUnitTemplate)
                    Note(this.Hook("IsAtTable").Ask(false, unit.templateId) ? "Guests" : unit.templateId.Replace("UnitTemplate", ""));
            foreach (Item item in floor.itemsManager.items.Values)
                Note(item.templateId.Replace("ItemTemplate", "") + " on a floor");
        }
        if (run.Seconds < nextScreenAt)
            return;
        nextScreenAt = run.Seconds + ScreenSec;
        // Restore the random state afterwards, so that looking doesn't change the simulation.
        RandomState chance = GlobalRandom.State;
        if (garden != run.Garden)
            Open();
        LookAtScreen();
        GlobalRandom.State = chance;
    }

    /// <summary>Destroys the buttons and counters that this class has created.</summary>
    internal void End()
    {
        if (screen == null)
            return;
        garden!.Unload();
        GameObject.Destroy(screen);
        (garden, screen) = (null, null);
    }

    private void LookAtScreen()
    {
        foreach (BaseGameSubView part in garden!.subViews)
            part.OnUpdateFourFPS();
        // Run one frame to advance the animations of the buttons and counters, which nothing else in the simulation does.
        FrameLoop.Run(Clock.LongestFrame);
        foreach (HeadsUpDisplayButton button in buttons)
            if (button.IsWanted && IsForItself(button))
                Note(button.GetType().Name.Replace("HudButton", "").Replace("Anchor", ""));
        foreach (ResourceView counter in counters)
            if (counter.GameObject.ActiveSelf)
                Note(counter.specType.ToString());
        if (this.Hook("IsYardDoorShown").Ask(false, run.Game))
            Note("YardDoor");
    }

    /// <summary>
    /// Whether a button counts as something new to see. Signs that can't be clicked don't, nor do groups of buttons, nor the upgrade
    /// button while it shows no price.
    /// </summary>
    private static bool IsForItself(HeadsUpDisplayButton button) => button switch
    {
        HudButtonGroup => false,
        AutoUpgradeHudButton big => big.pricePanel!.ActiveSelf,
        _ => button is HeadsUpDisplayButtonAnchor || button.button != null,
    };

    internal void Note(string what)
    {
        if (known.Add(what))
            news(what);
    }

    private void Open()
    {
        End();
        garden = run.Garden;
        screen = GameObject.Instantiate(Templates.Load("hud/garden")!);
        screen.GetComponentsInChildren(garden.subViews);
        garden.Initialize(run.Game);
        garden.PostInitialize();
        buttons.Clear();
        counters.Clear();
        screen.GetComponentsInChildren(buttons, true);
        screen.GetComponentsInChildren(counters, true);
    }
}
