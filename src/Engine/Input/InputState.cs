using System.Numerics;

namespace Lantern;

/// <summary>
/// The kinds of input events. <see cref="Draft"/> is the text of an IME composition, such as an unfinished Korean syllable; the next draft
/// or text event replaces it.
/// </summary>
public enum InputKind { Down, Up, Move, Wheel, Key, Text, Draft }

public enum Key
{
    None, Escape, Enter, Backspace, Delete, Left, Right, Up, Down, PageUp, PageDown, Home, End, Tab, Space, SelectAll, Copy,
    Cut, Paste, One, Two
}

/// <summary>One input event. Positions are pixels of the window, y up.</summary>
/// <param name="IsArrival">Whether the click has also given the window the focus.</param>
/// <param name="IsRepeat">Whether the event is a repeat from a key that is held down. Repeats don't show that the player is there:
/// something may lie on the key.</param>
/// <param name="IsTouch">Whether the event comes from a finger on a touch screen.</param>
/// <param name="IsCancelled">Whether the system has cancelled the touch, for example because it belongs to a gesture of its own.</param>
public readonly record struct InputEvent(InputKind Kind, Vector2 Position, int Button = 0, Vector2 Wheel = default, Key Key = Key.None,
    string? Text = null, bool IsArrival = false, bool IsRepeat = false, bool IsTouch = false, bool IsCancelled = false);

/// <summary>
/// The present state of the mouse, and the input events since the last frame: the state alone would miss a very short click. The window
/// posts the events; tests and scripted players post their own.
/// </summary>
public static class InputState
{
    private static readonly List<InputEvent> posted = [];
    private static readonly List<InputEvent> events = [];
    private static int heldButtons;

    /// <summary>The input events of this frame.</summary>
    public static IReadOnlyList<InputEvent> Events => events;

    /// <summary>Time of the last input of any kind except key repeats, in seconds of <see cref="Clock.UnscaledTime"/>.</summary>
    public static double LastAt { get; private set; } = double.NegativeInfinity;

    /// <summary>Time of the last input except mouse moves and key repeats, in seconds of <see cref="Clock.UnscaledTime"/>.</summary>
    public static double LastActAt { get; private set; } = double.NegativeInfinity;

    /// <summary>Whether there was any input in this frame except mouse moves and key repeats.</summary>
    public static bool HasActed { get; private set; }

    public static Vector2 Position { get; private set; }

    public static Vector2 Wheel { get; private set; }

    /// <summary>The text that an input method (IME) is composing; empty if there is none.</summary>
    internal static string Draft { get; set; } = "";

    public static bool IsHeld(int button) => (heldButtons >> button & 1) != 0;

    public static bool WasPressed(Key key)
    {
        foreach (InputEvent e in events)
            if (e.Kind == InputKind.Key && e.Key == key)
                return true;
        return false;
    }

    /// <summary>
    /// Adds an event. A fast mouse reports many positions in a frame: only the last one is kept, so that its speed is measured over the
    /// whole frame.
    /// </summary>
    public static void Post(in InputEvent input)
    {
        if (input.Kind is InputKind.Text or InputKind.Draft)
            Draft = input.Kind == InputKind.Draft ? input.Text! : "";
        else if (input.Kind == InputKind.Key && IsForDraft(input.Key))
            return;
        if (input.Kind == InputKind.Move && posted is [.., { Kind: InputKind.Move }])
            posted[^1] = input;
        else
            posted.Add(input);
    }

    /// <summary>
    /// Whether a key was meant for the input method (IME). While it composes, that is every key, such as an Enter that accepts a candidate.
    /// Some input methods also pass on the Escape that has just cancelled a composition.
    /// </summary>
    private static bool IsForDraft(Key key) => Draft != "" || key == Key.Escape && posted.Exists(static e => e.Kind == InputKind.Draft);

    /// <summary>Marks the last release of a finger as cancelled: SDL reports the release first, then the cancellation.</summary>
    internal static void CancelTouch()
    {
        int release = posted.FindLastIndex(static e => e is { Kind: InputKind.Up, IsTouch: true });
        if (release >= 0)
            posted[release] = posted[release] with { IsCancelled = true };
    }

    /// <summary>Forgets which buttons are held: a minimized window gets no event for their release.</summary>
    internal static void ForgetButtons() => heldButtons = 0;

    /// <summary>Makes the posted events the events of this frame. Called once a frame, before anything reads them.</summary>
    public static void BeginFrame()
    {
        events.Clear();
        events.AddRange(posted);
        posted.Clear();
        if (events.Exists(static e => !e.IsRepeat))
            LastAt = Clock.UnscaledTime;
        HasActed = events.Exists(static e => e.Kind != InputKind.Move && !e.IsRepeat);
        if (HasActed)
            LastActAt = Clock.UnscaledTime;
        Wheel = Vector2.Zero;
        foreach (InputEvent e in events)
            switch (e.Kind)
            {
                case InputKind.Down: heldButtons |= 1 << e.Button; Position = e.Position; break;
                case InputKind.Up: heldButtons &= ~(1 << e.Button); Position = e.Position; break;
                case InputKind.Move: Position = e.Position; break;
                case InputKind.Wheel: Wheel += e.Wheel; break;
            }
    }
}
