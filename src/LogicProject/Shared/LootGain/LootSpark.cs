/*
 * Takes a CanvasGroup from the pool and lets it grow while it fades out. The end of the fade gives
 * it back to the pool; if the pool is null or yields nothing, no flash appears.
 */
using System.Numerics;
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Flash effect at the positions where a flying reward starts and lands.</summary>
internal static class LootSpark
{
    private const float Sec = 0.35f;

    internal static void Flash(UIObjectPool? pool, Vector3 place)
    {
        if (pool?.Get<CanvasGroup>() is not { } spark)
            return;
        spark.Transform.Position = place;
        // Scale and alpha are set anew, because an earlier flash leaves a reused object at full
        // size and invisible.
        spark.Transform.LocalScale = new Vector3(0.3f);
        spark.Alpha = 1;
        Tween.Scale(spark.Transform, 1, Sec, Ease.OutQuad);
        Tween.Fade(spark, 0, Sec, Ease.InQuad, () => pool.Release(spark.GameObject));
    }
}
