using System.Reflection;

namespace Lantern;

/// <summary>
/// Animates an object and its descendants. The controller is a state machine, whose parameters decide which state follows. Each time the
/// animator is activated, it resets the parameters and returns to the first state. Properties that a state doesn't animate keep their
/// values.
/// </summary>
public sealed class Animator : Component
{
    private static readonly List<Animator> running = [];

    [Configured] private AnimatorController? controller;
    [Configured] private float speed = 1f;
    [Configured] private bool unscaledTime;

    private record struct Writer(Action<float> Write, Curve Curve, bool IsStepped);

    private float[] parameters = [];
    private Writer[]?[] writers = [];
    private readonly List<Component> told = [];
    private int state;

    /// <summary>
    /// Playback time of the present state in seconds, which a loop doesn't reset. A double, since a loop may run for weeks and a float
    /// would become too coarse.
    /// </summary>
    private double time;

    /// <summary>Whether the state has ended and no transition applies. Nothing happens then until a parameter changes.</summary>
    private bool isResting;

    static Animator() => FrameLoop.AddSystem(FramePhase.Animation, static () =>
    {
        for (int i = 0; i < running.Count; i++)
            GameObject.Call(running[i], static c => ((Animator)c).Advance(), nameof(Advance));
    });

    public AnimatorController? Controller
    {
        get => controller;
        set
        {
            controller = value;
            Rebind();
        }
    }

    public float Speed { get => speed; set => speed = value; }

    public bool IsInitialized => IsActiveAndEnabled && controller != null;

    public string StateName => Present?.Name ?? "";

    /// <summary>The tag of the present state, so that code can wait for it without knowing the state's name.</summary>
    public string StateTag => Present?.Tag ?? "";

    /// <summary>
    /// The time in the present state as a fraction of its length. In a loop it keeps counting: 2.5 is the middle of the third round.
    /// </summary>
    public float StateProgress => Present is { } present ? (float)(time / present.Length) : 0;

    private AnimatorController.State? Present => IsInitialized ? controller!.States[state] : null;

    /// <summary>Whether the controller has a parameter of this name and kind. Always false while the animator is inactive.</summary>
    public bool HasParameter(string name, AnimatorParameterKind? kind = null) =>
        IsInitialized && controller!.ParameterIndex(name) is >= 0 and var index
            && (kind == null || controller.Parameters[index].Kind == kind);

    public float GetFloat(string name) => IsInitialized && controller!.ParameterIndex(name) is >= 0 and var index ? parameters[index] : 0;

    public void SetFloat(string name, float value)
    {
        if (!IsInitialized || controller!.ParameterIndex(name) is not (>= 0 and var index))
            return;
        parameters[index] = value;
        isResting = false;
        if (controller.States[state] is { } present && present.OffsetParameter == index)
            time = value * present.Length;
    }

    public void SetInteger(string name, int value) => SetFloat(name, value);

    public void SetBool(string name, bool value) => SetFloat(name, value ? 1 : 0);

    /// <summary>Sets a trigger, which stays set until a transition uses it.</summary>
    public void SetTrigger(string name) => SetFloat(name, 1);

    public void ResetTrigger(string name) => SetFloat(name, 0);

    /// <summary>
    /// Switches to a state without a transition. <paramref name="progress"/> is where the state begins, as a fraction of its length.
    /// </summary>
    public void Play(string name, float progress = 0)
    {
        if (!IsInitialized)
            return;
        int index = controller!.StateIndex(name);
        if (index < 0)
            Log.Error($"[Animator] {controller.Name} has no state \"{name}\".", this);
        else
            Enter(index, progress * controller.States[index].Length);
    }

    /// <summary>Returns to the first state and looks up all animated objects again.</summary>
    public void Rebind()
    {
        if (!IsInitialized)
            return;
        writers = new Writer[controller!.States.Count][];
        told.Clear();
        parameters = [.. controller.Parameters.Select(p => p.Default)];
        Enter(0, 0);
    }

    protected internal override void Activated()
    {
        running.Add(this);
        Rebind();
    }

    protected internal override void Deactivated() => running.Remove(this);

