/*
 * Defines the events that report changes to avatars and neighbours, and the EventDataPool methods
 * that supply them. Each method takes an object from the pool, overwrites the fields that its
 * class declares, and returns it for the caller to send. The avatar events carry the index with
 * the old and the new value, while the neighbour events carry only the new state.
 */
namespace Tolvane.Merrowdale.EventsData;

/// <summary>
/// Holds both names, so a listener can compare them without having kept the old one. The other
/// avatar events follow the same pattern.
/// </summary>
public class ModelEventAvatarNameChangedData : EventData
{
    public int avatarIndex;
    public string oldName = "";
    public string newName = "";
}

public class ModelEventAvatarFaceChangedData : EventData
{
    public int avatarIndex;
    public string oldFaceDefId = "";
    public string newFaceDefId = "";
}

public class ModelEventAvatarHairChangedData : EventData
{
    public int avatarIndex;
    public string oldHairDefId = "";
    public string newHairDefId = "";
}

/// <summary>
/// Carries colours as strings, where the face and hair events carry definition ids.
/// </summary>
public class ModelEventAvatarHairColorChangedData : EventData
{
    public int avatarIndex;
    public string oldHairColor = "";
    public string newHairColor = "";
}

public class ModelEventAvatarSkinColorChangedData : EventData
{
    public int avatarIndex;
    public string oldSkinColor = "";
    public string newSkinColor = "";
}

public class ModelEventNeighborsChoiceUpdatedData : EventData
{
    /// <summary>
    /// The null! only quiets the compiler: the field is null until
    /// GetModelEventNeighborsChoiceUpdatedData sets it.
    /// </summary>
    public NeighborChoices newNeighborChoices = null!;
}

public class ModelEventNeighborUpdatedData : EventData
{
    /// <summary>
    /// Both fields are null until GetModelEventNeighborUpdatedData fills them, so an object made in
    /// another way must be filled by hand.
    /// </summary>
    public Neighbor newNeighbor = null!;
    public Neighbor newWaitingNeighbor = null!;
}

public partial class EventDataPool
{
    /// <summary>
    /// Called with (1, "A", "B"), it returns an event with avatarIndex 1, oldName "A" and newName
    /// "B". The two strings have the same type, so the compiler does not notice when a caller swaps
    /// them.
    /// </summary>
    public ModelEventAvatarNameChangedData GetModelEventAvatarNameChangedData(int avatarIndex, string oldName, string newName)
    {
        // A pooled object can still hold the values of an earlier event, so all three fields are
        // overwritten before it is returned. A field added to the class must be set here too.
        ModelEventAvatarNameChangedData data = GetFromPool<ModelEventAvatarNameChangedData>();
        (data.avatarIndex, data.oldName, data.newName) = (avatarIndex, oldName, newName);
        return data;
    }

    public ModelEventAvatarFaceChangedData GetModelEventAvatarFaceChangedData(int avatarIndex, string oldFaceDefId, string newFaceDefId)
    {
        ModelEventAvatarFaceChangedData data = GetFromPool<ModelEventAvatarFaceChangedData>();
        (data.avatarIndex, data.oldFaceDefId, data.newFaceDefId) = (avatarIndex, oldFaceDefId, newFaceDefId);
        return data;
    }

    public ModelEventAvatarHairChangedData GetModelEventAvatarHairChangedData(int avatarIndex, string oldHairDefId, string newHairDefId)
    {
        ModelEventAvatarHairChangedData data = GetFromPool<ModelEventAvatarHairChangedData>();
        (data.avatarIndex, data.oldHairDefId, data.newHairDefId) = (avatarIndex, oldHairDefId, newHairDefId);
        return data;
    }

    public ModelEventAvatarHairColorChangedData GetModelEventAvatarHairColorChangedData(int avatarIndex, string oldHairColor, string newHairColor)
    {
        ModelEventAvatarHairColorChangedData data = GetFromPool<ModelEventAvatarHairColorChangedData>();
        (data.avatarIndex, data.oldHairColor, data.newHairColor) = (avatarIndex, oldHairColor, newHairColor);
        return data;
    }

    public ModelEventAvatarSkinColorChangedData GetModelEventAvatarSkinColorChangedData(int avatarIndex, string oldSkinColor, string newSkinColor)
    {
        ModelEventAvatarSkinColorChangedData data = GetFromPool<ModelEventAvatarSkinColorChangedData>();
        (data.avatarIndex, data.oldSkinColor, data.newSkinColor) = (avatarIndex, oldSkinColor, newSkinColor);
        return data;
    }

    public ModelEventNeighborsChoiceUpdatedData GetModelEventNeighborsChoiceUpdatedData(NeighborChoices newNeighborChoices)
    {
        // The event refers to the same NeighborChoices object that the caller passes in, so later
        // changes to that object show in the event as well.
        ModelEventNeighborsChoiceUpdatedData data = GetFromPool<ModelEventNeighborsChoiceUpdatedData>();
        data.newNeighborChoices = newNeighborChoices;
        return data;
    }

    public ModelEventNeighborUpdatedData GetModelEventNeighborUpdatedData(Neighbor newNeighbor, Neighbor newWaitingNeighbor)
    {
        // Sets both neighbours together, so that neither is left over from an earlier use of the
        // object.
        ModelEventNeighborUpdatedData data = GetFromPool<ModelEventNeighborUpdatedData>();
        (data.newNeighbor, data.newWaitingNeighbor) = (newNeighbor, newWaitingNeighbor);
        return data;
    }
}
