using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Carries what was won from where it was won to the counter that holds it.</summary>
public class LootGainSubView : MetaSubView
{
    public LootFlyUpSender? flyUpSender;
    public UIObjectPool? vfxLootCollectPool, vfxLootReceivePool, flyingLootLabelPool;
    public Canvas? flyingLootLabelCanvas;

    /// <summary>Who takes which kind. The rules keep the lists.</summary>
    [RuntimeOnly] public readonly Dictionary<SpecType, List<LootFlyUpReceiver>> FlyUpReceivers = [];

    public static LootGainSubView? instance => MetaManager.MetaView?.GetSubView<LootGainSubView>();

    /// <summary>Nothing flies before the rules are there.</summary>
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
