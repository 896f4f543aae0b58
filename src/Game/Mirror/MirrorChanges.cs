/*
 * Event data that AvatarGame sends after a bear's field has changed, with the old and new values.
 * Equal values raise no event, so the two differ.
 */
namespace Tolvane.Merrowdale.EventsData;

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

public class ModelEventAvatarHairColorChangedData : EventData
{
    public int avatarIndex;
    /// <summary>
    /// A definition ID, like the hair and face values, not a colour value.
    /// </summary>
    public string oldHairColor = "";
    public string newHairColor = "";
}

public class ModelEventAvatarSkinColorChangedData : EventData
{
    public int avatarIndex;
    /// <summary>
    /// Also a definition ID, taken from the bear's skinColorDefId.
    /// </summary>
    public string oldSkinColor = "";
    public string newSkinColor = "";
}
