using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>The player's name. The backend keeps it, since others may read it.</summary>
internal static class PlayerName
{
    internal static string Current => Kept?.name ?? "";

    /// <summary>The first name costs nothing.</summary>
    internal static bool IsCanChange => Current == "" || Kept?.nameChangeCredits > 0;

    internal static NameManager? Kept =>
        MetaManager.instance?.GetSubManager<PlayerAuxSubManager>()?.GetDbPlayerAux()?.playerAuxData?.nameManager;

    /// <summary>Lets the player write a name, their own or a pet's, beginning with the present one.</summary>
    internal static void Edit(TextField field, string name)
    {
        field.maxLength = UINameChangeDialog.NAME_LENGTH_MAX;
        field.Text = name;
        field.Begin();
    }

    /// <summary>
    /// Only a name that fits can be taken; nobody who has yet to begin is told what is wrong, but how much room there is.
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

    /// <summary>The backend refuses the same signs.</summary>
    private static bool IsWritable(string name) => name.All(static c => char.IsLetterOrDigit(c) || c is ' ' or '-' or '\'' or '’' or '.');

    internal static void TellFailure(string? problem)
    {
        if (problem != null)
            Panel.Say(problem);
    }
}
