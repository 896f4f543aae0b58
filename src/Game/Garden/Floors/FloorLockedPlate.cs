using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>The plate on a floor that is not open yet: what grows there and what opening it costs.</summary>
public class FloorLockedPlate : Component, ICostly
{
    public Label? nameText, costText;
    public UIButton? button;

    private CropFloorSubView? floor;

    public void Initialize(GardenGame game, CropFloorSubView view, string name)
    {
        floor = view;
        nameText!.Text = name;
        costText!.Text = game.GetFloorUnlockCost(view.FloorId!).ToString();
        Refresh(game);
    }

    public void Refresh(GardenGame game)
    {
        button!.IsGray = game.GetResourceCount(SpecType.Gold) < game.GetFloorUnlockCost(floor!.FloorId!);
    }

    /// <summary>
    /// Scrolls to a locked floor. Only the lowest locked floor has a view; for floors above it, scrolls to that one instead.
    /// </summary>
    public static void Show(GardenGameView gameView, string floorId)
    {
        GardenView garden = gameView.GetSubView<GardenSubView>()!.GardenView!;
        FloorView floor = garden.GetFloorView(floorId) ?? garden.CropFloorViews[^1];
        gameView.GetSubView<CameraSubView>()?.GetComponentInChildren<GardenCameraControl>()?.MakeVisible(floor.GetBounds());
        if (floor.GetComponentInChildren<FloorLockedPlate>() is { } plate)
            Tween.Punch(plate.button!.Transform, 0.15f, 0.6f);
    }

    public void OnButtonClick() => floor?.OnFloorClick();
}
