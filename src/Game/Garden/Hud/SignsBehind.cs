using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>
/// Name and price of the floor whose beam lies behind the lower buttons: half a sign says nothing, so it goes until the beam is free again.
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
