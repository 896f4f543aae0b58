using Lantern;

namespace Tolvane.Merrowdale.View;

public static class PetBalloonsSubViewExt
{
    public static void OnInitialize(BaseGame game, BaseGameView gameView, PetBalloonsSubView sky) => sky.cam = Camera.Main;

    public static void SpawnBalloon(this PetBalloonsSubView sky, PetBalloonView.Sizes size)
    {
        BaseGame game = sky.Game!;
        BaseGameView gameView = sky.GameView!;
        if (sky.ballonsPool?.Get<PetBalloonView>() is not { } balloon)
            return;
        balloon.Initialize(game, gameView, sky.cam, size);
    }
}
