/*
 * Turns the text of a template into a list of TemplateNode trees, without judging what a name or
 * value means. Parse goes line by line and uses the indentation to decide which object or
 * component a line belongs to; the Read methods then consume that line from left to right. They
 * share one cursor, the field "at", and each leaves it just behind what it has read, so the next
 * can carry on from there. The first error throws and ends the whole parse.
 */
using System.Text;

namespace Lantern;

/// <summary>
/// Reads the text form of a template. Indentation nests. "+ Type" adds a component, anything else is an object. "Name : path" makes
/// the object a copy of another template:
/// <code>
/// Close : ui/round_button   anchor=top-right pos=(-24,-24) size=(96,96)
///   + UIButton onClick=^GalleryWindow.Ask
///   Icon size=(60,60)
///     + Image sprite=ui/cross color=#FFF6DC
/// </code>
/// A line indented below a component holds more of its fields. A "#" at the start of a line or between two blanks begins a comment.
/// </summary>
internal sealed class TemplateParser(string file)
{
    private string line = "";
    /// <summary>
    /// Counted from 1 and not reset between calls, so each text needs a new parser for its line
    /// numbers to be right.
    /// </summary>
    private int lineNumber;
    private int at;

    internal List<TemplateNode> Parse(string text)
    {
        var roots = new List<TemplateNode>();
        // The objects that enclose the current line, innermost on top. Their indents strictly
        // increase towards the top.
        var open = new Stack<(int Indent, TemplateNode Node)>();
        (int Indent, TemplateComponent Component)? component = null;
        foreach (string raw in text.Split('\n'))
        {
            lineNumber++;
            // TrimEnd also removes the "\r" of Windows line ends, so the end of the line is the
            // end of its content.
            line = WithoutComment(raw).TrimEnd();
            at = 0;
            while (at < line.Length && line[at] == ' ')
                at++;
            if (at == line.Length)
                continue;
            if (line[at] == '\t')
                throw Error("indent with blanks, not tabs");
            int indent = at;

            // Compared with the component's own indent: below a "+" at 2, a line at 4 holds more
            // of its fields, and one at 2 begins something new.
            if (component is { } owner && indent > owner.Indent)
            {
                ReadFields(owner.Component.Fields);
                continue;
            }
            component = null;
            // An equal indent closes an object too, which makes neighbours siblings: with objects
            // open at 0 and 2, another line at 2 closes the second and belongs to the first.
            while (open.Count > 0 && open.Peek().Indent >= indent)
                open.Pop();

            if (line[at] == '+')
            {
                at++;
                if (open.Count == 0)
                    throw Error("a component needs an object above it");
                SkipBlanks();
                var added = new TemplateComponent(ReadName(), lineNumber);
                ReadFields(added.Fields);
                open.Peek().Node.Components.Add(added);
                // Components have no children, so they stay off the stack; the indent is kept to
                // recognise the lines that continue this one.
                component = (indent, added);
                continue;
            }

            TemplateNode node = ReadObject();
            if (open.Count > 0)
                open.Peek().Node.Children.Add(node);
            else
                roots.Add(node);
            open.Push((indent, node));
        }
        return roots;
    }

    /// <summary>
    /// An unquoted name ends only at a blank, so the colon needs one before it: "Close: x" would
    /// name the object "Close:". A name that contains blanks must be quoted.
    /// </summary>
    private TemplateNode ReadObject()
    {
        string name = line[at] == '"' ? ReadQuoted() : ReadName();
        SkipBlanks();
        string basis = "";
        if (at < line.Length && line[at] == ':')
        {
            at++;
            SkipBlanks();
            basis = ReadName();
        }
        var node = new TemplateNode(name, basis, lineNumber);
        ReadFields(node.Attributes);
        return node;
    }

    /// <summary>
    /// Ends at the end of the line, because ReadField either moves the cursor on or throws.
    /// </summary>
    private void ReadFields(List<TemplateField> into)
    {
        for (SkipBlanks(); at < line.Length; SkipBlanks())
            into.Add(ReadField());
    }

