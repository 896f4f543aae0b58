using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>
/// Fades out the signs with a floor's name and price while the buttons at the bottom of the screen cover them, because half a sign can't be
/// read.
/// </summary>
public class SignsBehind : HeadsUpDisplayButton
{
    private const float FadeSec = 0.15f;

    public override void OnUpdate(BaseGame game, BaseGameView gameView, float deltaTime)
    {
        if (gameView.GetSubView<GardenSubView>()?.GardenView is not { } house)
            return;
        float top = ((RectTransform)Transform).GetWorldRect().Max.Y;
        foreach (FloorView floor in house.CropFloorViews)
            if (floor.subView is CropFloorSubView { signs: { } signs })
            {
                float wanted = signs.Transform.Position.Y < top ? 0 : 1;
                if (signs.Alpha == wanted)
                    continue;
                signs.Alpha += Math.Clamp(wanted - signs.Alpha, -deltaTime / FadeSec, deltaTime / FadeSec);
                signs.BlocksHits = wanted == 1;
            }
    }
}
