namespace Lantern;

public enum AnimatorParameterKind { Float, Int, Bool, Trigger }

/// <summary>
/// The state machine of an <see cref="Animator"/>: states with their animations, and transitions between them. Read from
/// "animations/NAME.anim" and shared by all animators that use it. <see cref="AnimatorParser"/> describes the file format.
/// </summary>
public sealed class AnimatorController : EngineObject
{
    internal record struct Parameter(string Name, AnimatorParameterKind Kind, float Default);

    /// <summary>
    /// Animates a property of an object at or below the animator: a number by a curve, the sprite by a sequence of sprites.
    /// </summary>
    internal sealed record Track(string Path, string Property, Curve Curve, Sprite[] Sprites);

    /// <summary>Animation event: calls a method of the animator's object at a given time in the state.</summary>
    internal record struct Call(float Time, string Method, string? Text);

    internal record struct Condition(int Parameter, char Comparison, float Value);

    internal sealed record Transition(int Target, bool AtEnd, Condition[] Conditions);

    internal sealed record State(string Name, bool IsLooping, string Tag, float Speed, int SpeedParameter, int OffsetParameter)
    {
        internal float Length { get; set; }
        internal List<Track> Tracks { get; } = [];
        internal List<Call> Calls { get; } = [];
        internal List<Transition> Transitions { get; } = [];
    }

    internal List<Parameter> Parameters { get; } = [];

    internal List<State> States { get; } = [];

    /// <summary>Transitions from any state, which are tried before those of the present state.</summary>
    internal List<Transition> FromAny { get; } = [];

    internal int ParameterIndex(string name) => Parameters.FindIndex(p => p.Name == name);

    internal int StateIndex(string name) => States.FindIndex(s => s.Name == name);

    /// <summary>Makes a folder's controllers loadable by name.</summary>
    public static void Open(string folder)
    {
        Assets.Register(name => File.Exists(FileOf(name)) ? AnimatorParser.Parse(File.ReadAllText(FileOf(name)), name) : null,
            exists: name => File.Exists(FileOf(name)));

        string FileOf(string name) => Path.Combine(folder, name + ".anim");
    }

    /// <summary>Reads every controller of a folder and returns the errors in them.</summary>
    public static List<TemplateException> CheckAll(string folder)
    {
        var faults = new List<TemplateException>();
        foreach (string file in Directory.EnumerateFiles(folder, "*.anim", SearchOption.AllDirectories).Order(StringComparer.Ordinal))
        {
            try { AnimatorParser.Parse(File.ReadAllText(file), Path.GetFileNameWithoutExtension(file)); }
            catch (TemplateException e) { faults.Add(e); }
        }
        return faults;
    }
}
