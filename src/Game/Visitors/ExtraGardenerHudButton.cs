namespace Tolvane.Merrowdale.View;

/// <summary>Shows that a crate with an additional gardener stands on one of the floors.</summary>
public class ExtraGardenerHudButton : HeadsUpDisplayButton
{
    public string? CrateFloorId { get; set; }

    public long CrateInstanceId { get; set; }

    public override void OnInitialize() => this.Hook().Call(GardenGame, GardenGameView, this);

    public override void OnUnload() => (CrateFloorId, CrateInstanceId) = (null, 0);
}
