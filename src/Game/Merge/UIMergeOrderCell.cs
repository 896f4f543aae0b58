using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Who waits, for what, and what it is worth to him.</summary>
public class UIMergeOrderCell : Component, IUnloadable
{
    public UIButton? button;
    public Transform? locUnit;
    public CanvasGroup? canvasGroup;
    public UIObjectPool? itemPool, rewardPool, dishPool, thanksPool;

    public Action<uint>? onClick;

    public uint OrderId { get; private set; }

    public Anchor? UnitSpriteAnchor { get; set; }

    public UnitSprite? UnitSprite { get; set; }

    public int ItemStatusFlag { get; set; }

    /// <summary>From the left, at the counter.</summary>
    public int Place { get; set; }

    /// <summary>To another place, or out.</summary>
    public Tween Way { get; set; }

    public void Initialize(HouseGame game, HouseGameView gameView, uint orderId, Transform? unitParent)
    {
        OrderId = orderId;
        this.Hook().Call(game, gameView, this, orderId, unitParent);
    }

    public void Unload() => this.Hook().Call(this);

    /// <summary>After all have moved, so that the sprite stays with its cell while the list scrolls.</summary>
    protected override void LateFrame() => UnitSpriteAnchor?.GetComponent<FollowObject>()?.UpdateTransformToTarget();
}
