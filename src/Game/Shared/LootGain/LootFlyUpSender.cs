using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Owns the flying icons, and says how fast and how many may fly.</summary>
public class LootFlyUpSender : Component, IUnloadable
{
    public int maxSpriteCount = 10;
    public float startSpeedMin = 0.5f, startSpeedMax = 1, speedMax = 1, distToAccelPower = 2, accelMin = 1, accelMax = 2;
    public UIObjectPool? lootSpritePool;

    public void Unload() => lootSpritePool?.ReleaseAll();

    protected override void Deactivated()
    {
        StopAllRoutines();
        Unload();
    }
}
