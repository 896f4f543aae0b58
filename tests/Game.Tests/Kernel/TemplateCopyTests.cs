/*
 * Runs TolAssetPrefabInstantiator with a template from a temporary folder, and checks
 * CommonUtil.MatchRotation. The constructor writes pot.tpl, points the global Assets.Folder to it
 * and makes Templates forget what it has loaded; Dispose undoes this and clears the scenes. The
 * tests get their object from Place and let time pass with FrameLoop.Run.
 */
using System.Numerics;
using Lantern;
using Tolvane;

namespace Merrowdale.Tests.Kernel;

public sealed class TemplateCopyTests : IDisposable
{
    /// <summary>
    /// `before` is set by a field initializer, which runs ahead of the constructor body that
    /// changes Assets.Folder.
    /// </summary>
    private readonly string folder = Directory.CreateTempSubdirectory().FullName, before = Assets.Folder;

    public TemplateCopyTests()
    {
        Directory.CreateDirectory(Path.Combine(folder, "templates"));
        File.WriteAllText(Path.Combine(folder, "templates", "pot.tpl"), "Pot pos=(1, 1, 0)\n");
        Assets.Folder = folder;
        Templates.ForgetAll();
    }

    public void Dispose()
    {
        Assets.Folder = before;
        Templates.ForgetAll();
        Scenes.Clear();
        Directory.Delete(folder, recursive: true);
    }

    /// <summary>
    /// In the third row, 0.25 seconds have passed by the fourth frame of 0.1 seconds, and the 9
    /// frames have no effect beside a delay in seconds.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 1)]
    [InlineData(0, 2, 2)]
    [InlineData(0.25f, 9, 4)]
    public void A_template_is_instantiated_after_its_delay_in_seconds_or_frames(float delay, int frames, int comesInFrame)
    {
        TolAssetPrefabInstantiator place = Place(delay, frames);
        for (int i = 1; i < comesInFrame; i++)
            FrameLoop.Run(0.1f);
        Assert.Equal(0, place.Transform.ChildCount);
        FrameLoop.Run(0.1f);
        Assert.Equal(place.Transform.Position, place.Transform.GetChild(0).Position);
        // One more frame must not add a second copy, and the instantiator itself is gone by then.
        FrameLoop.Run(0.1f);
        Assert.Equal((1, false), (place.Transform.ChildCount, place.IsAlive()));
    }

    [Fact]
    public void A_copy_without_a_parent_can_keep_its_templates_position_and_end_with_its_creator()
    {
        TolAssetPrefabInstantiator place = Place(0, 0);
        (place.isRoot, place.isMaintainOffset, place.destroyWithThis) = (true, true, true);
        place.Instantiate();
        Transform copy = place.GetInstantiated<Transform>()!;
        // This is the template's own position, not that of the creator at (4, 2, 0).
        Assert.Equal((null, new Vector3(1, 1, 0)), (copy.Parent, copy.Position));
        GameObject.Destroy(place.GameObject);
        for (int i = 0; i < 3; i++)
            FrameLoop.Run(0.1f);
        Assert.False(copy.IsAlive());
    }

    [Fact]
    public void MatchRotation_turns_an_object_to_any_direction_including_the_opposite_one()
    {
        Transform hand = new GameObject("Hand").Transform;
        // For -UnitX the cross product with the start direction is zero and gives no axis to turn
        // around. (3, 4, 0) has length 5, so the aim needn't be normalized.
        foreach (Vector3 aim in new[] { Vector3.UnitY, -Vector3.UnitY, -Vector3.UnitX, new Vector3(3, 4, 0) })
        {
            CommonUtil.MatchRotation(hand, Vector3.UnitX, aim);
            Assert.Equal(1, Vector3.Dot(Vector3.Transform(Vector3.UnitX, hand.Rotation), Vector3.Normalize(aim)), 0.0001f);
        }
    }

    private static TolAssetPrefabInstantiator Place(float delay, int frames)
    {
        TolAssetPrefabInstantiator place = new GameObject("Place").AddComponent<TolAssetPrefabInstantiator>();
        place.Transform.Position = new Vector3(4, 2, 0);
        (place.prefab, place.delay, place.delayFrames) = (new TolAssetPrefab("pot"), delay, frames);
        return place;
    }
}