    private void Advance()
    {
        if (controller == null || isResting)
            return;
        AnimatorController.State present = controller.States[state];
        float pace = speed * present.Speed * (present.SpeedParameter < 0 ? 1 : parameters[present.SpeedParameter]);
        double before = time;
        time += pace * (unscaledTime ? Clock.UnscaledDelta : Clock.Delta);
        bool hasEnded = time >= present.Length;
        Write(present);
        if (present.Calls.Count > 0)
            MakeCalls(present, before);
        if (!IsInitialized || controller.States[state] != present)
            return; // An animation event has changed the state.
        isResting = hasEnded && !present.IsLooping;
        if ((FindWay(controller.FromAny, hasEnded) ?? FindWay(present.Transitions, hasEnded)) is { } next)
            Enter(next.Target, 0);
    }

    private AnimatorController.Transition? FindWay(List<AnimatorController.Transition> ways, bool hasEnded)
    {
        foreach (AnimatorController.Transition way in ways)
        {
            if (way.AtEnd && !hasEnded || way.Target == state && !way.AtEnd && !HasTrigger(way) || !IsMet(way))
                continue;
            foreach (AnimatorController.Condition condition in way.Conditions)
                if (IsTrigger(condition))
                    parameters[condition.Parameter] = 0;
            return way;
        }
        return null;
    }

    private bool IsMet(AnimatorController.Transition way)
    {
        foreach (AnimatorController.Condition condition in way.Conditions)
        {
            float value = parameters[condition.Parameter];
            if (!(condition.Comparison switch
            {
                '<' => value < condition.Value,
                '>' => value > condition.Value,
                _ =>
                value == condition.Value
            }))
                return false;
        }
        return true;
    }

    private bool HasTrigger(AnimatorController.Transition way)
    {
        foreach (AnimatorController.Condition condition in way.Conditions)
            if (IsTrigger(condition))
                return true;
        return false;
    }

    private bool IsTrigger(AnimatorController.Condition condition) =>
        controller!.Parameters[condition.Parameter].Kind == AnimatorParameterKind.Trigger;

    private void Enter(int index, double at)
    {
        AnimatorController.State next = controller!.States[index];
        (state, time, isResting) = (index, next.OffsetParameter < 0 ? at : at + parameters[next.OffsetParameter] * next.Length, false);
        Write(next);
    }

    private void Write(AnimatorController.State present)
    {
        Writer[] tracks = writers[state] ??= [.. present.Tracks.Select(Bind).OfType<Writer>()];
        var at = (float)(present.IsLooping ? time % present.Length : Math.Min(time, present.Length));
        foreach (ref readonly Writer track in tracks.AsSpan())
            track.Write(track.IsStepped ? track.Curve.StepAt(at) : track.Curve.At(at));
        foreach (Component component in told)
            component.ValuesAnimated();
    }

    private Writer? Bind(AnimatorController.Track track)
    {
        try
        {
            GameObject target = (track.Path == "." ? GameObject : GameObject.Find(track.Path))
                ?? throw new FormatException($"{GameObject.Path} has no \"{track.Path}\"");
            Action<float> write = AnimatedValues.Bind(target, track.Property, track.Sprites);
            told.AddRange(target.Components.Where(c => ComponentCallbacks.Of(c.GetType()).HasValuesAnimated && !told.Contains(c)));
            return new Writer(write, track.Curve, AnimatedValues.IsStepped(track.Property));
        }
        catch (FormatException e)
        {
            Log.Error($"[Animator] {controller!.Name}: {e.Message}", this);
            return null;
        }
    }

    private void MakeCalls(AnimatorController.State present, double before)
    {
        double length = present.Length, from = present.IsLooping ? before % length : before;
        // Without a loop, use the time itself: due to rounding, the sum could be slightly less and miss an event at the very end of the
        // state.
        double to = present.IsLooping ? from + (time - before) : time;
        foreach (AnimatorController.Call call in present.Calls)
            if (IsPassed(call.Time) || present.IsLooping && IsPassed(call.Time + length))
                Make(call);

        // An event exactly at the end of this frame's time span counts, since the state may end there. An event at time 0 counts in the
        // state's first frame.
        bool IsPassed(double moment) => moment <= to && (moment > from || moment == 0 && before == 0);
    }

    private void Make(AnimatorController.Call call)
    {
        foreach (Component component in GameObject.Components.ToArray())
        {
            MethodInfo? method = component.GetType()
                .GetMethod(call.Method, BindingFlags.Instance | BindingFlags.Public, call.Text == null ? [] : [typeof(string)]);
            if (method == null)
                continue;
            method.Invoke(component, call.Text == null ? null : [call.Text]);
            return;
        }
        Log.Error($"[Animator] {controller!.Name} calls {call.Method}, which {GameObject.Path} lacks.", this);
    }
}
