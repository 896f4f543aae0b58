using Tolvane;

namespace Merrowdale.Modes;

/// <summary>
/// Opens panels by name, for checks and pictures. Rehearsal.dll contains the code for this; it works with the shipped logic module only.
/// </summary>
internal static class Previews
{
    private const string Rules = "Tolvane.Merrowdale.View.PanelPreviews";

    internal static bool Exist => Hook.Named(Rules, "Open").Exists(1);

    internal static string[] Names => Hook.Named(Rules, "Names").Ask<string[]>([]);

    /// <summary>
    /// Whether these panels can be opened. Otherwise prints why not, and the caller fails: a check without panels finds no errors.
    /// </summary>
    internal static bool Have(IEnumerable<string> panels)
    {
        string[] names = Names, missing = [.. panels.Except(names)];
        if (names.Length > 0 && missing.Length == 0)
            return true;
        Console.Error.WriteLine(names.Length == 0
            ? "No panel can be opened, because Rehearsal.dll is missing or doesn't fit the rules."
            : $"There is no \"{missing[0]}\", only {string.Join(", ", names)}.");
        return false;
    }

    internal static bool IsPlace(string panel) => Hook.Named(Rules, "IsPlace").Ask(false, panel);

    internal static bool NamesRace(string panel) => Hook.Named(Rules, "NamesRace").Ask(false, panel);

    /// <summary>Whether the panel can be opened during the current race.</summary>
    internal static bool FitsRace(string panel) => Hook.Named(Rules, "FitsRace").Ask(true, panel);

    /// <summary>Returns why the panel can't be seen after it was opened; null if it can.</summary>
    internal static string? WhyUnseen(string panel) => Hook.Named(Rules, "WhyUnseen").Ask((string?)null, panel);

    internal static void Open(string panel) => Hook.Named(Rules, "Open").Call(panel);

    /// <summary>Creates the situation that the panel shows. <see cref="OpenPrepared"/> then opens it as a player does.</summary>
    internal static void Prepare(string panel) => Hook.Named(Rules, "Prepare").Call(panel);

    internal static void OpenPrepared(string panel) => Hook.Named(Rules, "OpenPrepared").Call(panel);

    internal static void GoHome() => Hook.Named(Rules, "GoHome").Call();

    /// <summary>Leaves the event's garden if the panel needs the garden at home. Returns whether it did.</summary>
    internal static bool GoHomeFor(string panel) => Hook.Named(Rules, "GoHomeFor").Ask(false, panel);
}
