using System.Numerics;
using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>A little goes as one icon, a lot as a handful, one after the other.</summary>
public static class LootFlyUpSenderExt
{
    private const float SecBetween = 0.05f;

    public static void SendLoot(LootFlyUpSender sender, SpecType specType, Vector2 from, LootFlyUpReceiver receiver, Transform? parent) =>
        SendLoot(sender, specType, IdleNum.one, from, receiver, parent);

    public static void SendLoot(LootFlyUpSender sender, SpecType specType, IdleNum dropCount, Vector2 from, LootFlyUpReceiver receiver, Transform? parent)
    {
        if (receiver.GameObject.GetComponentInParent<Canvas>()?.DrawingCamera == null || sender.GameObject.GetComponentInParent<Canvas>()?.DrawingCamera is not { } camera)
            return;
        receiver.OnLootSendStart(sender, parent);
        int count = IconsFor(dropCount, sender.maxSpriteCount);
        for (int i = 0; i < count; i++)
        {
            if (sender.lootSpritePool?.Get<LootFlyUpIcon>() is not { } icon)
                return;
            Vector3 start = camera.ScreenToWorld(from), end = camera.ScreenToWorld(receiver.GetScreenPos());
            icon.Initialize(Icons.Of(specType), new(start.X, start.Y), new(end.X, end.Y), GlobalRandom.Range(sender.startSpeedMin, sender.startSpeedMax), sender.speedMax,
                sender.distToAccelPower, GlobalRandom.Range(sender.accelMin, sender.accelMax));
            LootFlight.Begin(icon, i * SecBetween, () =>
            {
                sender.lootSpritePool.Release(icon.GameObject);
                if (receiver.IsAlive())
                    receiver.OnLootReceived(sender, parent);
            });
        }
    }

    public static void SendLootByChest(BaseGame game, BaseGameView? gameView, LootFlyUpSender sender, LootChest chest, Vector2 from, LootFlyUpReceiver receiver, Transform? parent) =>
        SendLoot(sender, chest.specType, chest.dropCount, from, receiver, parent);

    private static int IconsFor(IdleNum count, int most) => count <= IdleNum.one ? 1 : (int)Math.Clamp(Math.Round(2 + 2.5 * IdleNumUtil.Log10(count).Standard()), 2, most);
}
