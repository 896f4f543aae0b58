namespace Tolvane.Merrowdale.Model;

/// <summary>The only room of a garden without floors: who is in it, and what lies there.</summary>
public class Room : UnitRoom
{
    public List<long> itemInstanceIds = [];

    public GameEvent<ModelEventItemDroppedData> ModelEventItemDropped;

    /// <summary>Puts an item down that is among the game's items. Whoever lets it fall tells of it.</summary>
    public void ItemDrop(Item item, PlacementSettings placementSettings, TemplateObject? originator) => PutDown(item, placementSettings);
}

public static class RoomFactory
{
    /// <summary>Makes the room of a garden; the game tells on what happens in it.</summary>
    public static Room CreateRoom(CoreGame game, string? gardenTemplateId)
    {
        if (GardenTemplate.GetGardenTemplateById(gardenTemplateId) == null)
            throw new ArgumentException("[RoomFactory].CreateRoom failed to find: " + gardenTemplateId);
        var room = new Room { templateId = gardenTemplateId! };
        room.TellOnTo(game);
        room.ModelEventItemDropped.Subscribe(game.OnModelEventItemDropped);
        return room;
    }
}
