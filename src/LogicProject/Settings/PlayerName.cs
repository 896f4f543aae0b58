using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>The player's name. The backend stores it, because other players can see it.</summary>
internal static class PlayerName
{
    internal static string Current => Stored?.name ?? "";

    /// <summary>Whether the player may choose a name now. The first one is free; each later change needs a credit.</summary>
    internal static bool IsCanChange => Current == "" || Stored?.nameChangeCredits > 0;

    internal static NameManager? Stored =>
        MetaManager.instance?.GetSubManager<PlayerAuxSubManager>()?.GetDbPlayerAux()?.playerAuxData?.nameManager;

    /// <summary>Puts the current name of the player or a pet into the text field, and starts editing.</summary>
    internal static void Edit(TextField field, string name)
    {
        field.maxLength = UINameChangeDialog.NAME_LENGTH_MAX;
        field.Text = name;
        field.Begin();
    }

    /// <summary>
    /// Enables the confirm button only for valid names. The label shows what is wrong with the name or, if nothing is, its length and the
    /// maximum.
    /// </summary>
    internal static void Check(string input, UIButton confirm, Label warning)
    {
        string name = Written(input);
        bool fits = Fits(name);
        confirm.buttonState = fits ? ButtonState.Normal : ButtonState.Disabled;
        warning.Text = fits || input == ""
            ? new StringParamLoc("Settings/NameCount", input.Length, UINameChangeDialog.NAME_LENGTH_MAX)
            : IsWritable(name) ? new StringParamLoc("Settings/NameLength", UINameChangeDialog.NAME_LENGTH_MIN)
            : ScriptLocalization.Settings.NameSigns;
    }

    /// <summary>
    /// Returns the name in the spelling that is stored: without spaces around it, and with ordinary spaces in place of the wide ones that
    /// Japanese keyboards write. Backends refuse these.
    /// </summary>
    internal static string Written(string input) => input.Replace('\u3000', ' ').Trim();

    /// <summary>
    /// Whether the backend accepts the name, which it checks in the same way. Names with a Chinese, Japanese or Korean character have no
    /// minimum length.
    /// </summary>
    internal static bool Fits(string name)
    {
        name = name.Trim();
        return (name.Length >= UINameChangeDialog.NAME_LENGTH_MIN || name.Any(IsCjk)) && name.Length <= UINameChangeDialog.NAME_LENGTH_MAX
            && IsWritable(name);
    }

    private static bool IsCjk(char c) => c is >= '\u3040' and <= '\u9FFF' or >= '\uAC00' and <= '\uD7A3' or >= '\uF900' and <= '\uFAFF';

    /// <summary>Whether the name contains only allowed characters.</summary>
    private static bool IsWritable(string name) =>
        name.All(static c => char.IsLetterOrDigit(c) || c is ' ' or '-' or '\'' or '’' or '.' or '·' or '・');

    internal static void TellFailure(string? problem)
    {
        if (problem != null)
            Panel.Say(problem);
    }
}
