using System.Collections;
using System.Numerics;
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale;

/// <summary>Lets things pop up one after the other. The light follows them, and some come with a label, a frame and sparks.</summary>
public class ShowItemsSequentially : Component
{
    /// <summary>The light that belongs to an item.</summary>
    public struct LightingSwitch
    {
        public GameObject? item, lighting;
    }

    public List<GameObject> items = [];
    public float startDelay, gapTime = 0.2f, animDuration = 0.4f;
    public Curve scaleXCurve = Curve.EaseInOut(0, 1), scaleYCurve = Curve.EaseInOut(0, 1), positionYCurve = Curve.Constant(0);

    public RectTransform? itemPanel, itemBorder;
    public float itemPanelOffsetY = 0.5f, itemPanelShowDuration = 1, itemPanelChance = 0.5f;
    public GameObjectPool? vfxPool;

    public GameObject? startLighting;
    public List<LightingSwitch> lightingSwitches = [];

    [RuntimeOnly] public GameObject? activeLighting;

    private readonly Dictionary<Transform, (Vector3 Scale, Vector3 Position)> bases = [];
    private Routine? hidingPanel;

    public void Play()
    {
        foreach (Transform child in Transform.Children)
            if (!items.Contains(child.GameObject))
                child.GameObject.SetActive(false);
        foreach (LightingSwitch entry in lightingSwitches)
            entry.lighting?.SetActive(false);
        startLighting?.SetActive(true);
        (activeLighting, hidingPanel) = (startLighting, null);
        itemPanel?.GameObject.SetActive(false);
        foreach (GameObject item in items)
            item?.SetActive(false);
        if (items.Count > 0)
            StartRoutine(Reveal());
    }

    public void Restart()
    {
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
            GameObject item = items[i];
            if (!item.IsAlive())
                continue;
            item.SetActive(true);
            SwitchLighting(item);
            if (GlobalRandom.Value <= itemPanelChance && item.GetComponentInChildren<SpriteRenderer>(includeInactive: true) is { WorldBounds: { } bounds } picture)
                Decorate(picture, bounds);
            StartRoutine(PopIn(item.Transform));
            if (i < items.Count - 1 && gapTime > 0)
                yield return Wait.Seconds(gapTime);
        }
    }

    private void SwitchLighting(GameObject item)
    {
        int at = lightingSwitches.FindIndex(s => s.item == item && s.lighting != null);
        if (at < 0)
            return;
        GameObject lighting = lightingSwitches[at].lighting!;
        if (activeLighting != lighting)
            activeLighting?.SetActive(false);
        lighting.SetActive(true);
        activeLighting = lighting;
    }

    private void Decorate(SpriteRenderer picture, Rect bounds)
    {
        if (itemPanel != null && PlaceFor(itemPanel, new Vector3(bounds.Center.X, bounds.YMax + itemPanelOffsetY, picture.Transform.Position.Z)) is { } place)
        {
            itemPanel.LocalPosition = place;
            itemPanel.GameObject.SetActive(true);
            hidingPanel?.Stop();
            hidingPanel = StartRoutine(HidePanel());
        }
        if (itemBorder != null && PlaceFor(itemBorder, new Vector3(bounds.Min, 0)) is { } low && PlaceFor(itemBorder, new Vector3(bounds.Max, 0)) is { } high)
        {
            itemBorder.SetSize(Vector2.Abs(new Vector2(high.X - low.X, high.Y - low.Y)));
            itemBorder.LocalPosition = new Vector3((low.X + high.X) / 2, (low.Y + high.Y) / 2, 0);
        }
        if (vfxPool?.Get() is { } effect)
            effect.Transform.Position = picture.Transform.Position;
    }

    /// <summary>A point of the world among the siblings of a rectangle, wherever its canvas stands.</summary>
    private static Vector3? PlaceFor(RectTransform rect, Vector3 world)
    {
        if (rect.Parent is not RectTransform parent || Camera.Main is not { } camera)
            return null;
        if (rect.GetCanvas() is { Mode: CanvasMode.World })
            return parent.InverseTransformPoint(world);
        return new Vector3(parent.ScreenToLocalPoint(null, camera.WorldToScreen(world)), 0);
    }

    private IEnumerator HidePanel()
    {
        yield return Wait.Seconds(itemPanelShowDuration);
        itemPanel?.GameObject.SetActive(false);
        hidingPanel = null;
    }

    private IEnumerator PopIn(Transform target)
    {
        // As first seen: an interrupted play must not leave its size behind.
        if (!bases.TryGetValue(target, out (Vector3 Scale, Vector3 Position) at))
            bases[target] = at = (target.LocalScale, target.LocalPosition);
        for (float elapsed = 0; elapsed < animDuration && target.IsAlive(); elapsed += Clock.Delta)
        {
            Apply(target, at.Scale, at.Position, elapsed / animDuration);
            yield return null;
        }
        if (target.IsAlive())
            Apply(target, at.Scale, at.Position, 1);
    }

    private void Apply(Transform target, Vector3 scale, Vector3 position, float t)
    {
        target.LocalScale = new Vector3(scale.X * scaleXCurve.At(t), scale.Y * scaleYCurve.At(t), scale.Z);
        target.LocalPosition = position with { Y = position.Y + positionYCurve.At(t) };
    }
}
