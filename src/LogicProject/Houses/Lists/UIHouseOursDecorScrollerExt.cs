/*
 * Builds one mixed list of free decor, unused pets and links to the shop. The type of an entry in
 * CellDatas decides everything later: a string is a decor id, a Pet is a pet and a HouseDecorType
 * is a shop link. GetCellPrefab and UpdateChildCell both switch on it, so a new sort of entry
 * needs a case in each. The filter view is created once by OnInitialize and asked whenever the
 * data is built.
 */
using Lantern;
using Tolvane.Merrowdale.Houses;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>
/// List of the player's stock of decor and pets, new pieces first. At its end, one cell for each kind of decor leads to the shop.
/// </summary>
public static class UIHouseOursDecorScrollerExt
{
    /// <summary>
    /// Marks an empty stock. It matches none of the entry types, so GetCellPrefab falls through to
    /// emptyPrefab.
    /// </summary>
    private static readonly object nothing = new();
    /// <summary>
    /// The order here is the order of the shop cells.
    /// </summary>
    private static readonly HouseDecorType[] places =
    [
        HouseDecorType.FloorItem, HouseDecorType.WallItem, HouseDecorType.Accessories, HouseDecorType.Wallpaper, HouseDecorType.Flooring
    ];

    public static void OnInitialize(HouseGame game, HouseGameView gameView, UIHouseOursDecorScroller list, bool isDelayLoad)
    {
        // An existing filter view is kept, so the chosen filters survive another initialization.
        if (list.FilterView != null || game.houseManager.GetHouse(list.HouseType) is not { } house)
            return;
        list.FilterView = list.anchorFilterView?.AddOrGetChild<UIHouseDecorFilterView>();
        list.FilterView?.Initialize(game, gameView, house, DecorFilter.All);
        // Goes back to the start of the list, as the old position means little once other pieces
        // are shown.
        list.FilterView?.onFilterChanged = () => list.InitializeGrid(isKeepPosition: false);
    }

    public static void InitializeData(HouseGame game, HouseGameView gameView, UIHouseOursDecorScroller list)
    {
        // Takes pieces that have a template, at least one free copy and a match in the filter.
        // Comparing with false lets everything through while there is no filter view.
        List<string?> ids = [];
        foreach (Dictionary<string, int> kind in game.houseManager.houseDecorOwnedCount.Values)
            ids.AddRange(kind.Keys.Where(id => HouseDecorTemplate.GetById(id) != null && Stock.Free(game, id, list.HouseType) > 0
                && list.FilterView?.IsInFilter(id) != false));
        list.SortDecorIds(game, ids);
        // False sorts before true, so unseen pieces come first. OrderBy is stable and keeps the
        // order from SortDecorIds within both groups: a seen, b unseen and c seen become b, a, c.
        // Pets follow if none of that template is used in the player's houses.
        list.CellDatas =
        [
            .. ids.OfType<string>().OrderBy(game.GetHouseDecorSeen),
            .. game.petManager.pets.Where(p => game.houseManager.GetPetUsedCount(p.templateId, HouseCategory.Ours) == 0
                && list.FilterView?.IsPetInFilter(p.templateId) != false),
        ];
        // Must run before the shop cells are added, or the list would not count as empty.
        if (list.CellDatas.Count == 0)
            list.CellDatas.Add(nothing);
        // For each kind of decor, add a cell that leads to the shop. If a filter is set, do so only if the shop sells a piece of this kind
        // that passes it.
        list.CellDatas.AddRange(
            places.Where(place => list.FilterView == null
                || Stock.SoldAllYear.Any(d => d.decorType == place && list.FilterView.IsInFilter(d.templateId))).Cast<object>());
    }

    public static void Refresh(HouseGame game, HouseGameView gameView, UIHouseOursDecorScroller list) =>
        list.InitializeGrid(isKeepPosition: true);

    public static void RefreshAlerts(HouseGame game, HouseGameView gameView, UIHouseOursDecorScroller list) =>
        UIHouseDecorScrollerExt.RefreshCells(list);

    /// <summary>
    /// Refreshes the active cells as a whole, not just the one with this id.
    /// </summary>
    public static void RefreshAlert(HouseGame game, HouseGameView gameView, UIHouseOursDecorScroller list, string decorId) =>
        list.RefreshAlerts();

    public static void OnModelEventOwnedPetUpdated(HouseGame game, HouseGameView gameView, UIHouseOursDecorScroller list,
        ModelEventOwnedPetUpdatedData data) => list.Refresh();

    /// <summary>
    /// Zero until the data has been built for the first time.
    /// </summary>
    public static int GetCellCount(HouseGame game, HouseGameView gameView, UIHouseOursDecorScroller list, VirtualGrid grid) =>
        list.CellDatas?.Count ?? 0;

    public static EnhancedGridCell? GetCellPrefab(HouseGame game, HouseGameView gameView, UIHouseOursDecorScroller list, int dataIndex) =>
        list.CellDatas![dataIndex] switch
        {
            string => list.decorCellPrefab,
            Pet => list.petCellPrefab,
            HouseDecorType =>
            list.getMorePrefab,
            _ => list.emptyPrefab
        };

    public static void UpdateChildCell(
        HouseGame game, HouseGameView gameView, UIHouseOursDecorScroller list, VirtualGrid grid, GridCell cell, int dataIndex,
        int repeatIndex, GridCellLayout cellLayout, GridGroupLayout groupLayout)
    {
        // Cell and entry must match as a pair. An index outside the list gives null, which fits no
        // case, so the cell is left alone; the cell for an empty stock needs no filling either.
        switch (cell, ArrayUtil.IsValidIndex(dataIndex, list.CellDatas!.Count) ? list.CellDatas[dataIndex] : null)
        {
            case (UIHouseDecorCell decor, string id):
                decor.Initialize(game, gameView, HouseCategory.Ours, id);
                decor.onClick = list.onDecorClick;
                break;
            case (UIHousePetCell pet, Pet owned):
                pet.Initialize(game, gameView, HouseCategory.Ours, owned.templateId);
                pet.onClick = list.onPetClick;
                break;
            case (UIHouseDecorGetMoreCell more, HouseDecorType kind):
                more.Initialize(game, gameView, kind);
                // Opens the store at the kind of decor that the clicked cell passes along.
                more.onClick = place => StoreViewExt.OpenAt(game, gameView, place);
                break;
        }
    }
}
