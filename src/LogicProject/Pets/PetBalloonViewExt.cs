using System.Numerics;
using Lantern;
using Tolvane.Merrowdale.Pets;

namespace Tolvane.Merrowdale.View;

/// <summary>A balloon that floats to and fro in front of the visible floors until the player taps it.</summary>
public static class PetBalloonViewExt
{
    /// <summary>
    /// Speed: angular speed of the sine wave from side to side, in radians per second. Sway: how far the balloon moves up and down, in
    /// world units. AboveMiddle: its height above the centre of the view, as a share of half the view's height. Haste: rate per second at
    /// which it catches up with the view when the player scrolls.
    /// </summary>
    private const float Speed = 0.35f, Sway = 0.12f, AboveMiddle = 0.3f, Haste = 1.5f;

    /// <summary>How far the balloon flies to each side of the floors' centre.</summary>
    private static float Side => GardenPlaces.FloorWidth / 2 - 0.4f;

    public static void Initialize(BaseGame game, BaseGameView gameView, PetBalloonView balloon, Camera? camera, PetBalloonView.Sizes size)
    {
        balloon.VisibleSprite = size switch
        {
            PetBalloonView.Sizes.Single => balloon.SingleBalloon,
            PetBalloonView.Sizes.SuperPlusCrate => balloon.SuperCrateBalloon,
            _ => balloon.SmallCrateBalloon,
        };
        foreach (SpriteRenderer? picture in (ReadOnlySpan<SpriteRenderer?>)[
            balloon.SingleBalloon, balloon.SmallCrateBalloon, balloon.SuperCrateBalloon
        ])
            picture!.GameObject.SetActive(picture == balloon.VisibleSprite);
        balloon.SingleBalloonSelector!.selectedIndex = GlobalRandom.Range(0, balloon.SingleBalloonSelector.sprites.Length);
        balloon.SmallCrateSelector!.selectedIndex = size - PetBalloonView.Sizes.SinglePlusCrate;
        balloon.WindMapShift = new Vector3(0, GlobalRandom.Range(0f, MathF.Tau), 0);
        // Begin the movement at the balloon's current position.
        Vector3 from = balloon.Transform.Position;
        float height = from.Y, phase = MathF.Asin(Math.Clamp(from.X / Side, -1, 1));
        double begin = Clock.Time;
        balloon.UpdatePositionFunc = (sec, flying) =>
        {
            height += (HeightIn(flying.Camera) - height) * Math.Min(1, sec * Haste);
            float time = (float)(Clock.Time - begin);
            return new Vector3(MathF.Sin(time * Speed + phase) * Side, height + MathF.Sin(time * 1.7f + flying.WindMapShift.Y) * Sway, 0);
        };
    }

    /// <summary>The position at which new balloons appear: at the left end of their path.</summary>
    internal static Vector3 FromTheLeft(Camera? camera) => new(-Side, HeightIn(camera), 0);

    private static float HeightIn(Camera? camera) => camera is { WorldRect: var seen } ? seen.Center.Y + seen.Height / 2 * AboveMiddle : 0;

    public static void OnClicked(BaseGame game, BaseGameView gameView, PetBalloonView balloon)
    {
        Vector3 from = balloon.Transform.Position;
        GardenEffects.Play(gameView, GardenEffects.LevelUp, from);
        balloon.Unload();
        PetCrates.Drop((GardenGame)game, new Vector2(from.X, from.Y));
    }
}
