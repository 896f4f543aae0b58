using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>The player's name. The backend stores it, since other players can see it.</summary>
internal static class PlayerName
{
    internal static string Current => Stored?.name ?? "";

    /// <summary>The first name is free; each change after it needs a credit.</summary>
    internal static bool IsCanChange => Current == "" || Stored?.nameChangeCredits > 0;

    internal static NameManager? Stored =>
        MetaManager.instance?.GetSubManager<PlayerAuxSubManager>()?.GetDbPlayerAux()?.playerAuxData?.nameManager;

    /// <summary>Starts editing a name, the player's or a pet's, from the current one.</summary>
    internal static void Edit(TextField field, string name)
    {
        field.maxLength = UINameChangeDialog.NAME_LENGTH_MAX;
        field.Text = name;
        field.Begin();
    }

    /// <summary>
    /// Enables the confirm button for valid names only. Says what is wrong, or how many characters are allowed if the field is empty.
    /// </summary>
    internal static void Check(string input, UIButton confirm, Label warning)
    {
        bool fits = Fits(input);
        confirm.buttonState = fits ? ButtonState.Normal : ButtonState.Disabled;
        warning.Text = fits || input == ""
            ? new StringParamLoc("Settings/NameCount", input.Length, UINameChangeDialog.NAME_LENGTH_MAX)
            : IsWritable(input) ? new StringParamLoc("Settings/NameLength", UINameChangeDialog.NAME_LENGTH_MIN)
            : ScriptLocalization.Settings.NameSigns;
    }

    internal static bool Fits(string name) =>
        name.Trim().Length is >= UINameChangeDialog.NAME_LENGTH_MIN and <= UINameChangeDialog.NAME_LENGTH_MAX && IsWritable(name);

    /// <summary>The backend accepts the same characters.</summary>
    private static bool IsWritable(string name) => name.All(static c => char.IsLetterOrDigit(c) || c is ' ' or '-' or '\'' or '’' or '.');

    internal static void TellFailure(string? problem)
    {
        if (problem != null)
            Panel.Say(problem);
    }
}
