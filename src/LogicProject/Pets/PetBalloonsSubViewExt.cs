/*
 * Takes balloons from the sub view's pool and starts them with the main camera, which OnInitialize
 * stores beforehand.
 */
using System.Numerics;
using Lantern;

namespace Tolvane.Merrowdale.View;

public static class PetBalloonsSubViewExt
{
    public static void OnInitialize(BaseGame game, BaseGameView gameView, PetBalloonsSubView sky) => sky.cam = Camera.Main;

    public static void SpawnBalloon(this PetBalloonsSubView sky, Vector3 position, PetBalloonView.Sizes size)
    {
        BaseGame game = sky.Game!;
        BaseGameView gameView = sky.GameView!;
        if (sky.ballonsPool?.Get<PetBalloonView>() is not { } balloon)
            return;
        // Comes before Initialize, which reads the start of the flight from it.
        balloon.Transform.Position = position;
        balloon.Initialize(game, gameView, sky.cam, size);
    }
}
