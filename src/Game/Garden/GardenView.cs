using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>The garden house: the lounge at its foot, the crop floors above it, and a roof that rises with them.</summary>
public class GardenView : BaseRoomView
{
    public Transform? floorParent, roof;

    /// <summary>How far the roof reaches above the top floor, in units. Towers, flags and chimneys don't count.</summary>
    public float roofHeight = 0.7f;

    /// <summary>The strip of this house's roof behind the resource counters; null for the usual blue one.</summary>
    public Sprite? eaves;

    /// <summary>
    /// Points that mark the camera's soft bounds and hard bounds (Abs). When the garden opens, the screen's lower edge is at locBotStart,
    /// or as close to it as a resting position allows.
    /// </summary>
    public Transform? locTop, locTopAbs, locBotStart, locBot, locBotAbs;

    public FloorView? LoungeFloorView { get; set; }

    [RuntimeOnly] public List<FloorView> CropFloorViews = [];

    /// <summary>IDs of the textures to which the crop of each floor is drawn. Not used by the shipped logic module.</summary>
    public Dictionary<string, uint> CropRenderSrcIds { get; } = [];

    public new GardenGame? Game => base.Game as GardenGame;

    public new GardenGameView? GameView => base.GameView as GardenGameView;

    public FloorView? GetFloorView(string floorId)
    {
        if (LoungeFloorView?.FloorId == floorId)
            return LoungeFloorView;
        foreach (FloorView floor in CropFloorViews)
            if (floor.FloorId == floorId)
                return floor;
        return null;
    }

    public PlacementPt? GetPlacementPoint(string floorId, string placementId) => GetFloorView(floorId)?.GetPlacementPoint(placementId);

    public uint GetCropRenderSrcId(string floorId) => (uint)this.Hook().Ask(0, Game, GameView, this, floorId);

    public override void OnInitialize()
    {
        Unsubscribe();
        Game!.ModelEventResourceUpdated.Subscribe(OnModelEventResourceUpdated);
        Game.ModelEventFloorLvlUp.Subscribe(OnModelEventFloorLvlUp);
        Game.ModelEventFloorPerkLvlUp.Subscribe(OnModelEventFloorPerkLvlUp);
        this.Hook().Call(Game, GameView, this);
    }

    public override void OnPostInitialize() => this.Hook().Call(Game, GameView, this);

    public override void OnUnload()
    {
        if (Game == null)
            return;
        Unsubscribe();
        this.Hook().Call(Game, GameView, this);
    }

    private void Unsubscribe()
    {
        Game!.ModelEventResourceUpdated.Unsubscribe(OnModelEventResourceUpdated);
        Game.ModelEventFloorLvlUp.Unsubscribe(OnModelEventFloorLvlUp);
        Game.ModelEventFloorPerkLvlUp.Unsubscribe(OnModelEventFloorPerkLvlUp);
    }

    public override void OnUpdateFourFPS()
    {
        LoungeFloorView?.OnUpdateFourFPS();
        foreach (FloorView floor in CropFloorViews)
            floor.OnUpdateFourFPS();
    }

    private void OnModelEventResourceUpdated(ModelEventResourceUpdatedData data)
    {
        LoungeFloorView?.OnModelEventResourceUpdated(data);
        foreach (FloorView floor in CropFloorViews)
            floor.OnModelEventResourceUpdated(data);
    }

    private void OnModelEventFloorLvlUp(ModelEventFloorLvlUpData data) => GetFloorView(data.floorId)?.OnModelEventFloorLvlUp(data);

    private void OnModelEventFloorPerkLvlUp(ModelEventFloorPerkLvlUpData data) =>
        GetFloorView(data.floorId)?.OnModelEventFloorPerkLvlUp(data);
}
