using System.Numerics;
using Lantern;
using Tolvane.Merrowdale.View;

namespace Tolvane.Merrowdale.Model;

/// <summary>The tables of the greenhouse: where they stand, and those that were bought.</summary>
public class RoomTables : Component
{
    private const float PopSec = 0.5f;

    private CoreGame? game;

    public static int Count => LoadedData.Get<TableTemplateModel>().All.Count;

    /// <summary>Where Aunt Truffle stands with her purse.</summary>
    public static Vector2 Visitor => GardenPlaces.At(0, GardenPlaces.PixelOf(Places[^1]));

    /// <summary>One for each table, and the visitor's.</summary>
    private static PlacementPt[] Places => Templates.Load<PlacementSet>("greenhouse/tables")!.setPlacements;

    public static Vector2 Seat(int index) => GardenPlaces.Behind(GardenPlaces.PixelOf(((PlacementTableSingle)Places[index]).guestPt!));

    /// <summary>Guests are served at their tables, Mama Bear at her counter.</summary>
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
