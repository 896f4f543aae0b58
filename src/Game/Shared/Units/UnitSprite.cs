using System.Numerics;
using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>A character's figure: it walks while its unit moves.</summary>
public class UnitSprite : GardenObjectSprite
{
    /// <summary>Without a step for this long, it stands.</summary>
    private const float StandAfterSec = 0.08f;

    public RigRenderer? anim;

    public readonly Signal<PointerEvent> EventBeginDrag = new(), EventDrag = new(), EventEndDrag = new();

    private double lastStepAt = double.MinValue;
    private bool isMoving;

    /// <summary>What it does when it stands, and when it walks.</summary>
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

    /// <summary>What the arms do meanwhile; empty: nothing else.</summary>
    public void SetOverlay(string clip) => anim?.PlayOverlay(clip);

    public void OnMove(float fromX, float fromY, float toX, float toY)
    {
        if (Vector2.DistanceSquared(new Vector2(fromX, fromY), new Vector2(toX, toY)) < 1e-8f)
            return;
        lastStepAt = Clock.Time;
        if (isMoving)
            return;
        isMoving = true;
        anim?.Play(Clips.Moving);
    }

    public override void OnOrientationChanged(bool isFaceRight)
    {
        base.OnOrientationChanged(isFaceRight);
        anim?.FlipX = isFaceRight != this.isFaceRight;
    }

    protected override void EachFrame()
    {
        if (!isMoving || Clock.Time - lastStepAt < StandAfterSec)
            return;
        isMoving = false;
        anim?.Play(Clips.Standing);
    }

    protected override void Activated()
    {
        base.Activated();
        selectableObj?.onBeginDrag.AddListener(EventBeginDrag.Invoke);
        selectableObj?.onDrag.AddListener(EventDrag.Invoke);
        selectableObj?.onEndDrag.AddListener(EventEndDrag.Invoke);
    }

    protected override void Deactivated()
    {
        base.Deactivated();
        selectableObj?.onBeginDrag.RemoveListener(EventBeginDrag.Invoke);
        selectableObj?.onDrag.RemoveListener(EventDrag.Invoke);
        selectableObj?.onEndDrag.RemoveListener(EventEndDrag.Invoke);
    }
}
