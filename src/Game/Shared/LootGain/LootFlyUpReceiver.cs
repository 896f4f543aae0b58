using System.Numerics;
using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>A counter or a button to which the icons of rewards fly.</summary>
public class LootFlyUpReceiver : Component
{
    public SpecTypeEnum? specTypeEnum;

    /// <summary>The receiver's priority. If several take the same kind of resource, icons fly to the one with the highest value.</summary>
    public int priority;

    /// <summary>The point where icons arrive; null for the position of the object itself.</summary>
    public Transform? location;

    /// <summary>Whether icons are sent here while the receiver is inactive. The shipped logic module doesn't use it.</summary>
    public bool receiveOnDisabled;

    public readonly Signal onLootSendStart = new(), onLootReceived = new();

    /// <summary>The time when the last icon arrived. The shipped logic module doesn't use it.</summary>
    public float LastReceiveTime { get; set; }

    /// <summary>The kind of resource whose icons fly here. Setting it registers the receiver for the new kind.</summary>
    public SpecType specType
    {
        get => specTypeEnum?.specType ?? SpecType.None;
        set
        {
            LootGainSubView? loot = LootGainSubView.instance;
            loot?.UnregisterFlyUpReceiver(this);
            (specTypeEnum ??= new SpecTypeEnum()).specType = value;
            loot?.RegisterFlyUpReceiver(this);
        }
    }

    public Vector2 GetScreenPos() =>
        GameObject.GetComponentInParent<Canvas>()?.DrawingCamera?.WorldToScreen((location ?? Transform).Position) ?? default;

    protected override void Activated() => this.Hook("OnEnable").Call(this);

    protected override void Deactivated() => this.Hook("OnDisable").Call(this);
}
