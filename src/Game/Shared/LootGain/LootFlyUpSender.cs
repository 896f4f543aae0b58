using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Holds the pool of flying icons, and the settings for their number and speed.</summary>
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
