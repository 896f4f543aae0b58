/*
 * Plays animations from small text files on real objects and checks movement, method calls, state
 * changes and error messages. The constructor registers this assembly's components and opens a
 * folder with the Chest animation; Run then advances the static frame loop, and AnimatorListener
 * records what the animator does to it. Dispose clears the scenes, which are shared by all tests.
 */
using Lantern;

namespace Merrowdale.Tests.Animation;

public sealed class AnimatorTests : IDisposable
{
    private const string Chest = """
        trigger Open
        bool IsStuck
        float Pace = 1
        state Closed loop length=1 tag=Idle
          Lid angle 0..10
          at 0.5 Hear knock                       # once each round
        state Opened speed=Pace
          Lid angle 0:0 0.4:90
          Lid active 0:1 0.4:0
          . AnimatorListener.level 0..8
          at 0.3 Hear
        any -> Opened when Open and !IsStuck
        Opened -> Closed at end
        """;

    private readonly string folder = Directory.CreateTempSubdirectory().FullName;

    public AnimatorTests()
    {
        // Makes AnimatorListener known by name, as the template and the animation below refer to
        // it.
        ComponentTypes.Add(typeof(AnimatorTests).Assembly);
        File.WriteAllText(Path.Combine(folder, "chest.anim"), Chest);
        AnimatorController.Open(folder);
    }

    public void Dispose()
    {
        Scenes.Clear();
        Directory.Delete(folder, recursive: true);
    }

    [Fact]
    public void An_animator_moves_objects_and_calls_methods_and_changes_state_on_triggers()
    {
        GameObject chest = GameObject.Instantiate(Templates.Parse("""
            Chest
              + Animator controller=chest
              + AnimatorListener
              Lid
            """));
        Animator animator = chest.GetComponent<Animator>()!;
        AnimatorListener heard = chest.GetComponent<AnimatorListener>()!;
        GameObject lid = chest.Find("Lid")!;

        // After 1.75 rounds of one second the lid is at 0.75 * 10 = 7.5 degrees, and the knock at
        // 0.5 has come twice, at 0.5 and 1.5 seconds.
        Run(1.75f);
        Assert.Equal(7.5f, lid.Transform.LocalAngle, 0.1f);
        Assert.Equal(["knock", "knock"], heard.Words);
        Assert.Equal("Idle", animator.StateTag);

        // The trigger is set once while IsStuck blocks the transition. It stays set, so clearing
        // IsStuck is enough to open the chest.
        animator.SetBool("IsStuck", true);
        animator.SetTrigger("Open");
        Run(0.05f);
        Assert.Equal("Closed", animator.StateName);
        animator.SetBool("IsStuck", false);
        Run(0.25f);
        Assert.Equal("Opened", animator.StateName);
        Assert.True(heard.level > 1 && heard.Applied > 0);

        // At speed 0 the state stands still. Afterwards, another 0.25 seconds carry it past the
        // call at 0.3 and its end at 0.4.
        animator.SetFloat("Pace", 0);
        float angle = lid.Transform.LocalAngle;
        Run(0.5f);
        Assert.Equal(angle, lid.Transform.LocalAngle);
        animator.SetFloat("Pace", 1);
        Run(0.25f);
        Assert.Equal(["knock", "knock", ""], heard.Words);
        // Closed doesn't animate whether the lid is active, so the last value from Opened remains.
        Assert.False(lid.ActiveSelf);

        chest.SetActive(false);
        Assert.False(animator.HasParameter("Open"));
        chest.SetActive(true);
        Assert.True(animator.HasParameter("Open", AnimatorParameterKind.Trigger));
        Assert.Equal("Closed", animator.StateName);

        // The animation has been looping for weeks, as in a window that stays open.
        animator.Play("Closed", progress: 2_000_000);
        // Near 2,000,000 neighbouring float values are 0.125 apart, and adding 0.01 each frame
        // would change nothing. The lid only moves if whole rounds are dropped from the progress.
        Run(0.25f);
        Assert.Equal(2.5f, lid.Transform.LocalAngle, 0.1f);
    }

    private static void Run(float seconds)
    {
        // Rounding keeps float errors in the product from costing a frame.
        for (int i = 0; i < MathF.Round(seconds * 100); i++)
            FrameLoop.Run(0.01f);
    }

    [Theory]
    [InlineData("state A\nA -> B at end", "bad:2", "B")]
    [InlineData("state A\n  . angle x", "bad:2", "x")]
    [InlineData("state A\n  . angle", "bad:2", "")]
    [InlineData("state A\nA -> A when Gone", "bad:2", "Gone")]
    public void An_error_in_an_animation_file_names_the_file_and_line(string text, string place, string what)
    {
        File.WriteAllText(Path.Combine(folder, "bad.anim"), text);
        // CheckAll returns faults instead of throwing them. Single also proves that chest.anim in
        // the same folder has none.
        TemplateException fault = Assert.Single(AnimatorController.CheckAll(folder));
        Assert.StartsWith(place, fault.Message);
        Assert.Contains(what, fault.Message);
    }
}

public class AnimatorListener : Component
{
    public readonly List<string> Words = [];
    public float level;

    public int Applied { get; private set; }

    /// <summary>
    /// The animation picks the overload: "Hear knock" passes a word, "Hear" alone calls the one
    /// below.
    /// </summary>
    public void Hear(string word) => Words.Add(word);

    public void Hear() => Words.Add("");

    protected override void ValuesAnimated() => Applied++;
}
