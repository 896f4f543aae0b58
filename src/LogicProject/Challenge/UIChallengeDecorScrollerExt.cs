/*
 * Builds the mixed list from which the player furnishes the room of the day. InitializeData fills
 * list.CellDatas with entries whose runtime type tells what a row is: a string is an owned piece,
 * ForSale one to buy, Pet a pet, Header a caption, and two marker objects stand for the box and
 * the empty list. GetCellPrefab and UpdateChildCell rely on those types, so a new kind of entry
 * concerns all three methods.
 */
using Lantern;
using Tolvane.Merrowdale.Challenge;
using Tolvane.Merrowdale.Houses;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>The list of what the player can place in the room of the day.</summary>
public static class UIChallengeDecorScrollerExt
{
    private static readonly object boxOfTheDay = new(), nothing = new();

    /// <summary>
    /// Wraps the id because a bare string in CellDatas already means an owned piece, with another
    /// prefab and click handler.
    /// </summary>
    private sealed record ForSale(string DecorId);

    private sealed record Header(string Term);

    public static void OnInitialize(HouseGame game, HouseGameView gameView, UIChallengeDecorScroller list, bool isDelayLoad)
    {
        // Once a filter is attached, later calls stop here. Without a room FilterView stays null,
        // so a later call can still attach it.
        if (list.FilterView != null || game.houseManager.GetHouse(list.HouseType) is not { } house)
            return;
        list.FilterView = list.anchorFilterView?.AddOrGetChild<UIHouseDecorFilterView>();
        list.FilterView?.Initialize(game, gameView, house, DecorFilter.All);
        list.FilterView?.onFilterChanged = () => list.InitializeGrid(isKeepPosition: false);
    }

    /// <summary>
    /// Fills the list, in this order: the box of the day, owned pieces in the required style, other owned pieces, pets, pieces for sale.
    /// </summary>
    public static void InitializeData(HouseGame game, HouseGameView gameView, UIChallengeDecorScroller list)
    {
        // Without a task the style is None, which no tag matches: all owned pieces then go under
        // House/AllKinds and none are for sale.
        HouseDecorTags style = list.ChallengeDef?.GetRequiredTagType() ?? HouseDecorTags.None;
        // With no filter the call yields null, and null != false is true, so every piece passes.
        bool IsShown(HouseDecorTemplate piece) => list.FilterView?.IsInFilter(piece.templateId) != false;
        HouseDecorTemplate[] owned = [
            .. LoadedData.Get<HouseDecorTemplateModel>().All.Where(d => Stock.Free(game, d.templateId, HouseType.Event) > 0 && IsShown(d))];
        list.CellDatas.Clear();
        // IsKept may first replace the stored box if the task has changed, so a box kept for the
        // previous task doesn't hide the new one.
        if (!DayBox.IsKept(game) && list.FilterView?.IsLootboxInFilter("") != false)
            list.CellDatas.Add(boxOfTheDay);
        Add(game, list, "HouseDecorTag/" + style, isCompareCost: false, owned.Where(d => (d.decorTag & style) != 0), static id => id);
        Add(game, list, "House/AllKinds", isCompareCost: false, owned.Where(d => (d.decorTag & style) == 0), static id => id);
        Pet[] pets = [.. game.petManager.pets.Where(p => game.houseManager.GetPetUsedCount(p.templateId, HouseCategory.Event) == 0
            && list.FilterView?.IsPetInFilter(p.templateId) != false)];
        if (pets.Length > 0)
            list.CellDatas.AddRange([new Header("HouseDecorSubType/Pets"), .. pets]);
        // Needs an owned count of 0: a piece that is owned but has no free copy is in neither the
        // owned groups nor this one.
        Add(game, list, "House/Buy", isCompareCost: true,
            RoomJudge.Catalogue.Where(d => (d.decorTag & style) != 0 && game.houseManager.GetHouseDecorOwnedCount(d.templateId) == 0
                && IsShown(d)), static id => new ForSale(id));
        if (list.CellDatas.Count == 0)
            list.CellDatas.Add(nothing);
    }

    private static void Add(HouseGame game, UIChallengeDecorScroller list, string term, bool isCompareCost,
        IEnumerable<HouseDecorTemplate> pieces, Func<string, object> make)
    {
        // An empty group adds no header. Otherwise the ids are sorted before make turns them into
        // entries; two ids add three entries, the header first.
        List<string?> ids = [.. pieces.Select(static d => d.templateId)];
        if (ids.Count == 0)
            return;
        list.SortDecorIds(game, ids, isCompareCost);
        list.CellDatas.AddRange([new Header(term), .. ids.OfType<string>().Select(make)]);
    }

    public static void Refresh(HouseGame game, HouseGameView gameView, UIChallengeDecorScroller list) =>
        list.InitializeGrid(isKeepPosition: true);

    public static void RefreshAlerts(HouseGame game, HouseGameView gameView, UIChallengeDecorScroller list) =>
        UIHouseDecorScrollerExt.RefreshCells(list);

    public static void RefreshAlert(HouseGame game, HouseGameView gameView, UIChallengeDecorScroller list, string decorId) =>
        list.RefreshAlerts();

    public static void OnModelEventOwnedPetUpdated(HouseGame game, HouseGameView gameView, UIChallengeDecorScroller list,
        ModelEventOwnedPetUpdatedData data) => list.Refresh();

    public static int GetCellCount(HouseGame game, HouseGameView gameView, UIChallengeDecorScroller list, VirtualGrid grid) =>
        list.CellDatas.Count;

    /// <summary>
    /// The markers match no typed arm and reach the last one, where boxOfTheDay is recognised by
    /// reference.
    /// </summary>
    public static EnhancedGridCell? GetCellPrefab(HouseGame game, HouseGameView gameView, UIChallengeDecorScroller list,
        int dataIndex) => list.CellDatas[dataIndex] switch
        {
            string => list.decorCellPrefab,
            ForSale => list.decorCellWithCostPrefab,
            Pet => list.petCellPrefab,
            Header => list.headerPrefab,
            var other => other == boxOfTheDay ? list.gachaPrefab : list.emptyPrefab,
        };

    public static void UpdateChildCell(
        HouseGame game, HouseGameView gameView, UIChallengeDecorScroller list, VirtualGrid grid, GridCell cell, int dataIndex,
        int repeatIndex, GridCellLayout cellLayout, GridGroupLayout groupLayout)
    {
        // An index out of range gives null, which only the box case accepts, as it ignores the
        // data; other cells are left as they are.
        switch (cell, ArrayUtil.IsValidIndex(dataIndex, list.CellDatas.Count) ? list.CellDatas[dataIndex] : null)
        {
            case (UIChallengeGachaCell box, _): box.Initialize(game, gameView); break;
            case (_, Header header): cell.GameObject.GetComponentInChildren<Label>()?.Text = CommonUtil.LString(header.Term); break;
            case (UIHousePetCell pet, Pet owned):
                pet.Initialize(game, gameView, HouseCategory.Event, owned.templateId);
                pet.onClick = list.onPetClick;
                break;
            // Pieces for sale and owned ones share a cell class, so the entry's type alone selects
            // the click handler.
            case (UIHouseDecorCell piece, ForSale sale):
                piece.Initialize(game, gameView, HouseCategory.Event, sale.DecorId);
                piece.onClick = list.onBuyDecorClick;
                break;
            case (UIHouseDecorCell piece, string id):
                piece.Initialize(game, gameView, HouseCategory.Event, id);
                piece.onClick = list.onDecorClick;
                break;
        }
    }
}
