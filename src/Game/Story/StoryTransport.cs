using System.Numerics;
using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>The vehicle in which a story's guest arrives. It carries its rider to the door and waits there.</summary>
public class StoryTransport : Component
{
    private const float StepOffSec = 0.45f;

    /// <summary>
    /// Where the vehicle comes from, where its seat is, and where it waits. The seat's position is relative to the vehicle, the others are
    /// relative to the guest's place.
    /// </summary>
    public Vector3 comesFrom = new(2, 0, 0), seat, parked;

    public float sec = 1.8f;

    private Tween arrival;

    public void Bring(Transform rider) => arrival = Tween.Run(this, sec, Ease.OutQuad, t =>
    {
        Transform.LocalPosition = comesFrom * (1 - t);
        rider.LocalPosition = Transform.LocalPosition + seat;
    }, () => arrival = Tween.Run(this, StepOffSec, Ease.InOutQuad, t =>
    {
        Transform.LocalPosition = parked * t;
        rider.LocalPosition = seat * (1 - t);
    }));

    /// <summary>Removes the vehicle, even while it is still arriving. The rider stays.</summary>
    public void Leave()
    {
        arrival.Stop();
        GameObject.Destroy(GameObject);
    }
}

/// <summary>Shows the vehicle of a guest while the guest is there.</summary>
public class UnitViewCtrlTransport : UnitViewCtrl
{
    private StoryTransport? transport;

    public override void OnInitialize(BaseGame game, BaseGameView gameView)
    {
        transport = ((StoryUnitTemplate)Unit!.Template!).transportPrefab!.Instantiate<StoryTransport>(UnitView!.Transform);
        transport?.Bring(UnitView.UnitSprite!.Transform);
    }

    public override void OnUnload()
    {
        if (transport.IsAlive())
            transport.Leave();
        UnitView!.UnitSprite!.Transform.LocalPosition = default;
        transport = null;
    }
}
