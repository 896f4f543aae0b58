namespace Tolvane.Merrowdale.View;

/// <summary>A crate with one more gardener stands on a floor.</summary>
public class ExtraGardenerHudButton : HeadsUpDisplayButton
{
    public string? CrateFloorId { get; set; }

    public long CrateInstanceId { get; set; }

    public override void OnInitialize() => this.Hook().Call(GardenGame, GardenGameView, this);

    public override void OnUnload() => (CrateFloorId, CrateInstanceId) = (null, 0);
}
