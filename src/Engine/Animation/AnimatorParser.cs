using System.Globalization;

namespace Lantern;

/// <summary>
/// Reads animator controllers, line by line:
/// <code>
/// trigger Open                           a parameter: float, int, bool or trigger, with "= 1" for its value at the start
/// state Closed loop tag=Idle             the animator begins with the first state; optional: length=2, speed=0.5 (or a parameter),
///                                        offset=PARAMETER (where in the loop to begin, from 0 to 1)
///   Lid angle 0:0 0.1:4 0.2:-4 0.3:0     object (. for the animator's own), property and curve over seconds
///   at 0.1 PlaySound knock               calls a method of the animator's object, with a text or without
/// Closed -> Opened when Open             "any" for every state; conditions such as !IsOn, Count>2, Kind=1, joined by "and"
/// Opened -> Closed at end                when the state has run to its end
/// </code>
/// Properties: pos.x, pos.y, pos.z, size.x, size.y, angle, scale, scale.x, scale.y, alpha, color.r, color.g, color.b, active,
/// sprite (pictures in place of numbers) and Component.field.
/// </summary>
internal static class AnimatorParser
{
    internal static AnimatorController Parse(string text, string name)
    {
        var controller = new AnimatorController { Name = name };
        var transitions = new List<(int Line, string Text)>();
        int number = 0;
        foreach (string line in text.Split('\n'))
        {
            number++;
            string content = WithoutComment(line);
            if (content.Length == 0)
                continue;
            // A transition may name a state that is defined further down, so transitions are read last.
            if (content.Contains(" -> "))
                transitions.Add((number, content));
            else
                Guard(name, number, () => ReadLine(controller, content, isInState: char.IsWhiteSpace(line[0])));
        }
        foreach ((int line, string content) in transitions)
            Guard(name, line, () => ReadTransition(controller, content));
        foreach (AnimatorController.State state in controller.States)
            if (state.Length <= 0)
                state.Length = Math.Max(0.01f,
                    Math.Max(state.Tracks.Select(t => t.Curve.Keys[^1].Time).DefaultIfEmpty().Max(),
                        state.Calls.Select(c => c.Time).DefaultIfEmpty().Max()));
        return controller.States.Count > 0 ? controller : throw new TemplateException(name, number, "there is no state");
    }

    private static void ReadLine(AnimatorController controller, string line, bool isInState)
    {
        string[] words = line.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        if (!isInState && words[0] == "state")
            controller.States.Add(ReadState(controller, words));
        else if (!isInState)
            controller.Parameters.Add(
                new AnimatorController.Parameter(words[1], Enum.Parse<AnimatorParameterKind>(words[0], ignoreCase: true),
                    words.Length > 3 ? Number(words[3]) : 0));
        else if (words[0] == "at")
            controller.States[^1].Calls.Add(
                new AnimatorController.Call(Number(words[1]), words[2], words.Length > 3 ? string.Join(' ', words[3..]) : null));
        else if (words[1] == "sprite")
            controller.States[^1].Tracks.Add(ReadSprites(words));
        else
            controller.States[^1].Tracks.Add(
                new AnimatorController.Track(words[0], words[1], Curve.Parse(string.Join(' ', words[2..])), []));
    }

    private static AnimatorController.State ReadState(AnimatorController controller, string[] words)
    {
        string Option(string name) =>
            words.FirstOrDefault(w => w.StartsWith(name + "=", StringComparison.Ordinal))?[(name.Length + 1)..] ?? "";
        string speed = Option("speed"), length = Option("length");
        bool isNumber = float.TryParse(speed, CultureInfo.InvariantCulture, out float factor);
        int parameter = speed == "" || isNumber ? -1 : Known(controller, speed);
        string offset = Option("offset");
        return new AnimatorController.State(words[1], words.Contains("loop"), Option("tag"), isNumber ? factor : 1, parameter,
            offset == "" ? -1 : Known(controller, offset))
        { Length = length == "" ? 0 : Number(length) };
    }

    /// <summary>Reads a sequence of sprites, "0:ui/a 0.5:ui/b". Each sprite is shown from its time on.</summary>
    private static AnimatorController.Track ReadSprites(string[] words)
    {
        (string Time, string Sprite)[] entries = [
            .. words[2..].Select(w => w.Split(':') is [var time, var sprite]
                ? (time, sprite)
                : throw new FormatException($"\"{w}\" should read time:sprite"))];
        foreach ((_, string sprite) in entries)
            if (!Assets.Exists(typeof(Sprite), sprite))
                throw new FormatException($"there is no sprite \"{sprite}\"");
        var curve = new Curve([.. entries.Select((e, i) => new Curve.Key(Number(e.Time), i))]);
        return new AnimatorController.Track(words[0], "sprite", curve, [.. entries.Select(e => Assets.Load<Sprite>(e.Sprite)!)]);
    }

    private static void ReadTransition(AnimatorController controller, string line)
    {
        string[] sides = line.Split(" -> ");
        string[] parts = sides[1].Split(" when ");
        string target = parts[0].Trim();
        bool atEnd = target.EndsWith(" at end", StringComparison.Ordinal);
        if (atEnd)
            target = target[..^7].Trim();
        AnimatorController.Condition[] conditions = parts.Length < 2
            ? []
            : [.. parts[1].Split(" and ").Select(c => ReadCondition(controller, c.Trim()))];
        if (conditions.Length == 0 && !atEnd)
            throw new FormatException("\"when\" or \"at end\" is missing");
        var transition = new AnimatorController.Transition(State(target), atEnd, conditions);
        if (sides[0].Trim() == "any")
            controller.FromAny.Add(transition);
        else
            controller.States[State(sides[0].Trim())].Transitions.Add(transition);

        int State(string name) =>
            controller.StateIndex(name) is >= 0 and var index ? index : throw new FormatException($"there is no state \"{name}\"");
    }

    private static AnimatorController.Condition ReadCondition(AnimatorController controller, string text)
    {
        int at = text.AsSpan(1).IndexOfAny("<>=") + 1;
        if (at > 0)
            return new AnimatorController.Condition(Known(controller, text[..at].Trim()), text[at], Number(text[(at + 1)..]));
        return text[0] == '!'
            ? new AnimatorController.Condition(Known(controller, text[1..]), '=', 0)
            : new AnimatorController.Condition(Known(controller, text), '>', 0);
    }

    private static int Known(AnimatorController controller, string parameter) =>
        controller.ParameterIndex(parameter) is >= 0 and var index
            ? index
            : throw new FormatException($"there is no parameter \"{parameter}\"");

    private static void Guard(string file, int line, Action read)
    {
        try { read(); }
        catch (Exception e) when (e is FormatException or ArgumentException
            or IndexOutOfRangeException)
        {
            throw new TemplateException(file, line,
                e is IndexOutOfRangeException ? "something is missing" : e.Message);
        }
    }

    private static string WithoutComment(string line)
    {
        string text = line.Trim();
        int comment = text.StartsWith('#') ? 0 : text.IndexOf(" # ", StringComparison.Ordinal);
        return comment < 0 ? text : text[..comment].Trim();
    }

    private static float Number(string text) => float.Parse(text, CultureInfo.InvariantCulture);
}
