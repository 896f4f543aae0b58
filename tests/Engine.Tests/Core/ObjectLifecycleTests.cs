/*
 * Checks the order of component callbacks, how coroutines run, and how templates are copied and
 * rejected. Probe writes a line to the static Probe.Log for each callback, and the tests compare
 * that list after a step such as a copy, a switch or a frame. FrameLoop.Run advances one frame,
 * and work that is put off, such as destruction, shows only after it. The tests clear the log
 * between steps, so each comparison covers one step alone.
 */
using System.Collections;
using Lantern;

namespace Merrowdale.Tests.Core;

public class ObjectLifecycleTests : IDisposable
{
    /// <summary>
    /// xUnit makes a new instance of the class for each test, so this runs before every one and
    /// removes lines that an earlier test left in the static log.
    /// </summary>
    public ObjectLifecycleTests()
    {
        ComponentTypes.Add(typeof(ObjectLifecycleTests).Assembly);
        Probe.Log.Clear();
    }

    public void Dispose() => Scenes.Clear();

    [Fact]
    public void Instantiate_creates_and_activates_parents_before_their_children()
    {
        GameObject template = Templates.Parse("""
            Root
              + Probe label=root
              Child
                + Probe label=child
              Hidden inactive
                + Probe label=hidden
            """);
        // Parsing builds a template without running any callback, although the template holds
        // three probes.
        Assert.Empty(Probe.Log);

        GameObject copy = GameObject.Instantiate(template);
        // Each object is created and activated before its child is touched. Hidden is inactive and
        // gets neither call yet.
        Assert.Equal(["root created", "root activated", "child created", "child activated"], Probe.Log);

        Probe.Log.Clear();
        FrameLoop.Run(0.01f);
        // First-frame callbacks run for both objects before either gets its frame callback, so
        // code in EachFrame can rely on FirstFrame of the other object.
        Assert.Equal(["root first", "child first", "root frame", "child frame"], Probe.Log);

        Probe.Log.Clear();
        copy.Find("Hidden")!.SetActive(true);
        copy.SetActive(false);
        // Creation was only put off for Hidden: it happens on the first activation. Switching off
        // the root then reaches all three, parent first.
        Assert.Equal(["hidden created", "hidden activated", "root deactivated", "child deactivated", "hidden deactivated"], Probe.Log);

        Probe.Log.Clear();
        GameObject.Destroy(copy);
        // Destroy only marks the object, which stays alive until the next frame has run. No
        // "deactivated" lines follow, because the copy is already inactive.
        Assert.True(copy.IsAlive());
        FrameLoop.Run(0.01f);
        Assert.False(copy.IsAlive());
        Assert.Equal(["root destroyed", "child destroyed", "hidden destroyed"], Probe.Log);
    }

    [Fact]
    public void An_exception_in_a_callback_is_logged_with_its_object_and_other_callbacks_run()
    {
        var lines = new List<string>();
        void Listen(LogLevel level, string message, EngineObject? context) => lines.Add(message);
        Log.Written += Listen;
        var bad = new GameObject("Bad");
        bad.AddComponent<Thrower>();
        new GameObject("Good").AddComponent<Probe>().label = "good";
        // Removes the "created" and "activated" lines, so that only the frame is left to check.
        Probe.Log.Clear();
        FrameLoop.Run(0.01f);
        Log.Written -= Listen;

        Assert.Contains("good frame", Probe.Log);
        // The message names both the object and the component type, in the form object:component.
        Assert.Contains(lines, l => l.Contains("Bad:Thrower"));
    }

