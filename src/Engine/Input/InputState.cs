using System.Numerics;

namespace Lantern;

/// <summary>A <see cref="Draft"/> is what an input method composes, such as a Korean syllable: the next draft or text replaces it.</summary>
public enum InputKind { Down, Up, Move, Wheel, Key, Text, Draft }

public enum Key
{
    None, Escape, Enter, Backspace, Delete, Left, Right, Up, Down, PageUp, PageDown, Home, End, Tab, Space, SelectAll, Copy,
    Cut, Paste, One, Two
}

/// <summary>One thing the player did. Positions are pixels of the picture, y up.</summary>
/// <param name="IsArrival">The click with which the player came over from another window.</param>
/// <param name="IsRepeat">Sent by a key that stays pressed; it may be a pen that lies on it.</param>
public readonly record struct InputEvent(InputKind Kind, Vector2 Position, int Button = 0, Vector2 Wheel = default, Key Key = Key.None,
    string? Text = null, bool IsArrival = false, bool IsRepeat = false);

/// <summary>
/// What the player did since the last frame, in order, so that a quick click is never lost, and how things stand now.
/// The window fills it; tests and scripted players post made-up events.
/// </summary>
public static class InputState
{
    private static readonly List<InputEvent> posted = [];
    private static readonly List<InputEvent> events = [];
    private static int heldButtons;

    /// <summary>This frame's events.</summary>
    public static IReadOnlyList<InputEvent> Events => events;

    /// <summary>When the player last did anything, in seconds of <see cref="Clock.UnscaledTime"/>.</summary>
    public static double LastAt { get; private set; } = double.NegativeInfinity;

    /// <summary>The same without a mouse that only moved: a press, a turn of the wheel, a key.</summary>
    public static double LastActAt { get; private set; } = double.NegativeInfinity;

    /// <summary>Whether they did so in this frame.</summary>
    public static bool HasActed { get; private set; }

    public static Vector2 Position { get; private set; }

    public static Vector2 Wheel { get; private set; }

    /// <summary>The draft that an input method composes now; empty without one.</summary>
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
    /// A fast mouse says many times a frame where it is: only the last place counts, or whoever measures its speed sees one step of many.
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
    /// Keys belong to the input method while it composes, such as an Enter that takes a candidate. Some end the draft on Escape and pass
    /// the key on at once: that press has done its work, too.
    /// </summary>
    private static bool IsForDraft(Key key) => Draft != "" || key == Key.Escape && posted.Exists(static e => e.Kind == InputKind.Draft);

    /// <summary>Nobody tells a window that is put away when the buttons are let go.</summary>
    internal static void ForgetButtons() => heldButtons = 0;

    /// <summary>Takes over what was posted; once a frame, before anything reads it.</summary>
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
