using System.Numerics;
using Lantern;

namespace Tolvane;

/// <summary>
/// Debug output on the screen: labels in a corner, floating texts and marked points. Release builds show only the labels for players.
/// </summary>
public static class DebugUtil
{
    /// <summary>The depth of the debug camera, in front of all cameras of the game.</summary>
    private const int FrontDepth = 1_000_000;

    private static readonly Dictionary<string, Label> labels = [];
    private static readonly Dictionary<string, GameObject> points = [];
    private static GameObject? canvas, labelParent;
    private static Color color = Color.White;

    public static void SetColor(Color newColor) => color = newColor;

    public static void ResetColor() => color = Color.White;

    /// <summary>Adds a line in the corner. It stays unless a duration in seconds is given.</summary>
    public static Label? AddLabel(string labelText, float duration = -1, bool isForPlayers = false)
    {
        if (!TolDebug.isDebugBuild && !isForPlayers)
            return null;
        Prepare();
        Label label = Make("Label", labelParent!);
        Write(label, labelText);
        SetDestroyTime(label.GameObject, duration);
        return label;
    }

    /// <summary>
    /// Shows a text in the corner of the screen, in place of the previous text with the same name. With isForPlayers, release builds show
    /// it, too.
    /// </summary>
    public static void SetLabel(string labelName, string labelText, float duration = -1, bool isForPlayers = false)
    {
        if (labels.GetValueOrDefault(labelName) is { IsDestroyed: false } known)
        {
            Write(known, labelText);
            SetDestroyTime(known.GameObject, duration);
        }
        else if (AddLabel(labelText, duration, isForPlayers) is { } made)
            labels[labelName] = made;
    }

    public static bool RemoveLabel(string labelName)
    {
        if (!labels.Remove(labelName, out Label? label))
            return false;
        GameObject.Destroy(label.GameObject);
        return true;
    }

    public static void ClearLabels()
    {
        foreach (string name in labels.Keys.ToArray())
            RemoveLabel(name);
    }

    /// <summary>
    /// Shows a text that moves away from a point and fades. With a camera, the point and the distance are in world coordinates; without
    /// one, in coordinates of the debug canvas.
    /// </summary>
    public static Label? AddFloatingText(string text, float duration, Vector3 spawnPos, float moveDist, Camera? camera = null)
    {
        if (!TolDebug.isDebugBuild)
            return null;
        Prepare();
        if (duration < 0)
        {
            TolDebug.LogWarning($"Invalid life time: {duration} (Cannot be negative). Force changing to 1");
            duration = 1;
        }
        Label label = Make("FloatingText", canvas!);
        (label.Text, label.Align) = (text, TextAnchor.Center);
        label.Transform.Position = OnCanvas(spawnPos + new Vector3(0, moveDist, 0));
        Vector3 end = label.Transform.LocalPosition;
        label.Transform.Position = OnCanvas(spawnPos);
        CanvasGroup group = label.GameObject.AddComponent<CanvasGroup>();
        Tween.Move(label.Transform, end, duration, Ease.OutQuart);
        Tween.Run(group, duration / 3, Ease.Linear, t => group.Alpha = 1 - t, delay: duration * 2 / 3);
        SetDestroyTime(label.GameObject, duration);
        TolDebug.Log(text);
        return label;

        Vector3 OnCanvas(Vector3 place) =>
            camera == null ? place : canvas!.GetComponent<Camera>()!.ScreenToWorld(camera.WorldToScreen(place));
    }

    public static void AddFloatingTextVoid(string text, float duration, Vector3 spawnPos, float moveDist) =>
        AddFloatingText(text, duration, spawnPos, moveDist);

    public static GameObject? AddPoint(Vector3 position, float radius, float duration = -1)
    {
        if (!TolDebug.isDebugBuild)
            return null;
        var point = new GameObject("DebugPoint");
        SpriteRenderer mark = point.AddComponent<SpriteRenderer>();
        mark.Sprite = Lantern.Assets.Load<Sprite>("ui/round");
        mark.Color = color;
        mark.SortingLayer = "UI_Front";
        point.Transform.Position = position;
        point.Transform.LocalScale = new Vector3(radius * 2 * Sprite.UnitsPerWorld / Math.Max(1, mark.Sprite?.Size.X ?? 1));
        SetDestroyTime(point, duration);
        return point;
    }

    public static void SetPoint(string pointName, Vector3 position, float radius, float duration = -1)
    {
        if (points.GetValueOrDefault(pointName) is { IsDestroyed: false } known)
        {
            known.Transform.Position = position;
            SetDestroyTime(known, duration);
        }
        else if (AddPoint(position, radius, duration) is { } made)
            points[pointName] = made;
    }

    public static bool RemovePoint(string pointName)
    {
        if (!points.Remove(pointName, out GameObject? point))
            return false;
        GameObject.Destroy(point);
        return true;
    }

    /// <summary>Sets the text and shrinks the label to it, so that it covers as little of the game as possible.</summary>
    private static void Write(Label label, string text)
    {
        label.Text = text;
        label.Rect.SetSize(label.PreferredSize());
    }

    /// <summary>
    /// Destroys an object after a number of seconds. Does nothing if the number is negative or a time has already been set for the object.
    /// </summary>
    public static void SetDestroyTime(GameObject target, float time)
    {
        if (time < 0 || target.GetComponent<Ending>() != null)
            return;
        target.AddComponent<Ending>();
        GameObject.Destroy(target, time);
    }

    private sealed class Ending : Component;

    private static Label Make(string name, GameObject parent)
    {
        var home = new GameObject(name, isRect: true);
        home.Transform.SetParent(parent.Transform, keepWorldPosition: false);
        home.RectTransform!.SetSize(new Vector2(1000, 40));
        Label label = home.AddComponent<Label>();
        label.Style = Lantern.Assets.Load<TextStyle>("number");
        label.Color = color;
        label.Align = TextAnchor.Left;
        return label;
    }

    private static void Prepare()
    {
        if (canvas.IsAlive())
            return;
        canvas = new GameObject("_DebugCanvas", isRect: true);
        Scenes.Keep(canvas);
        Camera camera = canvas.AddComponent<Camera>();
        (camera.DrawsWorld, camera.Depth) = (false, FrontDepth);
        canvas.AddComponent<Canvas>().Camera = camera;
        labelParent = new GameObject("Labels", isRect: true);
        labelParent.Transform.SetParent(canvas.Transform, keepWorldPosition: false);
        RectTransform corner = labelParent.RectTransform!;
        corner.AnchorMin = corner.AnchorMax = corner.Pivot = new Vector2(0, 1);
        corner.AnchoredPosition = new Vector2(10, -300);
        labelParent.AddComponent<Fill>().Color = new Color(0.2f, 0.2f, 0.2f, 0.75f);
        StackLayout list = labelParent.AddComponent<StackLayout>();
        (list.vertical, list.fitWidth, list.fitHeight) = (true, true, true);
    }
}
