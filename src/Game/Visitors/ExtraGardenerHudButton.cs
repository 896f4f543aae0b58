namespace Tolvane.Merrowdale.View;

/// <summary>Button that opens a crate with an additional gardener. Only shown while there is such a crate on one of the floors.</summary>
public class ExtraGardenerHudButton : HeadsUpDisplayButton
{
    public string? CrateFloorId { get; set; }

    public long CrateInstanceId { get; set; }

    public override void OnInitialize() => this.Hook().Call(GardenGame, GardenGameView, this);

    public override void OnUnload() => (CrateFloorId, CrateInstanceId) = (null, 0);
}
