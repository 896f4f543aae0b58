/*
 * Feeds a grid with accounts, leaving the data setup, cell count, choice of template and filling
 * of cells to hooks. Initialize hands over the data first and then runs OnInitialize, so the data
 * hook has run before the base class starts.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

public class ChooseAccountScroller : EnhancedGridScroller
{
    public ChooseAccountCell? cellPrefab;

    public Action<string>? onSelected;

    public string? CurPid { get; set; }

    public List<dbPlayer> Players { get; set; } = [];

    public void Initialize(List<dbPlayer> players, string? curPid, bool isDelayLoad, bool isKeepPosition)
    {
        InitializeData(players, curPid);
        OnInitialize(isDelayLoad, isKeepPosition);
    }

    public void InitializeData(List<dbPlayer> players, string? curPid) => this.Hook().Call(this, players, curPid);

    /// <summary>
    /// The base class goes first, so the hook runs after the base initialization; it gets
    /// isDelayLoad but not isKeepPosition.
    /// </summary>
    public override void OnInitialize(bool isDelayLoad, bool isKeepPosition)
    {
        base.OnInitialize(isDelayLoad, isKeepPosition);
        this.Hook().Call(this, isDelayLoad);
    }

    public override void OnPostInitialize()
    {
        base.OnPostInitialize();
        this.Hook().Call(this);
    }

    public override int GetCellCount(VirtualGrid grid) => this.Hook().Ask(0, this, grid);

    public override EnhancedGridCell? GetCellPrefab(int dataIndex) => this.Hook().Ask((EnhancedGridCell?)null, this, dataIndex);

    public override void UpdateCell(VirtualGrid grid, GridCell cell, int dataIndex, int repeatIndex, GridCellLayout cellLayout,
        GridGroupLayout groupLayout) =>
        this.Hook().Call(this, grid, cell, dataIndex, repeatIndex, cellLayout, groupLayout);

    public override void OnUnload()
    {
        (CurPid, onSelected) = (null, null);
        // Empties the list in place: whoever else holds the list assigned to Players sees it
        // emptied too.
        Players.Clear();
        base.OnUnload();
    }
}
