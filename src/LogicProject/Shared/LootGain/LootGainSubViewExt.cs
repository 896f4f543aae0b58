using System.Numerics;
using Lantern;
using Tolvane.Merrowdale.Core;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Finds the counter to which a reward flies. If there is none, a label with the reward rises and fades instead.</summary>
public static class LootGainSubViewExt
{
    /// <summary>Removes the registered receivers. Counters register again when their scenes are loaded.</summary>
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

    /// <summary>
    /// Lets the icons of a reward fly to the given receiver or, if that is null, to the counter for its kind. This is only the animation:
    /// the reward itself is granted elsewhere. With <paramref name="isAttachToGameView"/>, the icons are hidden while the game view isn't
    /// on the screen.
    /// </summary>
    public static void FlyUpLoot(
        this LootGainSubView view, BaseGame game, BaseGameView? gameView, LootChest chest, Vector2 from,
        LootFlyUpReceiver? receiver = null, Transform? parent = null, bool isAttachToGameView = false)
    {
        // The greenhouse's counter shows its own gold, not that of the garden at home.
        bool isForHome = chest.specType == SpecType.Gold && game is GardenGame && Greenhouse.Here != null;
        if (receiver == null && view.IsSupportFlyUp(chest.specType) && !isForHome)
            receiver = view.GetFlyUpReceiver(gameView, chest.specType);
        if (receiver == null)
            view.FlyUpLootLabel(game, gameView, chest, from);
        else
            view.flyUpSender!.SendLootByChest(game, gameView, chest, from, receiver, isAttachToGameView ? gameView?.Transform : parent);
    }

    /// <summary>Shows a label with a reward, which rises from a position on the screen.</summary>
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

    /// <summary>
    /// Returns the receiver for this kind of reward; creates a temporary counter if needed. Call this method repeatedly during the flight,
    /// because the result can change.
    /// </summary>
    public static LootFlyUpReceiver? GetFlyUpReceiver(this LootGainSubView view, BaseGameView? gameView, SpecType specType) =>
        view.GetFlyUpReceiver(specType)
            ?? (GameModes.instance?.ShownView ?? gameView)?.GetSubView<ResourcesSubView>()?.GetLootFlyUpReceiver(specType);

    /// <summary>
    /// Returns the registered receiver with the highest priority; among equal ones, the one in the frontmost panel. Receivers in game modes
    /// that aren't on the screen are left out.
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
