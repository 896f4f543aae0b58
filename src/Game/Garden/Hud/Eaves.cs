using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>
/// Strip of roof behind the resource counters at the top of the screen. It fades out while only sky is behind them. Clicks don't reach what
/// it hides.
/// </summary>
public class Eaves : HeadsUpDisplayButton, IHidesWorld
{
    private const float FadeSec = 0.25f, Height = 0.5f, Overhang = 32;

    /// <summary>How far the camera has to rise in one frame to count as a jump, in units.</summary>
    private const float Jump = 0.25f;

    public CanvasGroup? fade;
    public Image? strip;

    private GardenCameraControl? eye;
    private float lastTop;

    public override void OnPostInitialize(BaseGame game, BaseGameView gameView)
    {
        eye = gameView.GetSubView<CameraSubView>()?.GetComponentInChildren<GardenCameraControl>();
        if (gameView.GetSubView<GardenSubView>()?.GardenView?.eaves is { } own)
            strip!.Sprite = own;
    }

    public override void OnUpdate(BaseGame game, BaseGameView gameView, float deltaTime)
    {
        if (eye == null || gameView.GetSubView<GardenSubView>()?.GardenView is not { roof: { } roof } garden)
            return;
        Widen();
        float top = eye.locScreenTop!.Position.Y, wanted = top - Height < roof.Position.Y + garden.roofHeight ? 1 : 0;
        // After a jump to the roof, as when the player moves in, a slow fade would hide it.
        float step = top - lastTop > Jump ? 1 : deltaTime / FadeSec;
        lastTop = top;
        if (fade!.Alpha != wanted)
            fade.Alpha += Math.Clamp(wanted - fade.Alpha, -step, step);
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
