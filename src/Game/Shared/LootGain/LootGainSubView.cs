using System.Numerics;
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

    /// <summary>To the counter that the rules choose, unless one is named. What belongs to a view is seen only with it.</summary>
    public void FlyUpLoot(BaseGame game, BaseGameView? gameView, LootChest chest, Vector2 fromScreenPos, LootFlyUpReceiver? receiver = null, bool isAttachToGameView = false) =>
        this.Hook("FlyUpLootByChest").Call(game, gameView, this, chest, fromScreenPos, receiver, isAttachToGameView);
}