    /// <summary>Reads a field: "name=value", or "name" alone for "name=true".</summary>
    private TemplateField ReadField()
    {
        int start = at;
        while (at < line.Length && (char.IsLetterOrDigit(line[at]) || line[at] is '_' or '.'))
            at++;
        if (at == start)
            throw Error($"unexpected \"{line[at]}\"");
        string name = line[start..at];
        if (at == line.Length || line[at] != '=')
            return new TemplateField(name, new TemplateValue("true"), lineNumber);
        at++;
        return new TemplateField(name, ReadValue(), lineNumber);
    }

    private TemplateValue ReadValue()
    {
        if (at == line.Length)
            throw Error("a value is missing");
        switch (line[at])
        {
            case '"':
                return new TemplateValue(ReadQuoted(), IsQuoted: true);
            case '(' or '[':
                return ReadList(line[at] == '(' ? ')' : ']');
            case '{':
                return ReadRecord();
        }
        int start = at;
        // Parentheses within plain text are counted, so "f(0.2, 1)" stays one value despite its
        // comma and blank. Outside them, a blank, comma or closing bracket ends the value.
        for (int depth = 0; at < line.Length; at++)
        {
            char c = line[at];
            if (c == '(')
                depth++;
            else if (c == ')' && depth > 0)
                depth--;
            else if (depth == 0 && c is ' ' or ',' or ')' or ']' or '}')
                break;
        }
        // Catches "size= 5", where a blank follows the equals sign, and a wrong bracket such as
        // the "]" in "(1]".
        if (at == start)
            throw Error("a value is missing");
        return new TemplateValue(line[start..at]);
    }

    /// <summary>
    /// Expects the cursor on the opening bracket. Blanks and commas separate alike, so "(1 2)"
    /// equals "(1,2)". Items may be lists or records themselves, but all must be closed on the same
    /// line.
    /// </summary>
    private TemplateValue ReadList(char end)
    {
        at++;
        var items = new List<TemplateValue>();
        while (true)
        {
            SkipSeparators();
            if (at == line.Length)
                throw Error($"\"{end}\" is missing");
            if (line[at] == end)
            {
                at++;
                return new TemplateValue("") { Items = items };
            }
            items.Add(ReadValue());
        }
    }

    private TemplateValue ReadRecord()
    {
        at++;
        var fields = new List<TemplateField>();
        while (true)
        {
            SkipSeparators();
            if (at == line.Length)
                throw Error("\"}\" is missing");
            if (line[at] == '}')
            {
                at++;
                return new TemplateValue("") { Fields = fields };
            }
            fields.Add(ReadField());
        }
    }

    private string ReadQuoted()
    {
        var text = new StringBuilder();
        for (at++; at < line.Length; at++)
        {
            char c = line[at];
            if (c == '"')
            {
                at++;
                return text.ToString();
            }
            // "\n" becomes a line break; any other character after a backslash stands for itself,
            // which is how a quote or a backslash is written.
            if (c == '\\' && at + 1 < line.Length)
                c = line[++at] == 'n' ? '\n' : line[at];
            text.Append(c);
        }
        throw Error("the closing quote is missing");
    }

    private string ReadName()
    {
        int start = at;
        while (at < line.Length && line[at] != ' ')
            at++;
        if (at == start)
            throw Error("a name is missing");
        return line[start..at];
    }

    private void SkipBlanks()
    {
        while (at < line.Length && line[at] == ' ')
            at++;
    }

    private void SkipSeparators()
    {
        while (at < line.Length && line[at] is ' ' or ',')
            at++;
    }

    private static string WithoutComment(string text)
    {
        string trimmed = text.TrimStart();
        if (trimmed.StartsWith('#'))
            return "";
        // The blanks on both sides keep colours intact: in "color=#FFF6DC" the "#" follows the
        // equals sign directly.
        int comment = text.IndexOf(" # ", StringComparison.Ordinal);
        return comment < 0 ? text : text[..comment];
    }

    private TemplateException Error(string message) => new(file, lineNumber, message);
}
