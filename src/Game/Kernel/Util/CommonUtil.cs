namespace Tolvane;

public static class CommonUtil
{
    /// <summary>The text of a term in the player's language; the term itself when the table lacks it.</summary>
    public static string LString(string term) => TermTable.Find(term) is { Length: > 0 } text ? text : term;
}
