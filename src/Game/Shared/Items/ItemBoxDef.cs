namespace Tolvane.Merrowdale.Template;

public enum ItemBoxMode { Single = 0, Multi = 1 }

/// <summary>A place where items are collected: a floor's tips, the till, the honey pots.</summary>
public class ItemBoxDef
{
    public const string MAMA_BEAR_ITEM_BOX_ID = "MamaBearItemBox";
    public const string MAMA_BEAR_ITEM_BOX_PLACEMENT_ID = "PlacementMamaBearItemBox";

    public string itemBoxId = "";
    public string placementId = "";
    public ItemBoxMode mode;
    public SpecType specType;
    public int startCapacity;
    public TolAssetPrefab? viewPrefab;
    public TolAssetPrefab? itemPrefab;
}
