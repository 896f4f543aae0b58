using System.Numerics;
using Lantern;
using Tolvane.Merrowdale.View;
using Tolvane.UI;

namespace Merrowdale.Simulation;

/// <summary>
/// Simulates a player who doesn't know the rules: looks at the screen and taps. First what the tutorial points at, then new objects, then
/// those that were useful before. Ignores grey objects and closes panels that lead nowhere.
/// </summary>
internal sealed class Newcomer(GameHost host)
{
    private const float PressSec = 0.06f, LookSec = 1.1f;
    private const int TapsAPanel = 5, DragSteps = 10;

    /// <summary>Number of taps after which the player scrolls to other floors and looks at the current quest again.</summary>
    private const int TapsAWalk = 12;

    /// <summary>What to tap when nothing is new, in this order.</summary>
    private static readonly string[] useful =
    [
        "Locked", "Quest!", "Crate", "Investor", "Harvest", "Move", "Story", "Tip", "Upgrade", "Level", "Step!", "Row/Garden"
    ];

    private readonly HashSet<string> known = [], helpful = [];
    private readonly List<IClickable> found = [];
    private readonly Dictionary<string, int> vain = [];
    private UIOverlay? panel;
    private string? lastTouched;
    private int tapsHere, turn;

    /// <summary>Called before each tap with the object's name, and whether this is the first tap on an object of that name.</summary>
    internal Action<string, bool>? Taps { get; set; }

    /// <summary>Looks at the screen and taps once.</summary>
    internal void Act()
    {
        UIOverlay? front = OverlaySubView.instance?.GetAllOpenedOverlays().LastOrDefault();
        if (front != panel)
            (panel, tapsHere) = (front, 0);
        if (front == null && ++turn % TapsAWalk == 0)
            LookRound(turn / TapsAWalk % 3 == 0 ? 1200 : -700);
        List<(string Name, Vector2 Place)> seen = Look();
        if (Choose(seen, front) is { Name: { } name } target)
        {
            Taps?.Invoke(name, known.Add(name));
            tapsHere++;
            Tap(target.Place);
            if (front == null)
                lastTouched = name;
            else if (!front.IsOpen && !IsClose(name))
            {
                // A tap on any object closes a tooltip, so its closing doesn't show that the object was useful.
                if (front is not UITooltipView)
                    helpful.Add(name);
            }
            else if (IsClose(name) && lastTouched != null)
                vain[lastTouched] = turn; // The object led to nothing, so ignore it for some time.
        }
        else if (front != null || seen.Count == 0)
            Tap(new Vector2(host.Window.Size.X / 2f, host.Window.Size.Y / 2f)); // Closes a tooltip, unless it covers the centre.
        host.RunFor(LookSec, 1 / 30f);
    }

    private (string? Name, Vector2 Place) Choose(List<(string Name, Vector2 Place)> seen, UIOverlay? front)
    {
        if (TutorialSubView.instance?.TutorialView is { InputTargets: { Count: > 0 } led })
            foreach (SelectiveInputTarget target in led)
                if (target.IsAlive() && seen.Find(s => s.Name == NameOf(target.Transform)) is { Name: not null } shown)
                    return shown;
        if (front != null)
        {
            if (tapsHere < TapsAPanel && seen.Find(s => !known.Contains(s.Name) && !IsClose(s.Name)) is { Name: not null } untried)
                return untried;
            if (seen.TrueForAll(static s => s.Name.EndsWith("Tea/Panel/Leave", StringComparison.Ordinal)))
                return default; // Stay this time: the player has left the tea break once before.
            if (seen.Find(s => helpful.Contains(s.Name)) is { Name: not null } good)
                return good;
            if (seen.Find(s => IsClose(s.Name)) is { Name: not null } close)
                return close;
            // Try the objects in turn, but none in the scene "Main", which is behind the panel.
            seen.RemoveAll(static s => s.Name.Contains("/Main/", StringComparison.Ordinal));
            return seen.Count > 0 ? seen[^(1 + tapsHere % seen.Count)] : default;
        }
        if (seen.Find(s => !known.Contains(s.Name)) is { Name: not null } news)
            return news;
        if (turn % TapsAWalk == TapsAWalk / 2
            && seen.Find(static s => s.Name.EndsWith("/Quest", StringComparison.Ordinal)) is { Name: not null } wish)
            return wish;
        foreach (string word in useful)
            if (seen.Find(s => s.Name.Contains(word, StringComparison.Ordinal)
                && turn > vain.GetValueOrDefault(s.Name, -TapsAWalk * 5) + TapsAWalk * 5) is { Name: not null } use)
                return use;
        return default;
    }

