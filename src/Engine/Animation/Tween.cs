using System.Numerics;

namespace Lantern;

/// <summary>
/// The handle of a tween, which changes a value over time. The tween ends when its owner is destroyed; its handle stays valid and then does
/// nothing.
/// </summary>
public readonly struct Tween
{
    private readonly int slot, number;

    internal Tween(int slot, int number) => (this.slot, this.number) = (slot, number);

    public bool IsRunning => Tweens.IsRunning(slot, number);

    /// <summary>Stops at the present value, without calling the callback for the end.</summary>
    public void Stop() => Tweens.Stop(slot, number);

    /// <summary>
    /// Calls <paramref name="step"/> in each frame with a value from 0 to 1 that follows the ease, and <paramref name="done"/> at the end.
    /// </summary>
    public static Tween Run(Component owner, float seconds, Ease ease, Action<float> step, Action? done = null, float delay = 0,
        bool unscaled = false) =>
        Tweens.Add(owner, seconds, ease, step, done, delay, unscaled);

    // The methods below use static lambdas in place of closures, so that they allocate nothing: a scrolling list starts such a tween for
    // each new cell.

    public static Tween Fade(CanvasGroup group, float to, float seconds, Ease ease = Ease.OutQuad, Action? done = null) =>
        Tweens.Add(group, seconds, ease, static (c, alpha) => ((CanvasGroup)c).Alpha = alpha.X, new Vector3(group.Alpha), new Vector3(to),
            done, delay: 0);

    public static Tween Scale(Transform target, float to, float seconds, Ease ease = Ease.OutBack, Action? done = null, float delay = 0) =>
        Tweens.Add(target, seconds, ease, static (c, scale) => ((Transform)c).LocalScale = scale, target.LocalScale, new Vector3(to), done,
            delay);

    public static Tween ScaleExtra(Transform target, float to, float seconds, Ease ease = Ease.OutBack, float delay = 0) =>
        Tweens.Add(target, seconds, ease, static (c, size) => ((Transform)c).ExtraScale = size.X, new Vector3(target.ExtraScale),
            new Vector3(to), done: null, delay);

    public static Tween Move(Transform target, Vector3 to, float seconds, Ease ease = Ease.OutQuad, Action? done = null, float delay = 0) =>
        Tweens.Add(target, seconds, ease, static (c, place) => ((Transform)c).LocalPosition = place, target.LocalPosition, to, done, delay);

    /// <summary>
    /// Quickly scales an object up and back, to draw attention to it. The effect multiplies the object's own scale, which other code may
    /// change meanwhile.
    /// </summary>
    public static Tween Punch(Transform target, float strength = 0.15f, float seconds = 0.3f) => Tweens.AddPunch(target, strength, seconds);

    /// <summary>Stops all tweens where they are, without calling their callbacks. Used when the game restarts.</summary>
    public static void StopAll() => Tweens.StopAll();
}

internal static class Tweens
{
    private struct Entry
    {
        internal int Number;
        internal Component? Owner;
        internal float Seconds, Elapsed;
        internal Ease Ease;
        internal Action<float>? Step;
        /// <summary>
        /// Sets the animated value, which runs from <see cref="From"/> to <see cref="To"/>. Used instead of <see cref="Step"/> by tweens
        /// that need no closure.
        /// </summary>
        internal Action<Component, Vector3>? Setter;
        internal Vector3 From, To;
        /// <summary>
        /// The strength of a punch; 0 for other tweens. In a punch, <see cref="From"/> is the object's scale without the effect, and
        /// <see cref="To"/> the scale that the tween set last.
        /// </summary>
        internal float Punch;
        internal Action? Done;
        internal bool Unscaled;
    }

    private static Entry[] entries = new Entry[64];
    private static int count, numbers;

    static Tweens() => FrameLoop.AddSystem(FramePhase.Animation, Run);

