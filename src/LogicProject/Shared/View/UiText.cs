namespace Tolvane.Merrowdale.View;

/// <summary>Short texts that are used in several places.</summary>
internal static class UiText
{
    internal static string Level(int level) =>
        string.Format(System.Globalization.CultureInfo.InvariantCulture, ScriptLocalization.Word.Lv, level);
}
