/*
 * Tests how pictures are sized, animated, tinted and given materials. The objects are built in
 * code or from a text template, and time passes only where a test runs frames, so each expected
 * picture or colour belongs to a known moment. Several tests also check the way back: what an
 * image shows once its animation, toggle or button state no longer applies. Dispose clears the
 * scene after each case.
 */
using System.Numerics;
using Lantern;
using Tolvane;
using Tolvane.UI;

namespace Merrowdale.Tests.UI;

/// <summary>Sizes, animations, colours and materials of sprites.</summary>
public sealed class EffectTests : IDisposable
{
    public EffectTests() => ComponentTypes.Add(typeof(UIToggle).Assembly);

    public void Dispose() => Scenes.Clear();

    /// <summary>
    /// A bound of -1 sets no limit. The picture is 200 x 50, or 4:1; in bounds of 100 x 20 the
    /// width would allow a height of 25, which is too much, so the height decides and the width is
    /// 20 * 4 = 80.
    /// </summary>
    [Theory]
    [InlineData(100, -1, 100, 25)]
    [InlineData(-1, 20, 80, 20)]
    [InlineData(100, 20, 80, 20)]
    [InlineData(-1, -1, 200, 50)]
    public void An_image_that_is_fitted_into_bounds_keeps_its_aspect_ratio(float mostWidth, float mostHeight, float width, float height) =>
        Assert.Equal(new Vector2(width, height), SpritePivot.FitInto(new Vector2(mostWidth, mostHeight), new Vector2(200, 50)));

    [Theory]
    [InlineData(false, "0 1 2 3 4 5 6 7 8 9", false)]
    [InlineData(true, "0 1 2 3 4 5 6 7 8 9 0 1", true)]
    public void A_sprite_animation_stops_at_its_last_frame_or_loops(bool loop, string shown, bool isPlaying)
    {
        var thing = new GameObject("Film", isRect: true);
        Image image = thing.AddComponent<Image>();
        UISpriteSheetAnim film = thing.AddComponent<UISpriteSheetAnim>();
        (film.render, film.loop, film.randomStartFrame, film.fps) = (thing.AddComponent<TolAssetSpriteRenderer>(), loop, false, 50);
        var page = new Texture("page", 1, 1, new byte[4], hasMipmaps: false);
        film.sprites = [.. Enumerable.Range(0, 10).Select(i => new TolAssetSprite(new Sprite($"{i}", page)))];
        var seen = new List<string>();
        film.onSpriteChanged.AddListener(_ => seen.Add(image.Sprite!.Name));
        film.Play();
        // Each picture is shown for 0.02 s. Start with half of that, so that rounding errors can't make the animation skip a picture.
        FrameLoop.Run(0.01f);
        // In all 0.01 + 11 * 0.02 = 0.23 s pass, which is 11.5 pictures of 0.02 s. The loop is
        // therefore at its twelfth picture, the second one named 1, while the other film has
        // stopped at 9.
        for (int i = 0; i < 11; i++)
            FrameLoop.Run(0.02f);
        Assert.Equal(shown, string.Join(' ', seen));
        Assert.Equal(isPlaying, film.isPlaying);
        // Switching the object off and on starts the film again, even one that had reached its
        // end. The list now has a single picture, so a position kept from before would be out of
        // range.
        thing.SetActive(false);
        thing.SetActive(true);
        film.sprites = [film.sprites[5]];
        FrameLoop.Run(0.01f);
        Assert.Equal("5", image.Sprite!.Name);
        thing.SetActive(false);
        Assert.Null(image.Sprite);
    }

    [Fact]
    public void A_toggle_tints_a_picture_and_its_own_colour_comes_back()
    {
        GameObject panel = GameObject.Instantiate(Templates.Parse("""
            Panel rect
              + ToggleSetColor toggle=@Switch targetGraphic=@Lamp blendMode=Multiply offColor=#80808080
              Switch
                + UIToggle
              Lamp
                + Fill color=#FF8000FF
            """));
        Fill lamp = panel.Find("Lamp")!.GetComponent<Fill>()!;
        FrameLoop.Run(0.02f);
        // Multiply works on each channel: FF * 80 / FF = 80, 80 * 80 / FF = 40 after rounding, and
        // 00 stays 00.
        Assert.Equal("#80400080", lamp.Color.ToString());
        panel.Find("Switch")!.GetComponent<UIToggle>()!.Toggle();
        Assert.Equal("#FF8000FF", lamp.Color.ToString());
        // The toggle is off again when the panel is deactivated, so the lamp is tinted at that
        // moment and has to get its own colour back.
        panel.Find("Switch")!.GetComponent<UIToggle>()!.Toggle();
        panel.SetActive(false);
        Assert.Equal("#FF8000FF", lamp.Color.ToString());
    }

    [Fact]
    public void An_image_uses_the_assigned_material_and_not_another_one_of_the_same_name()
    {
        var cloth = new Material("Cloth");
        // Both assets wrap the same Material, so names can't tell their results apart. Assert.Same
        // compares the references instead.
        TolAssetMaterial plain = new() { asset = cloth }, dyed = new() { asset = cloth };
        var thing = new GameObject("Picture", isRect: true);
        Fill picture = thing.AddComponent<Fill>();
        TolAssetRenderer wearer = thing.AddComponent<TolAssetRenderer>();
        wearer.SetAndUpdateMaterial(plain);
        Assert.Same(plain.GetAsset(), picture.Material);
        wearer.SetAndUpdateMaterial(dyed);
        Assert.Same(dyed.GetAsset(), picture.Material);
    }

    [Fact]
    public void An_image_removed_from_a_button_transition_does_not_change_the_others_materials()
    {
        Fill[] pictures = [.. "ABC".Select(static name => new GameObject($"{name}", isRect: true).AddComponent<Fill>())];
        foreach (Fill picture in pictures)
            picture.Material = new Material(picture.Name);
        UIButton button = new GameObject("Button", isRect: true).AddComponent<UIButton>();
        SelectableTransition look = button.GameObject.AddComponent<SelectableTransition>();
        look.transitionMaterial = new SelectableTransition.TransitionMaterial { disabled = new Material("Off") };
        Array.ForEach(pictures, look.transitionMaterial.AddTargetGraphic);
        look.transition = SelectableTransition.Transition.MaterialSwap;
        button.buttonState = ButtonState.Disabled;
        look.PlayStateTransition(instant: true);
        Assert.All(pictures, static picture => Assert.Equal("Off", picture.Material!.Name));
        // The first picture is removed while all three wear the material Off. The others move up
        // one place in the list, so materials remembered by position would now go to the wrong
        // pictures. The removed one keeps Off, as the transition no longer touches it.
        look.transitionMaterial.RemoveTargetGraphic(pictures[0]);
        button.buttonState = ButtonState.Normal;
        look.PlayStateTransition(instant: true);
        Assert.Equal(["Off", "B", "C"], pictures.Select(static picture => picture.Material!.Name));
    }
}
