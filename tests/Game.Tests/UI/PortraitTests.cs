/*
 * Checks that objects rendered into UI pictures don't disturb each other when one is removed.
 * Render puts an object on a stage from a pool and returns a number, by which the object is later
 * found, shown elsewhere or unloaded. The constructor prepares the template of these stages, each
 * with a camera and a place for the object.
 */
using Lantern;
using Tolvane;
using Tolvane.UI;

namespace Merrowdale.Tests.UI;

public sealed class PortraitTests : IDisposable
{
    private readonly RenderToUISubView stages = new GameObject("Stages").AddComponent<RenderToUISubView>();

    public PortraitTests()
    {
        ComponentTypes.Add(typeof(RenderToUISource).Assembly);
        stages.renderSrcPool = stages.GameObject.AddComponent<GameObjectPool>();
        stages.renderSrcPool.prefab = new TolAssetPrefab(Templates.Parse("""
            Stage
              + RenderToUISource renderCam=@ toRenderAnchor=@
              + Camera
              + Anchor containerTransform=@
            """));
    }

    public void Dispose() => Scenes.Clear();

    [Fact]
    public void A_portrait_stays_when_the_object_shown_there_before_is_removed()
    {
        RenderToUITargetAnchor place = GameObject.Instantiate(Templates.Parse("""
            Place rect
              + RenderToUITargetAnchor anchor=@
              + UIAnchor
            """)).GetComponent<RenderToUITargetAnchor>()!;
        place.anchor!.SetPrefab(new TolAssetPrefab(Templates.Parse("""
            Round rect
              + RenderToUITarget rawImage=@
              + RawImage
            """)));
        // The bear is shown in the place at once. The pet gets only the place's settings, so it
        // has a picture that is shown nowhere until RenderExisting.
        uint bear = stages.Render(place, static () => new GameObject("Bear")),
            pet = stages.Render(place.settings, static () => new GameObject("Pet"));
        Assert.True(stages.RenderExisting(place, pet));
        // The bear was here first, but the place now belongs to the pet, so this must not empty
        // it.
        stages.Unload(bear);
        Assert.Equal("Round", place.Target?.Name);
        Assert.Same(stages.GetRenderSource(pet)?.GetRenderTextureInUse(), place.Target!.GetRenderTexture());
        // Two missing textures would also count as the same, so this check gives the previous one
        // its meaning.
        Assert.NotNull(place.Target.GetRenderTexture());
    }

    [Fact]
    public void A_removed_object_is_not_in_the_next_picture_even_if_that_is_drawn_in_the_same_frame()
    {
        uint bear = stages.Render(default(RenderToUISettings), static () => new GameObject("Bear"));
        RenderToUISource stage = stages.GetRenderSource(bear)!;
        // Fetched before Unload, because afterwards the stage holds the pet.
        GameObject removed = stage.GetRenderedObj()!;
        stages.Unload(bear);
        uint pet = stages.Render(default(RenderToUISettings), static () => new GameObject("Pet"));
        Assert.Same(stage, stages.GetRenderSource(pet));
        // No frame has passed, so the bear may still exist. Being inactive keeps it out of the
        // picture.
        Assert.False(removed.IsActive);
    }
}
