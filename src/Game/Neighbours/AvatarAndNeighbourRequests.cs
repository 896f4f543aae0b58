/*
 * Defines the events by which the interface asks for changes to avatars and for actions on
 * neighbours, and the EventDataPool methods that supply them. The methods with parameters copy
 * them into the pooled object before returning it, while those for events without fields return it
 * as it comes. Unlike the events that report changes, these carry only the wanted value and no old
 * one.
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

/// <summary>
/// Names the wanted colour by defId, just as the face and hair requests do, so only the type of the
/// event tells a listener what to change.
/// </summary>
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
/// Has no fields of its own: the type alone is the message, and it does not say which avatar is
/// meant.
/// </summary>
public class ViewEventAvatarFinalizeData : EventData;

public class ViewEventNeighborInviteRequestedData : EventData
{
    public long neighborId;
}

public class ViewEventNeighborRerollRequestedData : EventData;

public class ViewEventNeighborExtendInviteData : EventData;

public class ViewEventNeighborSkipExtendInviteData : EventData;

public partial class EventDataPool
{
    public ViewEventAvatarFaceChangeData GetViewEventAvatarFaceChangeData(int avatarIndex, string defId)
    {
        // The object may have been used before, so both fields are set again here.
        ViewEventAvatarFaceChangeData data = GetFromPool<ViewEventAvatarFaceChangeData>();
        (data.avatarIndex, data.defId) = (avatarIndex, defId);
        return data;
    }

    public ViewEventAvatarHairChangeData GetViewEventAvatarHairChangeData(int avatarIndex, string defId)
    {
        ViewEventAvatarHairChangeData data = GetFromPool<ViewEventAvatarHairChangeData>();
        (data.avatarIndex, data.defId) = (avatarIndex, defId);
        return data;
    }

    public ViewEventAvatarHairColorChangeData GetViewEventAvatarHairColorChangeData(int avatarIndex, string defId)
    {
        ViewEventAvatarHairColorChangeData data = GetFromPool<ViewEventAvatarHairColorChangeData>();
        (data.avatarIndex, data.defId) = (avatarIndex, defId);
        return data;
    }

    public ViewEventAvatarSkinColorChangeData GetViewEventAvatarSkinColorChangeData(int avatarIndex, string defId)
    {
        ViewEventAvatarSkinColorChangeData data = GetFromPool<ViewEventAvatarSkinColorChangeData>();
        (data.avatarIndex, data.defId) = (avatarIndex, defId);
        return data;
    }

    /// <summary>
    /// There is nothing to overwrite, as the class declares no fields. If it gets one, this method
    /// must set it, or a value from an earlier use could show up.
    /// </summary>
    public ViewEventAvatarFinalizeData GetViewEventAvatarFinalizeData() => GetFromPool<ViewEventAvatarFinalizeData>();

    /// <summary>
    /// Passes on only the id, so the receiver has to find the pair of neighbours itself.
    /// </summary>
    public ViewEventNeighborInviteRequestedData GetViewEventNeighborInviteRequestedData(long neighborId)
    {
        ViewEventNeighborInviteRequestedData data = GetFromPool<ViewEventNeighborInviteRequestedData>();
        data.neighborId = neighborId;
        return data;
    }

    public ViewEventNeighborRerollRequestedData GetViewEventNeighborRerollRequestedData() => GetFromPool<ViewEventNeighborRerollRequestedData>();

    public ViewEventNeighborExtendInviteData GetViewEventNeighborExtendInviteData() => GetFromPool<ViewEventNeighborExtendInviteData>();

    public ViewEventNeighborSkipExtendInviteData GetViewEventNeighborSkipExtendInviteData() => GetFromPool<ViewEventNeighborSkipExtendInviteData>();
}
