using System.Numerics;
using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>A counter or a button that what was won flies to.</summary>
public class LootFlyUpReceiver : Component
{
    public SpecTypeEnum? specTypeEnum;

    /// <summary>Of several for the same kind the highest takes it.</summary>
    public int priority;

    /// <summary>Where icons arrive; the object itself when nothing is named.</summary>
    public Transform? location;

    /// <summary>For rules that let things arrive where nobody sees it.</summary>
    public bool receiveOnDisabled;

    public readonly Signal onLootSendStart = new(), onLootReceived = new();

    /// <summary>Kept by the rules.</summary>
    public float LastReceiveTime { get; set; }

    /// <summary>A new kind files the receiver anew.</summary>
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
