using System.Numerics;
using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>A little goes as one icon, a lot as a handful, one after the other.</summary>
public static class LootFlyUpSenderExt
{
    private const float SecBetween = 0.05f;

    public static void SendLoot(LootFlyUpSender sender, SpecType specType, Vector2 from, LootFlyUpReceiver receiver, Transform? parent) =>
        SendLoot(sender, specType, IdleNum.one, from, receiver, parent);

    public static void SendLoot(LootFlyUpSender sender, SpecType specType, IdleNum dropCount, Vector2 from, LootFlyUpReceiver receiver, Transform? parent) =>
        Send(sender, Icons.Of(specType), dropCount, from, receiver, parent);

    private static void Send(LootFlyUpSender sender, Sprite? picture, IdleNum dropCount, Vector2 from, LootFlyUpReceiver receiver, Transform? parent)
    {
        if (receiver.GameObject.GetComponentInParent<Canvas>()?.DrawingCamera == null || sender.GameObject.GetComponentInParent<Canvas>()?.DrawingCamera is not { } camera)
            return;
        receiver.OnLootSendStart(sender, parent);
        LootSpark.Flash(LootGainSubView.instance?.vfxLootCollectPool, camera.ScreenToWorld(from));
        int count = IconsFor(dropCount, sender.maxSpriteCount);
        for (int i = 0; i < count; i++)
        {
            if (sender.lootSpritePool?.Get<LootFlyUpIcon>() is not { } icon)
                return;
            Vector3 start = camera.ScreenToWorld(from), end = camera.ScreenToWorld(receiver.GetScreenPos());
            icon.Initialize(picture, new(start.X, start.Y), new(end.X, end.Y), GlobalRandom.Range(sender.startSpeedMin, sender.startSpeedMax), sender.speedMax,
                sender.distToAccelPower, GlobalRandom.Range(sender.accelMin, sender.accelMax));
            bool isLast = i == count - 1;
            LootFlight.Begin(icon, i * SecBetween, () => Follow(icon, camera, receiver), () =>
            {
                sender.lootSpritePool.Release(icon.GameObject);
                if (!receiver.IsAlive())
                    return;
                if (isLast)
                    LootSpark.Flash(LootGainSubView.instance?.vfxLootReceivePool, new Vector3(icon.ToWorldPos, 0));
                receiver.OnLootReceived(sender, parent);
            });
        }
    }

    public static void SendLootByChest(BaseGame game, BaseGameView? gameView, LootFlyUpSender sender, LootChest chest, Vector2 from, LootFlyUpReceiver receiver, Transform? parent) =>
        Send(sender, Icons.Of(chest), chest.dropCount, from, receiver, parent);

    /// <summary>A counter may slide in, or a list scroll, while something is on its way there.</summary>
    private static void Follow(LootFlyUpIcon icon, Camera camera, LootFlyUpReceiver receiver)
    {
        if (!receiver.IsAlive() || receiver.GameObject.GetComponentInParent<Canvas>()?.DrawingCamera == null)
            return;
        Vector3 place = camera.ScreenToWorld(receiver.GetScreenPos());
        icon.SetTargetPos(new Vector2(place.X, place.Y));
    }

    private static int IconsFor(IdleNum count, int most) => count <= IdleNum.one ? 1 : (int)Math.Clamp(Math.Round(2 + 2.5 * IdleNumUtil.Log10(count).Standard()), 2, most);
}
