using System.Numerics;
using Lantern;

namespace Merrowdale.Modes;

/// <summary>
/// A test scene: 8 floors, 30 bears, 40 crops, 60 labels of which 20 change in each frame, a heads-up display and an open panel.
/// </summary>
internal static class BenchScene
{
    private static readonly string[] looks =
    [
        "maple", "juniper", "clover", "barley", "nettle", "fennel", "thistle", "pip", "sorrel", "hazel"
    ];
    private static readonly string[] crops = ["carrot3", "tomato3", "strawberry3", "pumpkin3", "sunflower3"];
    private static readonly string[] clips = ["walk", "water", "idle", "cheer"];

    internal static void Build()
    {
        Camera camera = new GameObject("Camera").AddComponent<Camera>();
        // Shows the whole scene, so that culling skips nothing.
        camera.Size = 8.4f;
        for (int floor = 0; floor < 8; floor++)
            BuildFloor(floor);
        for (int i = 0; i < 30; i++)
            AddBear(i);
        BuildScreen();
    }

    private static void BuildFloor(int floor)
    {
        float top = 8 - floor * 2f;
        Add("scenes/floor_back@wallmint", 0, 0, top, 0);
        Add("floor/valance@coral", 0, 0, top, 1);
        for (int i = 0; i < 5; i++)
        {
            Add("props/planter@sun", 250 + 176 * i, 452, top, 2);
            Add("crops/" + crops[i], 250 + 176 * i, 372, top, 3);
        }
    }

    private static void Add(string sprite, float x, float y, float top, int order)
    {
        var target = new GameObject(sprite);
        target.Transform.LocalPosition = new Vector3((x - 540) / 280, top - y / 280, 0);
        SpriteRenderer renderer = target.AddComponent<SpriteRenderer>();
        (renderer.Sprite, renderer.SortingOrder) = (Assets.Load<Sprite>(sprite), order);
    }

    private static void AddBear(int number)
    {
        var bear = new GameObject("Bear");
        bear.Transform.LocalPosition = new Vector3(number % 4 * 0.9f - 1.5f, 8 - number / 4 * 2f - 1.8f, 0);
        bear.Transform.LocalScale = new Vector3(0.7f);
        RigRenderer rig = bear.AddComponent<RigRenderer>();
        (rig.Look, rig.SortingOrder) = (Assets.Load<RigLook>(looks[number % looks.Length]), 5);
        rig.Play(clips[number % clips.Length], restart: true);
    }

    private static void BuildScreen()
    {
        GameObject screen = GameObject.Instantiate(Templates.Parse("""
            Screen rect
              + Canvas
              Panel : ui/panel size=(900,900)
            """));
        for (int i = 0; i < 60; i++)
        {
            var item = new GameObject("Label", isRect: true);
            item.Transform.SetParent(screen.Transform, keepWorldPosition: false);
            item.RectTransform!.AnchoredPosition = new Vector2(i % 6 * 170 - 425, 900 - i / 6 * 190);
            item.RectTransform.SizeDelta = new Vector2(160, 50);
            Label label = item.AddComponent<Label>();
            (label.Style, label.Text) = (Assets.Load<TextStyle>("number"), $"Lv {i}");
            if (i < 20)
                item.AddComponent<Counter>().Offset = i;
            if (i == 0)
                MeasureAll(label);
        }
    }

    /// <summary>Lays out each text that a counter can show, so that its kerning is cached, as it is after some minutes of play.</summary>
    private static void MeasureAll(Label label)
    {
        foreach (string text in Counter.Texts)
        {
            label.Text = text;
            label.PreferredSize();
        }
    }

    /// <summary>
    /// Shows a number that changes in each frame. The strings are created in advance, so that only drawing them is measured.
    /// </summary>
    private sealed class Counter : Component
    {
        internal static readonly string[] Texts = [.. Enumerable.Range(0, 1000).Select(i => $"{i / 10f:0.0}K")];

        internal int Offset;
        private Label? label;

        protected override void Created() => label = GetComponent<Label>();

        protected override void EachFrame() => label!.Text = Texts[(Clock.FrameCount + Offset * 37) % Texts.Length];
    }
}
