using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Shows rewards as icons that fly from where they were won to their counter.</summary>
public class LootGainSubView : MetaSubView
{
    public LootFlyUpSender? flyUpSender;
    public UIObjectPool? vfxLootCollectPool, vfxLootReceivePool, flyingLootLabelPool;
    public Canvas? flyingLootLabelCanvas;

    /// <summary>The receivers by kind of resource; maintained by the rules.</summary>
    [RuntimeOnly] public readonly Dictionary<SpecType, List<LootFlyUpReceiver>> FlyUpReceivers = [];

    public static LootGainSubView? instance => MetaManager.MetaView?.GetSubView<LootGainSubView>();

    /// <summary>Whether the view can start. It waits for the logic module, which animates the icons.</summary>
    public override bool IsReadyToInit() => base.IsReadyToInit() && LogicModule.Current != null;

    public override void OnInitialize() => this.Hook().Call(this);

    public override void OnViewDestroy()
    {
        flyUpSender?.Unload();
        vfxLootCollectPool?.ReleaseAll();
        vfxLootReceivePool?.ReleaseAll();
        flyingLootLabelPool?.ReleaseAll();
    }

    public void RegisterFlyUpReceiver(LootFlyUpReceiver receiver) => this.Hook().Call(this, receiver);

    public void UnregisterFlyUpReceiver(LootFlyUpReceiver receiver) => this.Hook().Call(this, receiver);
}
