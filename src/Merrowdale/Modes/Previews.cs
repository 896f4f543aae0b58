using Tolvane;

namespace Merrowdale.Modes;

/// <summary>The panels that the rules open by name. Rules of others may know some, or none.</summary>
internal static class Previews
{
    private const string Rules = "Tolvane.Merrowdale.View.PanelPreviews";

    internal static bool Exist => Hook.Named(Rules, "Open").Exists(1);

    internal static string[] Names => Hook.Named(Rules, "Names").Ask<string[]>([]);

    internal static bool IsPlace(string panel) => Hook.Named(Rules, "IsPlace").Ask(false, panel);

    internal static bool NamesRace(string panel) => Hook.Named(Rules, "NamesRace").Ask(false, panel);

    internal static void Open(string panel) => Hook.Named(Rules, "Open").Call(panel);

    /// <summary>Lets happen what the panel is about, and leaves it to <see cref="OpenPrepared"/> to open it as a player does.</summary>
    internal static void Prepare(string panel) => Hook.Named(Rules, "Prepare").Call(panel);

    internal static void OpenPrepared(string panel) => Hook.Named(Rules, "OpenPrepared").Call(panel);

    internal static void GoHome() => Hook.Named(Rules, "GoHome").Call();

    /// <summary>True when the player has to come home from an event's garden first, and is on the way.</summary>
    internal static bool GoHomeFor(string panel) => Hook.Named(Rules, "GoHomeFor").Ask(false, panel);
}
