using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Shows a guest with an order and the reward for it.</summary>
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

    /// <summary>Index of the guest's position at the counter; 0 is the leftmost.</summary>
    public int Place { get; set; }

    /// <summary>The guest's current animation: moving to another position, taking the dishes, or leaving.</summary>
    public Tween Way { get; set; }

    public void Initialize(HouseGame game, HouseGameView gameView, uint orderId, Transform? unitParent)
    {
        OrderId = orderId;
        this.Hook().Call(game, gameView, this, orderId, unitParent);
    }

    public void Unload() => this.Hook().Call(this);

    /// <summary>
    /// Moves the guest's sprite to this cell at the end of the frame, so that it doesn't lag behind while the list scrolls. Has no effect
    /// with the shipped logic module, which never sets <see cref="UnitSpriteAnchor"/>.
    /// </summary>
    protected override void LateFrame() => UnitSpriteAnchor?.GetComponent<FollowObject>()?.UpdateTransformToTarget();
}