    [Fact]
    public void A_coroutine_starts_immediately_and_stops_when_its_object_is_disabled()
    {
        var steps = new List<string>();
        Probe host = new GameObject("Host").AddComponent<Probe>();
        Routine outer = host.StartRoutine(Outer());
        // StartRoutine runs the code at once up to the first `yield return null`, even through the
        // nested Inner, before any frame has passed.
        Assert.Equal(["outer", "inner"], steps);
        FrameLoop.Run(0.01f);
        // When Inner ends, Outer goes on in the same frame; nesting costs no extra frame.
        Assert.Equal(["outer", "inner", "inner end", "outer goes on"], steps);
        host.GameObject.SetActive(false);
        // Switching the host on again must not revive the routine. Outer was waiting at its `yield
        // return null`, so a surviving routine would add "never" in the next frame.
        host.GameObject.SetActive(true);
        FrameLoop.Run(0.01f);
        Assert.True(outer.IsDone);
        Assert.DoesNotContain("never", steps);

        IEnumerator Outer()
        {
            steps.Add("outer");
            yield return Inner();
            steps.Add("outer goes on");
            yield return null;
            steps.Add("never");
        }

        IEnumerator Inner()
        {
            steps.Add("inner");
            yield return null;
            steps.Add("inner end");
        }
    }

    [Fact]
    public void Template_fields_references_and_listeners_belong_to_each_copy()
    {
        GameObject template = Templates.Parse("""
            Panel anchor=stretch
              + Probe label="two words" amounts=[1, 2, 3] other=@Button spot={place=(1,2) title=here}
              Button anchor=top-right pos=(-24,-24) size=(96,96)
                + Probe label=button
                  pressed=^Probe.Hear("from the button")
            """);
        GameObject first = GameObject.Instantiate(template), second = GameObject.Instantiate(template);
        Probe panel = second.GetComponent<Probe>()!;

        Assert.Equal("two words", panel.label);
        Assert.Equal([1, 2, 3], panel.amounts);
        Assert.Equal("here", panel.spot!.title);
        Assert.Same(second.Find("Button"), panel.other);
        // Lists are copied too, so a change to the amounts of one copy can't show up in the other.
        Assert.NotSame(first.GetComponent<Probe>()!.amounts, panel.amounts);

        Probe.Log.Clear();
        second.Find("Button")!.GetComponent<Probe>()!.pressed.Invoke();
        Assert.Equal(["button hears from the button"], Probe.Log);

        RectTransform button = second.Find("Button")!.RectTransform!;
        // The parent gets its size only after the copy was made. The button is anchored to the top
        // right corner, at (1000, 500), and its offset of -24 on both axes gives (976, 476).
        second.RectTransform!.Set(default, default, default, default, new(1000, 500));
        Assert.Equal(1000 - 24, button.LocalPosition.X);
        Assert.Equal(500 - 24, button.LocalPosition.Y);
    }

    [Theory]
    [InlineData("A\n  + Nothing", "A:2", "Nothing")]
    [InlineData("A\n  + Probe colour=1", "A:2", "colour")]
    [InlineData("A\n  + Probe other=@Gone", "A:2", "Gone")]
    [InlineData("A\n  + Probe pressed=@.Vanish", "A:2", "Vanish")]
    [InlineData("A\n  + Probe pressed=@.Vanish(", "A:2", "Vanish")]
    [InlineData("A\n  + Probe amounts=[1, x]", "A:2", "amounts")]
    [InlineData("A\n  B\n  C\n  B", "A:4", "B")]
    public void Faults_in_a_template_name_their_line(string text, string place, string what)
    {
        TemplateException fault = Assert.Throws<TemplateException>(() => Templates.Parse(text, "A"));
        Assert.StartsWith(place, fault.Message);
        Assert.Contains(what, fault.Message);
    }
}

public class Probe : Component
{
    public static readonly List<string> Log = [];

    public string label = "";
    public List<int> amounts = [];
    public GameObject? other;
    public Spot? spot;
    public readonly Signal pressed = new();

    public class Spot
    {
        public System.Numerics.Vector2 place;
        public string title = "";
    }

    /// <summary>
    /// The label shows which probe was called, so the test can tell the button's probe from the
    /// panel's.
    /// </summary>
    public void Hear(string text) => Log.Add($"{label} hears {text}");

    protected override void Created() => Log.Add(label + " created");
    protected override void Activated() => Log.Add(label + " activated");
    protected override void Deactivated() => Log.Add(label + " deactivated");
    protected override void FirstFrame() => Log.Add(label + " first");
    protected override void EachFrame() => Log.Add(label + " frame");
    protected override void Destroyed() => Log.Add(label + " destroyed");
}

public class Thrower : Component
{
    protected override void EachFrame() => throw new InvalidOperationException("on purpose");
}
