/*
 * Hides the listed objects, then reveals them in list order. Play starts Reveal, which activates
 * an item, starts a separate PopIn routine for it and waits for gapTime before the next.
 * Animations therefore overlap when they last longer than the gap: with the defaults of 0.4 and
 * 0.2 seconds, the second item starts when the first is about halfway.
 */
using System.Collections;
using System.Numerics;
using Lantern;

namespace Tolvane.Merrowdale;

/// <summary>Lets objects pop up one after the other.</summary>
public class ShowItemsSequentially : Component
{
    public List<GameObject> items = [];
    public float startDelay, gapTime = 0.2f, animDuration = 0.4f;
    public Curve scaleXCurve = Curve.EaseInOut(0, 1), scaleYCurve = Curve.EaseInOut(0, 1), positionYCurve = Curve.Constant(0);

    private readonly Dictionary<Transform, (Vector3 Scale, Vector3 Position)> bases = [];

    public void Play()
    {
        // Children missing from the list are hidden as well, and nothing in this class shows them
        // again.
        foreach (Transform child in Transform.Children)
            if (!items.Contains(child.GameObject))
                child.GameObject.SetActive(false);
        foreach (GameObject? item in items)
            item?.SetActive(false);
        if (items.Count > 0)
            StartRoutine(Reveal());
    }

    public void Restart()
    {
        // Otherwise a running Reveal or PopIn would work on the same items as the new one.
        StopAllRoutines();
        Play();
    }

    protected override void FirstFrame() => Play();

    private IEnumerator Reveal()
    {
        if (startDelay > 0)
            yield return Wait.Seconds(startDelay);
        for (int i = 0; i < items.Count; i++)
        {
            if (!items[i].IsAlive())
                continue;
            items[i].SetActive(true);
            StartRoutine(PopIn(items[i].Transform));
            if (i < items.Count - 1 && gapTime > 0)
                yield return Wait.Seconds(gapTime);
        }
    }

    private IEnumerator PopIn(Transform target)
    {
        // Keep the scale and position from before the first animation: an interrupted animation leaves other values behind.
        if (!bases.TryGetValue(target, out (Vector3 Scale, Vector3 Position) at))
            bases[target] = at = (target.LocalScale, target.LocalPosition);
        for (float elapsed = 0; elapsed < animDuration && target.IsAlive(); elapsed += Clock.Delta)
        {
            Apply(target, at.Scale, at.Position, elapsed / animDuration);
            yield return null;
        }
        // The loop ends before t reaches 1, so this sets the exact final pose. With an
        // animDuration of 0 it is the only step.
        if (target.IsAlive())
            Apply(target, at.Scale, at.Position, 1);
    }

    private void Apply(Transform target, Vector3 scale, Vector3 position, float t)
    {
        target.LocalScale = new Vector3(scale.X * scaleXCurve.At(t), scale.Y * scaleYCurve.At(t), scale.Z);
        target.LocalPosition = position with { Y = position.Y + positionYCurve.At(t) };
    }
}
