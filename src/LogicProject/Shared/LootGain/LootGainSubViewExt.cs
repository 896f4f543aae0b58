using System.Numerics;
using Lantern;
using Tolvane.Merrowdale.Core;
using Tolvane.UI;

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

    public static void UnregisterFlyUpReceiver(LootGainSubView view, LootFlyUpReceiver receiver) =>
        view.FlyUpReceivers.GetValueOrDefault(receiver.specType)?.Remove(receiver);

    /// <summary>To the counter that the rules choose, unless one is named. What belongs to a view is seen only with it.</summary>
    public static void FlyUpLoot(
        this LootGainSubView view, BaseGame game, BaseGameView? gameView, LootChest chest, Vector2 from,
        LootFlyUpReceiver? receiver = null, Transform? parent = null, bool isAttachToGameView = false)
    {
        if (receiver == null && view.IsSupportFlyUp(chest.specType))
            receiver = view.GetFlyUpReceiver(gameView, chest.specType);
        if (receiver == null)
            view.FlyUpLootLabel(game, gameView, chest, from);
        else
            view.flyUpSender!.SendLootByChest(game, gameView, chest, from, receiver, isAttachToGameView ? gameView?.Transform : parent);
    }

    /// <summary>A label that rises from a place of the screen, and from another parent if one is named.</summary>
    public static void FlyUpLootLabel(this LootGainSubView view, BaseGame game, BaseGameView? gameView, LootChest chest,
        Vector2 fromScreenPos, RectTransform? parentOverride = null)
    {
        if (view.flyingLootLabelPool?.Get<FlyingLootLabelView>() is not { } label)
            return;
        if (parentOverride != null)
            label.Transform.SetParent(parentOverride, keepWorldPosition: false);
        label.Initialize(game, gameView, view.flyingLootLabelCanvas!.DrawingCamera!.ScreenToWorld(fromScreenPos), chest);
    }

    public static void FlyUpLoot(
        this LootGainSubView view, BaseGame game, BaseGameView? gameView, SpecType specType, IdleNum dropCount, Vector2 from,
        LootFlyUpReceiver? receiver = null, Transform? parent = null, bool isAttachToGameView = false) =>
        view.FlyUpLoot(game, gameView, new LootChest(specType, dropCount), from, receiver, parent, isAttachToGameView);

    public static bool IsSupportFlyUp(this LootGainSubView view, SpecType specType) => UIResourceInfoExt.IsSupportedType(specType);

    /// <summary>Who takes a kind now: what is open may have changed since it was sent.</summary>
    public static LootFlyUpReceiver? GetFlyUpReceiver(this LootGainSubView view, BaseGameView? gameView, SpecType specType) =>
        view.GetFlyUpReceiver(specType)
            ?? (GameModes.instance?.ShownView ?? gameView)?.GetSubView<ResourcesSubView>()?.GetLootFlyUpReceiver(specType);

    /// <summary>
    /// The counter of the panel in front, which lies over all others. Nothing flies to that of a mode that is not on the screen.
    /// </summary>
    public static LootFlyUpReceiver? GetFlyUpReceiver(this LootGainSubView view, SpecType specType) =>
        view.FlyUpReceivers.GetValueOrDefault(specType)?
        .Where(static r => r.IsActiveAndEnabled && r.GameObject.GetComponentInParent<BaseGameView>() is not { IsViewDisplayed: false })
        .MaxBy(static r => (r.priority, PanelsBelow(r)));

    private static int PanelsBelow(LootFlyUpReceiver receiver) =>
        receiver.GameObject.GetComponentInParent<UIOverlay>() is { } panel
            ? OverlaySubView.instance?.GetAllOpenedOverlays().TakeWhile(other => other != panel).Count() ?? 0
            : -1;
}
