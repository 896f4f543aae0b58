using System.Numerics;
using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>Lets the icon of a reward fly to its counter. For a large reward, several icons fly one after the other.</summary>
public static class LootFlyUpSenderExt
{
    private const float SecBetween = 0.05f;

    public static void SendLoot(
        this LootFlyUpSender sender, SpecType specType, Vector2 from, LootFlyUpReceiver receiver, Transform? parent) =>
        sender.SendLoot(specType, IdleNum.one, from, receiver, parent);

    public static void SendLoot(
        this LootFlyUpSender sender, SpecType specType, IdleNum dropCount, Vector2 from, LootFlyUpReceiver receiver, Transform? parent) =>
        sender.SendLootByChest(null, null, new LootChest(specType, dropCount), from, receiver, parent);

    /// <summary>
    /// Lets the icons of a reward fly to the receiver. If <paramref name="parent"/> belongs to a game view, they are hidden while the view
    /// isn't on the screen.
    /// </summary>
    public static void SendLootByChest(
        this LootFlyUpSender sender, BaseGame? game, BaseGameView? gameView, LootChest chest, Vector2 from, LootFlyUpReceiver receiver,
        Transform? parent)
    {
        BaseGameView? home = parent?.GetComponentInParent<BaseGameView>();
        if (receiver.GameObject.GetComponentInParent<Canvas>()?.DrawingCamera == null
            || sender.GameObject.GetComponentInParent<Canvas>()?.DrawingCamera is not { } camera)
            return;
        receiver.OnLootSendStart(sender, parent);
        LootSpark.Flash(LootGainSubView.instance?.vfxLootCollectPool, camera.ScreenToWorld(from));
        int count = IconsFor(chest.dropCount, sender.maxSpriteCount);
        for (int i = 0; i < count; i++)
        {
            if (sender.lootSpritePool?.Get<LootFlyUpIcon>() is not { } icon)
                return;
            Vector3 start = camera.ScreenToWorld(from), end = camera.ScreenToWorld(receiver.GetScreenPos());
            icon.InitializeByChest(game, gameView, chest, new(start.X, start.Y), new(end.X, end.Y),
                GlobalRandom.Range(sender.startSpeedMin, sender.startSpeedMax), sender.speedMax, sender.distToAccelPower,
                GlobalRandom.Range(sender.accelMin, sender.accelMax));
            bool isLast = i == count - 1;
            LootFlight.Begin(icon, camera.WorldRect.Size.Y, i * SecBetween, () => Follow(icon, camera, receiver, home), () =>
            {
                sender.lootSpritePool.Release(icon.GameObject);
                // The tap that sent the reward may also have closed the panel that contained its counter: choose another receiver.
                if (receiver is not { IsActiveAndEnabled: true }
                    && LootGainSubView.instance?.GetFlyUpReceiver(home, chest.specType) is { } other)
                    receiver = other;
                if (!receiver.IsAlive())
                    return;
                if (isLast)
                    LootSpark.Flash(LootGainSubView.instance?.vfxLootReceivePool, new Vector3(icon.ToWorldPos, 0));
                receiver.OnLootReceived(sender, parent);
            });
        }
    }

    /// <summary>Updates the icon's target, since the counter can move during the flight.</summary>
    private static void Follow(LootFlyUpIcon icon, Camera camera, LootFlyUpReceiver receiver, BaseGameView? home)
    {
        icon.rndr!.Enabled = home is not { IsViewDisplayed: false };
        if (!receiver.IsAlive() || receiver.GameObject.GetComponentInParent<Canvas>()?.DrawingCamera == null)
            return;
        Vector3 place = camera.ScreenToWorld(receiver.GetScreenPos());
        icon.SetTargetPos(new Vector2(place.X, place.Y));
    }

    private static int IconsFor(IdleNum count, int most) =>
        count <= IdleNum.one ? 1 : (int)Math.Clamp(Math.Round(2 + 2.5 * IdleNumUtil.Log10(count).Standard()), 2, most);
}
