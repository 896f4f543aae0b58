/*
 * Borrows an effect object from the view's pool, places it, sets its timed return and then starts
 * its particles.
 */
using System.Numerics;
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Plays particle effects in the garden.</summary>
internal static class GardenEffects
{
    internal static readonly TolAssetPrefab LevelUp = new("effects/level_up"), Coins = new("effects/coins"), Hearts = new("effects/hearts"),
        Leaves = new("effects/leaves"), Leaf = new("effects/leaf"), Dust = new("effects/dust"), Sparkle = new("effects/sparkle");

    /// <summary>
    /// The pool takes the object back after this time, so a longer effect would be cut off.
    /// </summary>
    private const float LongestSec = 2.5f;

    internal static void Play(BaseGameView? gameView, TolAssetPrefab effect, Vector3 place)
    {
        // Without a view, pool or pooled object, no effect appears.
        if (gameView?.GetSubView<ObjectPoolSubView>()?.GetFromPool<GameObjectPoolChild>(effect) is not { } shown)
            return;
        shown.Transform.Position = place;
        (shown.autoReleaseTime, shown.autoRelease) = (LongestSec, true);
        ParticleSystem.PlayAll(shown.GameObject);
    }
}
