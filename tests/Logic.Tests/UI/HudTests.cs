/*
 * Builds small HUD bars from inline templates and checks how HeadsUpDisplaySubView treats what is
 * inside them. One test counts the initializations of buttons at several depths, the other
 * interrupts a slide animation. Both pass a new GardenGame and a ShownGame view to Initialize,
 * because the bar hands its game on to its buttons.
 */
using Lantern;
using Tolvane;
using Tolvane.Merrowdale.Model;
using Tolvane.Merrowdale.View;

namespace Merrowdale.Tests.UI;

public sealed class HudTests : IDisposable
{
    public HudTests()
    {
        // Templates name components by their type, so both assemblies have to be registered before
        // the first Parse. The second one contains CountingHudButton.
        ComponentTypes.Add(typeof(HeadsUpDisplayButton).Assembly);
        ComponentTypes.Add(typeof(HudTests).Assembly);
    }

    public void Dispose() => Scenes.Clear();

    /// <summary>
    /// A button that was not initialized with its game doesn't work, for example the one that leads from the houses back to the garden.
    /// </summary>
    [Fact]
    public void HUD_buttons_are_initialized_wherever_they_are_in_the_bar()
    {
        HeadsUpDisplaySubView hud = GameObject.Instantiate(Templates.Parse("""
            Hud rect
              + HeadsUpDisplaySubView
              Bar
                + CountingHudButton
                Row
                  Garden
                    + CountingHudButton
                Slot
                  + HudSlot
                  Guest
                    + CountingHudButton
            """)).GetComponent<HeadsUpDisplaySubView>()!;
        hud.Initialize(new GardenGame(), new GameObject("View").AddComponent<ShownGame>());

        var buttons = new List<CountingHudButton>();
        hud.GameObject.GetComponentsInChildren(buttons);
        // Exactly one call for each button: 0 would mean that the search missed a nested button, 2
        // that it met one twice.
        Assert.Equal([1, 1, 1], buttons.Select(static b => b.Met));
        hud.Unload();
    }

    [Fact]
    public void HUD_buttons_that_are_hidden_instantly_stop_their_slide_animation()
    {
        HeadsUpDisplaySubView hud = GameObject.Instantiate(Templates.Parse("""
            Hud rect
              + HeadsUpDisplaySubView sides=({group=@Bar away=(0,-400)})
              Bar rect
            """)).GetComponent<HeadsUpDisplaySubView>()!;
        hud.Initialize(new GardenGame(), new GameObject("View").AddComponent<ShownGame>());
        hud.OnHeadsUpDisplayChanged("panel", isDisplay: false, isInstant: true, isIncludeResources: true);
        hud.OnHeadsUpDisplayChanged("panel", isDisplay: true, isInstant: false, isIncludeResources: true);
        FrameLoop.Run(0.1f);
        // Hides the bar 0.1 seconds into its slide, under another request. The frame after it
        // gives a slide that is still running the chance to move the bar away from -400.
        hud.OnHeadsUpDisplayChanged("mode", isDisplay: false, isInstant: true, isIncludeResources: true);
        FrameLoop.Run(0.1f);
        Assert.Equal(-400, hud.sides[0].group.AnchoredPosition.Y);
    }
}

public sealed class CountingHudButton : HeadsUpDisplayButton
{
    internal int Met { get; private set; }

    public override void OnInitialize() => Met++;
}
