using System.Numerics;
using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>Animates rewards that fly to their counters. The rewards themselves are granted elsewhere.</summary>
internal static class LootGain
{
    /// <summary>Lets rewards fly from the component where they were shown or pressed.</summary>
    internal static void FlyFrom(Component place, BaseGame game, BaseGameView? gameView, params IEnumerable<LootChest> chests) =>
        FlyFrom(place, place.Transform.Position, game, gameView, chests);

    /// <summary>Lets rewards fly from a position in a panel, for items that are no longer shown there.</summary>
    internal static void FlyFrom(Component panel, Vector3 spot, BaseGame game, BaseGameView? gameView, params IEnumerable<LootChest> chests)
    {
        if (LootGainSubView.instance is not { } gain || panel.GameObject.GetComponentInParent<Canvas>()?.DrawingCamera is not { } camera)
            return;
        Vector2 from = camera.WorldToScreen(spot);
        foreach (LootChest chest in chests)
            gain.FlyUpLoot(game, gameView, chest, from);
    }

    /// <summary>Lets a reward fly from a position in the world. Does nothing if the player can't see that position.</summary>
    internal static void FlyFromWorld(Vector3 place, BaseGame game, BaseGameView gameView, LootChest chest,
        LootFlyUpReceiver? receiver = null)
    {
        if (LootGainSubView.instance is { } gain && gameView.IsViewDisplayed && Panel.IsScreenFree && Camera.Main is { } camera
            && camera.WorldRect.Contains(new Vector2(place.X, place.Y)))
            gain.FlyUpLoot(game, gameView, chest, gameView.GetPositionInScreenSpace(place), receiver, isAttachToGameView: true);
    }
}
