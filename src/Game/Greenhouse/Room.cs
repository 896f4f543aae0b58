namespace Tolvane.Merrowdale.Model;

/// <summary>The room of the greenhouse, with the characters ("units") and items in it.</summary>
public class Room : UnitRoom
{
    public List<long> itemInstanceIds = [];

    public GameEvent<ModelEventItemDroppedData> ModelEventItemDropped;

    /// <summary>Places an existing item in the room. The caller raises <see cref="ModelEventItemDropped"/>.</summary>
    public void ItemDrop(Item item, PlacementSettings placementSettings, TemplateObject? originator) => PutDown(item, placementSettings);
}

public static class RoomFactory
{
    /// <summary>Creates the room of a garden, and forwards the room's events to the game.</summary>
    public static Room CreateRoom(CoreGame game, string? gardenTemplateId)
    {
        if (GardenTemplate.GetGardenTemplateById(gardenTemplateId) == null)
            throw new ArgumentException("[RoomFactory].CreateRoom failed to find: " + gardenTemplateId);
        var room = new Room { templateId = gardenTemplateId! };
        room.ForwardEventsTo(game);
        room.ModelEventItemDropped.Subscribe(game.OnModelEventItemDropped);
        return room;
    }
}
