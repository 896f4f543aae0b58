using Lantern;

namespace Tolvane;

/// <summary>
/// A text that is translated when it is shown: a term, which is the key of a text in <see cref="TermTable"/>, and the values for the text's
/// placeholders. Values that are strings are terms, too.
/// </summary>
[StoredType]
public struct StringParamLoc
{
    public string term { get; set; }

    public object[]? parameters { get; set; }

    public StringParamLoc(string term) : this(term, (object[]?)null) { }

    public StringParamLoc(string term, params object[]? parameters) => (this.term, this.parameters) = (term, parameters);

    public StringParamLoc(string term, StringParamLoc[] locParams) : this(term, [.. locParams.Select(p => (object)p)]) { }

    /// <summary>Wraps a text in a rich-text colour tag.</summary>
    public StringParamLoc(StringParamLoc colorTerm, Color color) : this(StringUtil.ToRichTextColor("{0}", color), (object)colorTerm) { }

    public static implicit operator StringParamLoc(string term) => new(term);

    public static implicit operator string(StringParamLoc text) => text.ToString();

    /// <summary>Text that is shown as it is and never looked up as a term, such as a player's name.</summary>
    public static StringParamLoc Literal(string text) => new("{0}", new LiteralText(text));

    public override readonly string ToString()
    {
        string text = CommonUtil.LString(term ?? "");
        if (parameters is not { Length: > 0 })
            return text;
        try
        {
            return string.Format(TextFormat.instance, text, [.. parameters.Select(p => p is string t ? CommonUtil.LString(t) : p)]);
        }
        catch (FormatException e)
        {
            // Log the error and return an empty text, so that the player sees no unfilled placeholders.
            Log.Info("[StringParamLoc].ToString Failed Conversion: " + text);
            Log.Warning("[StringParamLoc].ToString Conversion Exception: " + e.Message);
            Log.Error("[StringParamLoc].ToString Failed Conversion " + term);
            return "";
        }
    }

    /// <summary>Returns an error message if the term needs parameters and has none; otherwise null.</summary>
    public readonly string? IsValid()
    {
        if (string.IsNullOrEmpty(term) || !term.Contains('/') || parameters is { Length: > 0 })
            return null;
        string text = CommonUtil.LString(term);
        return System.Text.RegularExpressions.Regex.IsMatch(text, @"\{\d") ? "Param String must have parameters: " + text : null;
    }

    public readonly string GetID() =>
        parameters == null ? term : term + string.Concat(parameters.Select(p => "_" + (p is StringParamLoc nested ? nested.GetID() : p)));

    private sealed record LiteralText(string Text)
    {
        public override string ToString() => Text;
    }
}
