using System.Numerics;
using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>A character's figure, which is animated while its unit moves.</summary>
public class UnitSprite : GardenObjectSprite
{
    /// <summary>Seconds without movement after which the figure stops walking.</summary>
    private const float StandAfterSec = 0.08f;

    /// <summary>Minimum seconds between two calls of <see cref="onStep"/>, however fast the character moves.</summary>
    private const double StepSec = 0.4;

    public RigRenderer? anim;

    /// <summary>Called with each step. The second argument is whether the character is on a ladder.</summary>
    public Action<UnitSprite, bool>? onStep;

    private double lastMoveAt = double.MinValue, lastStepAt = double.MinValue;
    private Vector2 moved;
    private bool isMoving;

    /// <summary>The animation clips for standing and moving.</summary>
    public (string Standing, string Moving) Clips
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            anim?.Play(isMoving ? value.Moving : value.Standing);
        }
    } = ("idle", "walk");

    /// <summary>Plays a clip for the arms in addition to the current one; an empty name ends it.</summary>
    public void SetOverlay(string clip) => anim?.PlayOverlay(clip);

    public void OnMove(float fromX, float fromY, float toX, float toY)
    {
        var way = new Vector2(toX - fromX, toY - fromY);
        if (way.Length() < 1e-4f)
            return;
        lastMoveAt = Clock.Time;
        moved += way;
        isMoving = true;
        if (Clock.Time - lastStepAt >= StepSec)
        {
            lastStepAt = Clock.Time;
            onStep?.Invoke(this, MathF.Abs(way.Y) > MathF.Abs(way.X));
        }
    }

    /// <summary>Called when the character starts to move to another floor, and when it has arrived.</summary>
    public virtual void OnEnterConnector() { }

    public virtual void OnExitConnector() { }

    public override void OnOrientationChanged(bool isFaceRight)
    {
        base.OnOrientationChanged(isFaceRight);
        anim?.FlipX = isFaceRight != this.isFaceRight;
    }

    protected override void EachFrame()
    {
        if (!isMoving)
            return;
        if (moved != default)
        {
            anim?.PlayMoving(Clips.Moving, moved / Clock.Delta);
            moved = default;
        }
        if (Clock.Time - lastMoveAt < StandAfterSec)
            return;
        isMoving = false;
        anim?.Play(Clips.Standing);
        anim?.Speed = 1;
    }
}
