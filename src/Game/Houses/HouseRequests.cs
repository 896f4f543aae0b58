/*
 * Carries the arguments of house events from the code that raises them to the code that handles
 * them: a category switch, a chosen house, or a request to place, move, flip, sort, preview or
 * remove decor and units. The classes are plain holders that check nothing, so checks of range and
 * existence fall to the handler. HouseSubView, for one, listens for the category event and passes
 * its data on to a rule. A houseType left unset equals HouseType.Request, the default of that
 * struct, so a forgotten assignment addresses that slot without an error.
 */
using System.Numerics;

namespace Tolvane.Merrowdale.EventsData;

/// <summary>
/// Carries both categories, so a handler can tell what to put away without having remembered it.
/// </summary>
public class ViewEventHouseDisplayCategoryChangedData : EventData
{
    public HouseCategory oldCategory;
    public HouseCategory newCategory;
}

public class ViewEventHouseChosenData : EventData
{
    public string houseTemplateId = "";
}

public class ViewEventHouseViewCreatedData : EventData
{
    public HouseType houseType;
}

public class ViewEventHouseViewRemovedData : EventData
{
    public HouseType houseType;
}

public class ViewEventHouseDecorUnlockRequestedData : EventData
{
    public HouseType houseType;
    public string decorTemplateId = "";
    public int decorIndex;
}

public class ViewEventHouseDecorCatalogUnlockRequestedData : EventData
{
    public string decorTemplateId = "";
}

public class ViewEventHouseRequestCompletedData : EventData;

public class ViewEventHouseDecorFlipRequestedData : EventData
{
    public HouseType houseType;
    /// <summary>
    /// Names one placed piece, where a template ID names a kind: two pieces of the same kind differ
    /// here.
    /// </summary>
    public long decorInstanceId;
}

public class ViewEventHouseUnitFlipRequestedData : EventData
{
    public HouseType houseType;
    public long decorInstanceId;
}

public class ViewEventHouseDecorInstanceCreateRequestedData : EventData
{
    public HouseType houseType;
    public string templateId = "";
    public Vector2 pos;
    /// <summary>
    /// Starts as (0, 0), not (1, 1), so the sender must set it even for a piece of normal size.
    /// </summary>
    public Vector2 scale;
}

public class ViewEventHouseDecorInstanceMoveRequestedData : EventData
{
    public HouseType houseType;
    public long decorInstanceId;
    public Vector2 pos;
}

public class ViewEventHouseDecorInstanceRemoveRequestedData : EventData
{
    public HouseType houseType;
    public long decorInstanceId;
}

public class ViewEventHouseDecorInstanceRemoveAllRequestedData : EventData
{
    public HouseType houseType;
}

public class ViewEventHouseDecorPreviewCreateRequestedData : EventData
{
    public HouseType houseType;
    public string decorTemplateId = "";
    public Vector2 pos;
    public Vector2 scale;
}

public class ViewEventHouseDecorPreviewRemoveRequestedData : EventData
{
    public HouseType houseType;
}

public class ViewEventHouseDecorSortingChangeRequestedData : EventData
{
    public HouseType houseType;
    public long decorInstanceId;
    public TolSortLayerType sortLayer;
    public int sortOrder;
}

public class ViewEventHouseUnitMoveRequestedData : EventData
{
    public HouseType houseType;
    public long houseUnitInstanceId;
    public Vector2 pos;
    public bool isFaceRight;
}

public class ViewEventSetDisplayHouseTypeData : EventData
{
    public HouseType houseType;
    public bool ignoreLock;
}

public class ViewEventHouseUnitInstanceCreateRequestedData : EventData
{
    public HouseType houseType;
    public string templateId = "";
    public Vector2 pos;
    public Vector2 scale;
}

public class ViewEventHouseUnitInstanceRemoveRequestedData : EventData
{
    public HouseType houseType;
    public long instanceId;
}
