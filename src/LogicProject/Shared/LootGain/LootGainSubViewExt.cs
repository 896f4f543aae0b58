using System.Numerics;
using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>Chooses who takes what was won. What no counter takes rises as a label and is gone.</summary>
public static class LootGainSubViewExt
{
    /// <summary>Counters come later, with the game's scenes, and file themselves.</summary>
    public static void OnInitialize(LootGainSubView view) => view.FlyUpReceivers.Clear();

    public static void RegisterFlyUpReceiver(LootGainSubView view, LootFlyUpReceiver receiver)
    {
        if (!view.FlyUpReceivers.TryGetValue(receiver.specType, out List<LootFlyUpReceiver>? receivers))
            view.FlyUpReceivers[receiver.specType] = receivers = [];
        if (!receivers.Contains(receiver))
            receivers.Add(receiver);
    }

    public static void UnregisterFlyUpReceiver(LootGainSubView view, LootFlyUpReceiver receiver) => view.FlyUpReceivers.GetValueOrDefault(receiver.specType)?.Remove(receiver);

    public static bool IsSupportFlyUp(LootGainSubView view, SpecType specType) => GetFlyUpReceiver(view, specType) != null;

    public static LootFlyUpReceiver? GetFlyUpReceiver(LootGainSubView view, SpecType specType) => Best(view, specType, static _ => true);

    /// <summary>A counter of that mode, or of a panel over it.</summary>
    public static LootFlyUpReceiver? GetFlyUpReceiverWithGameView(LootGainSubView view, BaseGameView gameView, SpecType specType) =>
        Best(view, specType, r => r.GameObject.GetComponentInParent<BaseGameView>() is var home && (home == null || home == gameView));

    public static void FlyUpLootByChest(BaseGame game, BaseGameView? gameView, LootGainSubView view, LootChest chest, Vector2 from, LootFlyUpReceiver? receiver, Transform? parent, bool isAttachToGameView)
    {
        receiver ??= gameView == null ? null : GetFlyUpReceiverWithGameView(view, gameView, chest.specType);
        receiver ??= GetFlyUpReceiver(view, chest.specType) ?? gameView?.GetSubView<ResourcesSubView>()?.GetLootFlyUpReceiver(chest.specType);
        if (receiver == null)
            view.FlyUpLootLabel(game, gameView, chest, from);
        else
            view.flyUpSender!.SendLootByChest(game, gameView, chest, from, receiver, parent);
    }

    public static void FlyUpLootBySpecType(BaseGame game, BaseGameView? gameView, LootGainSubView view, SpecType specType, IdleNum dropCount, Vector2 from, LootFlyUpReceiver? receiver, Transform? parent, bool isAttachToGameView) =>
        FlyUpLootByChest(game, gameView, view, new LootChest(specType, dropCount), from, receiver, parent, isAttachToGameView);

    public static void FlyUpLootLabel(BaseGame game, BaseGameView? gameView, LootGainSubView view, LootChest chest, Vector2 from, RectTransform? parentOverride) =>
        FlyingLootLabelView.Show(view.flyingLootLabelPool, game, chest, view.flyingLootLabelCanvas!.DrawingCamera!.ScreenToWorld(from));

    private static LootFlyUpReceiver? Best(LootGainSubView view, SpecType specType, Func<LootFlyUpReceiver, bool> isMeant) =>
        view.FlyUpReceivers.GetValueOrDefault(specType)?.Where(r => (r.IsActiveAndEnabled || r.receiveOnDisabled) && isMeant(r)).MaxBy(static r => r.priority);
}
