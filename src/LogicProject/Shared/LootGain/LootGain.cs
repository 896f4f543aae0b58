using System.Numerics;
using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>Sends what was won on its way to the counters.</summary>
internal static class LootGain
{
    /// <summary>From the place on the screen where it was shown or pressed.</summary>
    internal static void FlyFrom(Component place, BaseGame game, BaseGameView? gameView, params IEnumerable<LootChest> chests) =>
        FlyFrom(place, place.Transform.Position, game, gameView, chests);

    /// <summary>From a spot in a panel where nothing lies any more.</summary>
    internal static void FlyFrom(Component panel, Vector3 spot, BaseGame game, BaseGameView? gameView, params IEnumerable<LootChest> chests)
    {
        if (LootGainSubView.instance is not { } gain || panel.GameObject.GetComponentInParent<Canvas>()?.DrawingCamera is not { } camera)
            return;
        Vector2 from = camera.WorldToScreen(spot);
        foreach (LootChest chest in chests)
            gain.FlyUpLoot(game, gameView, chest, from);
    }

    /// <summary>From something that stands in the world, as long as it is seen and no panel lies over it.</summary>
    internal static void FlyFromWorld(Vector3 place, BaseGame game, BaseGameView gameView, LootChest chest)
    {
        if (LootGainSubView.instance is { } gain && gameView.IsViewDisplayed && Panel.IsScreenFree && Camera.Main is { } camera
            && camera.WorldRect.Contains(new Vector2(place.X, place.Y)))
            gain.FlyUpLoot(game, gameView, chest, gameView.GetPositionInScreenSpace(place), isAttachToGameView: true);
    }
}
