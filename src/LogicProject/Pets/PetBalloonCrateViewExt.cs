/*
 * Makes a crate bounce when the gardener chooses the floor it belongs to.
 */
using System.Numerics;
using Lantern;

namespace Tolvane.Merrowdale.View;

public static class PetBalloonCrateViewExt
{
    private const float Hop = 0.25f;

    public static void OnModelEventFloorChoosenGardener(GardenGame game, BaseGameView gameView, PetBalloonCrateView crate,
        ModelEventFloorChoosenGardenerData data)
    {
        if (data.floorId != crate.Item!.roomTemplateId)
            return;
        Vector3 place = crate.Transform.LocalPosition;
        // The crate jumps up at once and only the fall is animated: from Y 1 to 1.25, then back to
        // 1.
        crate.Transform.LocalPosition = place with { Y = place.Y + Hop };
        Tween.Move(crate.Transform, place, 0.5f, Ease.OutBounce);
    }
}
