/*
 * Gives the documented example a form that the compiler checks. JarsPanel passes its game to the
 * list and the price button, and JarList fills its cells on request. ExamplePanelTests compares
 * the lines from the first class to the end with docs/panels.md, so any change there, even a
 * comment, must be made in both places.
 */
using Lantern;
using Tolvane;
using Tolvane.Merrowdale.Core;
using Tolvane.Merrowdale.Loot;
using Tolvane.Merrowdale.Model;
using Tolvane.Merrowdale.View;
using Tolvane.UI;

namespace Merrowdale.Tests.UI;

// The example of docs/panels.md, line by line.

public class JarsPanel : GamePanel<GardenGame, GardenGameView>
{
    public JarList? jars;
    public UICostButton? buy;

    public void Initialize(GardenGame game, GardenGameView? view)
    {
        Bind(game, view);
        jars!.OnInitialize(isDelayLoad: false, isKeepPosition: false);
        buy!.Initialize(game, view, new LootChest(SpecType.Gems, new IdleNum(15)));
    }

    protected void OnBuyClick() => RequestClose();
}

public class JarList : EnhancedGridScroller
{
    public GalleryCell? jar;

    public override int GetCellCount(VirtualGrid grid) => 100;

    public override EnhancedGridCell? GetCellPrefab(int dataIndex) => jar;

    public override void UpdateCell(VirtualGrid grid, GridCell cell, int dataIndex, int repeatIndex, GridCellLayout cellLayout,
        GridGroupLayout groupLayout) =>
        ((GalleryCell)cell).number!.Text = $"{dataIndex + 1}";
}
