using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Lists the decor and pets that the player owns and can place in a room. Filters can narrow the list.</summary>
public class UIHouseOursDecorScroller : DecorGridScroller
{
    public UIAnchor? anchorFilterView;
    public EnhancedGridCell? emptyPrefab, getMorePrefab;
    public UIHousePetCell? petCellPrefab;
    public UIHouseDecorCell? decorCellPrefab;
    public Action<string>? onDecorClick, onPetClick;

    public new HouseGame? Game => base.Game as HouseGame;

    public new HouseGameView? GameView => base.GameView as HouseGameView;

    /// <summary>One data object for each cell; the rules define its type.</summary>
    public List<object>? CellDatas { get; set; }

    public UIHouseDecorFilterView? FilterView { get; set; }

    public HouseType HouseType { get; private set; }

    public HashSet<string> SeenDecorIds { get; } = [];

    protected override string CellRule => "UpdateChildCell";

    public void Initialize(HouseGame game, HouseGameView gameView, HouseType houseType, bool isDelayLoad, bool isKeepPosition)
    {
        Bind(game, gameView);
        HouseType = houseType;
        OnInitialize(isDelayLoad, isKeepPosition);
    }

    /// <summary>Fills the grid. The entries are collected again each time, since what the player owns changes often.</summary>
    public override float InitializeGrid(bool isKeepPosition)
    {
        InitializeData();
        return base.InitializeGrid(isKeepPosition);
    }

    public void SortDecorIds(HouseGame game, List<string?>? decorIds) => decorIds?.Sort((a, b) => DecorSortCompare(game, a, b));

    /// <summary>Compares two kinds of decor by type, style and ID. Unknown IDs come last.</summary>
    public static int DecorSortCompare(HouseGame game, string? decorTemplateId1, string? decorTemplateId2)
    {
        HouseDecorTemplate? a = HouseDecorTemplate.GetById(decorTemplateId1), b = HouseDecorTemplate.GetById(decorTemplateId2);
        if (a == null || b == null)
            return (a == null).CompareTo(b == null);
        int order = a.decorSubType.CompareTo(b.decorSubType);
        if (order == 0)
            order = ((int)a.decorTag).CompareTo((int)b.decorTag);
        return order != 0 ? order : string.CompareOrdinal(a.templateId, b.templateId);
    }

    public override void OnUnload()
    {
        anchorFilterView?.Unload();
        (FilterView, onDecorClick, onPetClick) = (null, null, null);
        CellDatas?.Clear();
        SeenDecorIds.Clear();
        base.OnUnload();
    }

    protected override HookRef Rule(string method) => Hook.For<UIHouseOursDecorScroller>(method);
}