    private static bool IsClose(string name) => name.EndsWith("Close", StringComparison.Ordinal);

    /// <summary>Returns everything that can be tapped and isn't grey. Objects of the same kind have the same name.</summary>
    internal List<(string Name, Vector2 Place)> Look(bool isGreyToo = false)
    {
        found.Clear();
        foreach (Scene scene in Scenes.All.Append(Scenes.Kept))
            foreach (GameObject root in scene.Roots)
                root.GetComponentsInChildren(found);
        var seen = new List<(string, Vector2)>();
        foreach (Component thing in found.Cast<Component>())
        {
            Camera? camera = thing.GetCamera() ?? Camera.Main;
            Vector3 middle = thing.Transform is RectTransform rect
                ? new Vector3(rect.GetWorldRect().Center, 0)
                : new Vector3((thing as SelectableObject)?.GetBounds().Center ?? default, 0);
            if (camera == null || !isGreyToo && thing.GetComponent<Image>() is { Effect: not Effect.None })
                continue;
            Vector2 place = camera.WorldToScreen(middle);
            if (place.X < 0 || place.Y < 0 || place.X > host.Window.Size.X || place.Y > host.Window.Size.Y)
                continue;
            if (Pointer.HitAt(place, out _) is { } hit && hit.GameObject.GetComponentInParent<IClickable>() is Component touched
                && touched.GameObject == thing.GameObject)
                seen.Add((NameOf(thing.Transform), place));
        }
        return seen;
    }

    /// <summary>Returns the name of an object. A badge changes the name, so that the object counts as new.</summary>
    private static string NameOf(Transform thing)
    {
        string name = thing.GameObject.Name;
        if (thing.GameObject.Find("Done") is { IsActive: true }
            || thing.GameObject.Find("Alert") is { IsActive: true, Transform.ChildCount: > 0 })
            name += "!";
        for (Transform? above = thing.Parent; above != null; above = above.Parent)
            name = above.GameObject.Name + "/" + name;
        return name;
    }

    internal void Tap(Vector2 place)
    {
        InputState.Post(new InputEvent(InputKind.Move, place));
        InputState.Post(new InputEvent(InputKind.Down, place));
        host.RunFor(PressSec, 1 / 30f);
        InputState.Post(new InputEvent(InputKind.Up, place));
        host.RunFor(PressSec, 1 / 30f);
    }

    /// <summary>Presses, moves in small steps, waits with the button held, and releases.</summary>
    internal void Drag(Vector2 from, Vector2 to, float restSec = 0)
    {
        InputState.Post(new InputEvent(InputKind.Move, from));
        InputState.Post(new InputEvent(InputKind.Down, from));
        for (int step = 1; step <= DragSteps; step++)
        {
            host.RunFor(1 / 30f, 1 / 30f);
            InputState.Post(new InputEvent(InputKind.Move, Vector2.Lerp(from, to, (float)step / DragSteps)));
        }
        host.RunFor(restSec, 1 / 30f);
        InputState.Post(new InputEvent(InputKind.Up, to));
        host.RunFor(PressSec, 1 / 30f);
    }

    private void LookRound(float pixels)
    {
        Vector2 middle = new(host.Window.Size.X / 2f, host.Window.Size.Y / 2f);
        Drag(middle, middle with { Y = middle.Y + pixels * host.Window.Size.Y / 1920 });
    }
}
