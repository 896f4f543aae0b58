using System.Numerics;
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Owns the flying icons, and says how fast and how many may fly.</summary>
public class LootFlyUpSender : Component, IUnloadable
{
    public int maxSpriteCount = 10;
    public float startSpeedMin = 0.5f, startSpeedMax = 1, speedMax = 1, distToAccelPower = 2, accelMin = 1, accelMax = 2;
    public UIObjectPool? lootSpritePool;

    public void SendLoot(SpecType specType, Vector2 fromScreenPos, LootFlyUpReceiver receiver, Transform? parent) => this.Hook().Call(this, specType, fromScreenPos, receiver, parent);

    public void SendLoot(SpecType specType, IdleNum dropCount, Vector2 fromScreenPos, LootFlyUpReceiver receiver, Transform? parent) =>
        this.Hook().Call(this, specType, dropCount, fromScreenPos, receiver, parent);

    public void SendLootByChest(BaseGame game, BaseGameView? gameView, LootChest chest, Vector2 fromScreenPos, LootFlyUpReceiver receiver, Transform? parent) =>
        this.Hook().Call(game, gameView, this, chest, fromScreenPos, receiver, parent);

    public void Unload() => lootSpritePool?.ReleaseAll();

    protected override void Deactivated()
    {
        StopAllRoutines();
        Unload();
    }
}
