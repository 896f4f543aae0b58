/*
 * Checks how UIObjectPool hands out, takes back and forgets its copies, and when a UIAnchor
 * destroys its child. Each test gets a fresh pool that is a child of a panel, so destroying the
 * panel takes the pool and its copies along. Destruction takes effect with a frame, so tests run
 * one before they look.
 */
using Lantern;
using Tolvane;
using Tolvane.UI;

namespace Merrowdale.Tests.UI;

/// <summary>Object pools, including pools whose objects are destroyed by other code.</summary>
public sealed class PoolTests : IDisposable
{
    private readonly GameObject panel = new("Panel", isRect: true);
    private readonly UIObjectPool pool;

    public PoolTests()
    {
        pool = new GameObject("Pool", isRect: true).AddComponent<UIObjectPool>();
        pool.Transform.SetParent(panel.Transform);
        pool.prefab = new TolAssetPrefab(Templates.Parse("Copy rect"));
    }

    public void Dispose() => Scenes.Clear();

    /// <summary>
    /// Copies are destroyed with their panel or one by one, also when they were never visible. The pool must forget them.
    /// </summary>
    [Theory]
    [InlineData(true, false)]
    [InlineData(false, false)]
    [InlineData(false, true)]
    public void An_object_pool_forgets_copies_that_were_destroyed_while_in_use(bool isPanelDestroyed, bool isPanelHidden)
    {
        panel.SetActive(!isPanelHidden);
        // The spread makes an array of its own, so copies[1] stays the same object whatever the
        // pool does with its lists.
        GameObject[] copies = [.. pool.GetAndReleaseRemaining(3)];
        GameObject.Destroy(isPanelDestroyed ? panel : copies[1]);
        FrameLoop.Run(0.01f);
        // One of three copies is gone, so the two wanted now must be the living ones.
        if (!isPanelDestroyed)
            Assert.Equal(2, pool.GetAndReleaseRemaining(2).Count(static copy => copy.IsAlive()));
        pool.ReleaseAll();
        // Nothing is in use after ReleaseAll. Three copies less the destroyed one leave 2
        // available, or 0 if the panel took them all.
        Assert.Equal((0, isPanelDestroyed ? 0 : 2), (pool.inUseCount, pool.availableCount));
    }

    [Fact]
    public void Objects_from_a_pool_are_active_and_in_order_when_they_are_used_again()
    {
        GameObject first = pool.Get()!, second = pool.Get()!;
        pool.Get();
        // Switched off behind the pool's back; the pool must switch it on again when it hands it
        // out.
        first.SetActive(false);
        Assert.Equal([second, first], pool.GetAndReleaseRemaining(2));
        Assert.True(first.IsActive);
        // The third copy is released and inactive, so the filter drops it. The others must be
        // ordered as children just as in the returned list.
        Assert.Equal([second.Transform, first.Transform], pool.Transform.Children.Where(static copy => copy.GameObject.IsActive));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_released_copy_is_out_of_sight_even_where_it_stays_switched_on(bool fadesOnActivate)
    {
        (pool.deactivateOnRelease, pool.changeCanvasGroupAlphaOnActivate) = (false, fadesOnActivate);
        GameObject copy = pool.Get()!;
        pool.Release(copy);
        // The copy stays active, so zero alpha is what hides it, with either setting. Its template
        // has no CanvasGroup, so the pool has to provide one.
        Assert.Equal(0, copy.GetComponent<CanvasGroup>()!.Alpha);
        Assert.Same(copy, pool.Get());
        Assert.Equal(1, copy.GetComponent<CanvasGroup>()!.Alpha);
    }

    /// <summary>An anchor that has its own template destroys a child when it removes it. Without a template, the child lives on.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void An_anchor_destroys_a_removed_child_only_if_it_has_a_template(bool hasTemplate)
    {
        UIAnchor place = new GameObject("Place", isRect: true).AddComponent<UIAnchor>();
        if (hasTemplate)
            place.SetPrefab(pool.prefab);
        var guest = new GameObject("Guest", isRect: true);
        place.AddChild(guest.Transform);
        place.RemoveChild();
        // Gives a pending destruction the frame it needs; without it the guest would seem alive in
        // both cases.
        FrameLoop.Run(0.01f);
        Assert.Equal(!hasTemplate, guest.IsAlive());
    }
}
