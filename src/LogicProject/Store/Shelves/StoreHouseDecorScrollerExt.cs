/*
 * Builds the shop's furniture list and keeps it up to date. InitializeData fills DecorIds, a flat
 * list in which header texts stand among the furniture ids, and the grid callbacks GetCellCount,
 * GetCellPrefab and UpdateCell read that list by index. Refresh builds it again, but lays out the
 * grid anew only if the ids or their order have changed.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>
/// List of furniture: first the pieces that a bear wishes for, then all others. In both parts, pieces that cost honey come first, and cheap
/// ones before expensive ones.
/// </summary>
public static class StoreHouseDecorScrollerExt
{
    /// <summary>
    /// These text keys stand in DecorIds beside template ids. GetCellPrefab takes an entry for a
    /// header if no template has its id, so a key must never equal a template id.
    /// </summary>
    private const string WishedFor = "Shop/WishedFor", Others = "Shop/Others";

    public static void InitializeData(BaseGame game, BaseGameView gameView, StoreHouseDecorScroller list)
    {
        // False sorts before true, so the test for "not honey" puts honey first. Every piece sold
        // must have a cost here.
        string[] all = [.. Houses.Stock.SoldAllYear.Where(d => d.decorType == list.DecorType)
            .OrderBy(d => d.GetCost(game.houseManager)!.specType != SpecType.Honey).ThenBy(d => d.GetCost(game.houseManager)!.dropCount)
            .Select(static d => d.templateId)];
        // Intersect keeps the order of its first sequence, so the wished pieces stay sorted by
        // price, and wishes for another decorType drop out.
        string[] wished = [.. all.Intersect(Houses.Wishes.Open(game))];
        list.DecorIds.Clear();
        // Headers are added only if there is a wish to show. With a, b and c for sale and a wish
        // for b, the list is WishedFor, b, Others, a, c; without the wish it is just a, b, c.
        if (wished.Length > 0)
            list.DecorIds.AddRange([WishedFor, .. wished, Others]);
        list.DecorIds.AddRange(all.Except(wished));
        list.noDecorPanel?.SetActive(list.DecorIds.Count == 0);
    }

    public static void Refresh(BaseGame? game, BaseGameView gameView, StoreHouseDecorScroller list)
    {
        // The list isn't initialized yet, because the player hasn't opened it.
        if (game == null)
            return;
        // A copy is needed, because InitializeData clears and refills the same list.
        string[] before = [.. list.DecorIds];
        list.InitializeData();
        if (!before.SequenceEqual(list.DecorIds))
            list.InitializeGrid(isKeepPosition: true);
        list.RefreshAlerts();
    }

    public static void RefreshAlerts(BaseGame game, BaseGameView gameView, StoreHouseDecorScroller list) =>
        UIHouseDecorScrollerExt.RefreshCells(list);

    public static void RefreshAlert(BaseGame game, BaseGameView gameView, StoreHouseDecorScroller list, string decorId) =>
        list.RefreshAlerts();

    public static int GetCellCount(BaseGame game, BaseGameView gameView, StoreHouseDecorScroller list, VirtualGrid grid) =>
        list.DecorIds.Count;

    public static EnhancedGridCell? GetCellPrefab(BaseGame game, BaseGameView gameView, StoreHouseDecorScroller list, int dataIndex) =>
        HouseDecorTemplate.GetById(list.DecorIds[dataIndex]) == null ? list.headerPrefab : list.decorCellWithCostPrefab;

    public static void UpdateCell(BaseGame game, BaseGameView gameView, StoreHouseDecorScroller list, VirtualGrid grid, GridCell cell,
        int dataIndex, int repeatIndex, GridCellLayout cellLayout, GridGroupLayout groupLayout)
    {
        // The cell's type follows from the prefab that GetCellPrefab chose for this index, so a
        // cell of another type is a header.
        if (cell is not StoreHouseDecorCell piece)
        {
            cell.GameObject.GetComponentInChildren<Label>()!.Text = CommonUtil.LString(list.DecorIds[dataIndex]);
            return;
        }
        piece.Initialize(game, gameView, list.HouseTemplateId!, list.DecorIds[dataIndex]);
        piece.onClick = list.onDecorClick;
    }
}
