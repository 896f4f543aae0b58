/*
 * Requests from the view for a change that hasn't happened yet, so they name only the bear and the
 * wanted definition.
 */
namespace Tolvane.Merrowdale.EventsData;

public class ViewEventAvatarFaceChangeData : EventData
{
    public int avatarIndex;
    public string defId = "";
}

public class ViewEventAvatarHairChangeData : EventData
{
    public int avatarIndex;
    public string defId = "";
}

public class ViewEventAvatarHairColorChangeData : EventData
{
    public int avatarIndex;
    public string defId = "";
}

public class ViewEventAvatarSkinColorChangeData : EventData
{
    public int avatarIndex;
    public string defId = "";
}

/// <summary>
/// Needs no data, since the model already holds both edited bears.
/// </summary>
public class ViewEventAvatarFinalizeData : EventData;