    internal static Tween Add(Component owner, float seconds, Ease ease, Action<float> step, Action? done, float delay, bool unscaled) =>
        Add(new Entry { Owner = owner, Seconds = seconds, Elapsed = -delay, Ease = ease, Step = step, Done = done, Unscaled = unscaled });

    internal static Tween Add(Component owner, float seconds, Ease ease, Action<Component, Vector3> setter, Vector3 from, Vector3 to,
        Action? done, float delay) =>
        Add(new Entry
        {
            Owner = owner,
            Seconds = seconds,
            Elapsed = -delay,
            Ease = ease,
            Setter = setter,
            From = from,
            To = to,
            Done = done
        });

    /// <summary>
    /// Adds a punch. If another punch is still running on the same target, it is removed first, together with its effect on the scale.
    /// </summary>
    internal static Tween AddPunch(Transform target, float strength, float seconds)
    {
        for (int i = 0; i < count; i++)
            if (entries[i].Owner == target && entries[i].Punch != 0)
            {
                target.LocalScale = SizeBelow(target.LocalScale, entries[i].From, entries[i].To);
                entries[i] = default;
            }
        return Add(new Entry { Owner = target, Seconds = seconds, Punch = strength, From = target.LocalScale, To = target.LocalScale });
    }

    private static Tween Add(in Entry entry)
    {
        int slot = 0;
        while (slot < count && entries[slot].Owner != null)
            slot++;
        if (slot == entries.Length)
            Arrays.Grow(ref entries, entries.Length * 2);
        count = Math.Max(count, slot + 1);
        entries[slot] = entry;
        entries[slot].Number = ++numbers;
        return new Tween(slot, numbers);
    }

    internal static bool IsRunning(int slot, int number) => slot < count && entries[slot].Number == number && entries[slot].Owner != null;

    internal static void Stop(int slot, int number)
    {
        if (IsRunning(slot, number))
            entries[slot] = default;
    }

    internal static void StopAll() => Array.Clear(entries);

    private static void Run()
    {
        for (int i = 0; i < count; i++)
        {
            ref Entry entry = ref entries[i];
            if (entry.Owner == null)
                continue;
            if (entry.Owner.IsDestroyed)
            {
                entry = default;
                continue;
            }
            entry.Elapsed += entry.Unscaled ? Clock.UnscaledDelta : Clock.Delta;
            if (entry.Elapsed < 0)
                continue;
            float t = entry.Seconds <= 0 ? 1 : Math.Min(1, entry.Elapsed / entry.Seconds);
            if (entry.Punch != 0)
                Swell((Transform)entry.Owner, ref entry.From, ref entry.To, entry.Punch, t);
            Entry now = entry;
            // Free the slot before the callbacks, which may start new tweens in it.
            if (t >= 1)
                entry = default;
            try
            {
                float eased = now.Ease.At(t);
                now.Step?.Invoke(eased);
                now.Setter?.Invoke(now.Owner, now.From + (now.To - now.From) * eased);
                if (t >= 1)
                    now.Done?.Invoke();
            }
            catch (Exception e)
            {
                if (t < 1)
                    entries[i] = default;
                Log.Fault(e, now.Owner, "Tween");
            }
        }
        while (count > 0 && entries[count - 1].Owner == null)
            count--;
    }

    /// <summary>
    /// Returns the object's scale without the effect of the punch. <paramref name="now"/> is its present scale; <paramref name="size"/> and
    /// <paramref name="swollen"/> are its scales without and with the effect in the last frame. Other code may have mirrored or resized the
    /// object since.
    /// </summary>
    private static Vector3 SizeBelow(Vector3 now, Vector3 size, Vector3 swollen) =>
        Vector3.Abs(now) == Vector3.Abs(swollen) ? Vector3.CopySign(size, now) : now;

    private static void Swell(Transform target, ref Vector3 size, ref Vector3 swollen, float strength, float t)
    {
        size = SizeBelow(target.LocalScale, size, swollen);
        target.LocalScale = swollen = t >= 1 ? size : size * (1 + strength * MathF.Sin(t * MathF.PI * 2.5f) * (1 - t));
    }
}
