using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>Strip of roof behind the resource counters at the top of the screen. It fades out while only sky is behind them.</summary>
public class Eaves : HeadsUpDisplayButton
{
    private const float FadeSec = 0.25f, Height = 0.5f, RoofHeight = 0.7f, Overhang = 32;

    public CanvasGroup? fade;

    private GardenCameraControl? eye;

    public override void OnPostInitialize(BaseGame game, BaseGameView gameView) =>
        eye = gameView.GetSubView<CameraSubView>()?.GetComponentInChildren<GardenCameraControl>();

    public override void OnUpdate(BaseGame game, BaseGameView gameView, float deltaTime)
    {
        if (eye == null || gameView.GetSubView<GardenSubView>()?.GardenView?.roof is not { } roof)
            return;
        Widen();
        float wanted = eye.locScreenTop!.Position.Y - Height < roof.Position.Y + RoofHeight ? 1 : 0;
        if (fade!.Alpha != wanted)
            fade.Alpha += Math.Clamp(wanted - fade.Alpha, -deltaTime / FadeSec, deltaTime / FadeSec);
    }

    /// <summary>Keeps the strip as wide as the house at any zoom.</summary>
    private void Widen()
    {
        var band = (RectTransform)Transform;
        float width = Model.GardenPlaces.FloorWidth / band.LossyScale.X + Overhang;
        if (MathF.Abs(width - band.Size.X) > 1)
            band.SetSize(band.Size with { X = width });
    }
}
