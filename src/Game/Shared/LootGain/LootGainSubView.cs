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

    public bool IsSupportFlyUp(SpecType specType) => this.Hook().Ask(false, this, specType);

    public LootFlyUpReceiver? GetFlyUpReceiver(SpecType specType) => this.Hook().Ask((LootFlyUpReceiver?)null, this, specType);

    public LootFlyUpReceiver? GetFlyUpReceiver(BaseGameView gameView, SpecType specType) =>
        this.Hook("GetFlyUpReceiverWithGameView").Ask((LootFlyUpReceiver?)null, this, gameView, specType);

    public void FlyUpLoot(BaseGame game, BaseGameView? gameView, LootChest chest, Vector2 fromScreenPos, LootFlyUpReceiver? receiver = null, Transform? parent = null, bool isAttachToGameView = false) =>
        this.Hook("FlyUpLootByChest").Call(game, gameView, this, chest, fromScreenPos, receiver, parent, isAttachToGameView);

    public void FlyUpLoot(BaseGame game, BaseGameView? gameView, SpecType specType, IdleNum dropCount, Vector2 fromScreenPos, LootFlyUpReceiver? receiver, Transform? parent, bool isAttachToGameView) =>
        this.Hook("FlyUpLootBySpecType").Call(game, gameView, this, specType, dropCount, fromScreenPos, receiver, parent, isAttachToGameView);

    public void FlyUpLootLabel(BaseGame game, BaseGameView? gameView, LootChest chest, Vector2 fromScreenPos, RectTransform? parentOverride = null) =>
        this.Hook().Call(game, gameView, this, chest, fromScreenPos, parentOverride);
}
