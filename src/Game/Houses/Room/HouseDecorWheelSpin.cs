/*
 * Turns a child disc with a tween, once on each activation and again on each ping while active.
 * Spin finds the disc when needed and replaces a running tween, and deactivation stops it.
 */
using System.Numerics;
using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>Spins the disc of a piece of decor, such as a pinwheel, by a random number of turns.</summary>
public class HouseDecorWheelSpin : Component
{
    [Calls("SpinOnPing")] public SelectableObject? selectableObj;
    public string discChildName = "Disc";
    public Vector2 durationRange = new(3, 3);
    public Vector2Int turnsRange = new(2, 4);
    public Ease ease = Ease.OutQuart;

    private Transform? disc_;
    private Tween spinTween_;

    public void Spin()
    {
        // Looks the disc up on first use, and again if the remembered one is gone.
        if (!disc_.IsAlive())
            disc_ = GameObject.Find(discChildName)?.Transform;
        if (disc_ == null)
        {
            Log.Error($"HouseDecorWheelSpin: child '{discChildName}' not found under {GameObject.Name}", this);
            return;
        }
        // Two tweens would both set the angle. The new one starts from wherever the old one left
        // the disc.
        spinTween_.Stop();
        // With turnsRange (2, 4), the + 1 is there to include 4: up to 360 degrees plus 2 to 4
        // full turns, between 720 and 1800.
        float from = disc_.LocalAngle, turn = GlobalRandom.Range(0f, 360f) + 360 * GlobalRandom.Range(turnsRange.X, turnsRange.Y + 1);
        spinTween_ = Tween.Run(this, GlobalRandom.Range(durationRange.X, durationRange.Y), ease,
            part => disc_.LocalAngle = from - turn * part);
    }

    public void SpinOnPing()
    {
        if (IsActiveAndEnabled)
            Spin();
    }

    protected override void Activated() => Spin();

    protected override void Deactivated() => spinTween_.Stop();
}
