using System.Numerics;
using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>Lets rewards fly to their counters.</summary>
internal static class LootGain
{
    /// <summary>Starts at the component where the reward was shown or pressed.</summary>
    internal static void FlyFrom(Component place, BaseGame game, BaseGameView? gameView, params IEnumerable<LootChest> chests) =>
        FlyFrom(place, place.Transform.Position, game, gameView, chests);

    /// <summary>Starts at a position in a panel, for something that is no longer shown there.</summary>
    internal static void FlyFrom(Component panel, Vector3 spot, BaseGame game, BaseGameView? gameView, params IEnumerable<LootChest> chests)
    {
        if (LootGainSubView.instance is not { } gain || panel.GameObject.GetComponentInParent<Canvas>()?.DrawingCamera is not { } camera)
            return;
        Vector2 from = camera.WorldToScreen(spot);
        foreach (LootChest chest in chests)
            gain.FlyUpLoot(game, gameView, chest, from);
    }

    /// <summary>Starts at a position in the world, if it is visible and no panel covers it.</summary>
    internal static void FlyFromWorld(Vector3 place, BaseGame game, BaseGameView gameView, LootChest chest)
    {
        if (LootGainSubView.instance is { } gain && gameView.IsViewDisplayed && Panel.IsScreenFree && Camera.Main is { } camera
            && camera.WorldRect.Contains(new Vector2(place.X, place.Y)))
            gain.FlyUpLoot(game, gameView, chest, gameView.GetPositionInScreenSpace(place), isAttachToGameView: true);
    }
}
