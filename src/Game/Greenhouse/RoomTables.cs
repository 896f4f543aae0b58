using System.Numerics;
using Lantern;
using Tolvane.Merrowdale.View;

namespace Tolvane.Merrowdale.Model;

/// <summary>Shows the tables that were bought for the greenhouse, and returns positions in the room, such as the guests' seats.</summary>
public class RoomTables : Component
{
    private const float PopSec = 0.5f;

    private CoreGame? game;

    public static int Count => LoadedData.Get<TableTemplateModel>().All.Count;

    /// <summary>The place of Aunt Truffle, the visiting investor.</summary>
    public static Vector2 Visitor => GardenPlaces.At(0, GardenPlaces.PixelOf(Places[^1]));

    /// <summary>The placement points of the tables, followed by that of the visitor.</summary>
    private static PlacementPt[] Places => Templates.Load<PlacementSet>("greenhouse/tables")!.setPlacements;

    public static Vector2 Seat(int index) => GardenPlaces.Behind(GardenPlaces.PixelOf(((PlacementTableSingle)Places[index]).guestPt!));

    /// <summary>Returns the position from which a guest is served: at the guest's table or, if the guest has none, at the till.</summary>
    public static Vector2 ServeAt(CoreGame game, Unit guest) => GardenPlaces.At(0,
        game.tableManager.tables.FindIndex(t => t.unitInSeat.Contains(guest.instanceId)) is >= 0 and var index
        ? GardenPlaces.PixelOf(((PlacementTableSingle)Places[index]).servePt!)
        : GardenPlaces.Till);

    public void Show(CoreGame shown)
    {
        game = shown;
        foreach (Table table in game.tableManager.tables)
            if (table.status == DecorStatus.Unlocked)
                PutDown(table.tableIndex);
        game.ModelEventTableUnlocked.Subscribe(OnTableUnlocked);
    }

    protected override void Destroyed() => game?.ModelEventTableUnlocked.Unsubscribe(OnTableUnlocked);

    private void OnTableUnlocked(ModelEventTableUnlockedData data)
    {
        Transform table = PutDown(data.tableIndex);
        float scale = table.LocalScale.X;
        table.LocalScale = default;
        Tween.Scale(table, scale, PopSec);
    }

    private Transform PutDown(int index) =>
        LoadedData.Get<TableTemplateModel>().All[index].tablePrefab!.Instantiate(
            GetComponent<PlacementSet>()!.setPlacements[index].Transform)!.Transform;
}
