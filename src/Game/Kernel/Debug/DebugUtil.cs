using System.Numerics;
using Lantern;

namespace Tolvane;

/// <summary>Labels in a corner, for whoever builds the game.</summary>
public static class DebugUtil
{
    /// <summary>Above every camera of the game.</summary>
    private const int FrontDepth = 1_000_000;

    private static readonly Dictionary<string, Label> labels = [];
    private static GameObject? canvas, labelParent;

    /// <summary>A line in the corner; it stays unless it is given seconds.</summary>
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

    /// <summary>What a player was asked to look at is there in every build.</summary>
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

    /// <summary>As wide as its text, so that the rest of the garden can be seen.</summary>
    private static void Write(Label label, string text)
    {
        label.Text = text;
        label.Rect.SetSize(label.PreferredSize());
    }

    /// <summary>The first end that something is given holds.</summary>
    private static void SetDestroyTime(GameObject target, float time)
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
