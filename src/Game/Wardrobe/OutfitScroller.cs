using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Everything that fits one place of the body.</summary>
public class OutfitScroller : TolEnhancedGridScroller
{
    public GearSlot GearSlot { get; private set; }

    public List<string> TemplateIds { get; } = [];

    public BaseGame? Game { get; private set; }

    public BaseGameView? GameView { get; private set; }

    public void Initialize(BaseGame game, BaseGameView? gameView, GearSlot outfitSlot, bool isDelayLoad)
    {
        (Game, GameView, GearSlot) = (game, gameView, outfitSlot);
        this.Hook("InitializeData").Call(game, gameView, this);
        OnInitialize(isDelayLoad, isKeepPosition: true);
    }

    public void Refresh() => this.Hook().Call(Game, GameView, this);

    public override void OnPostInitialize()
    {
        base.OnPostInitialize();
        this.Hook().Call(Game, GameView, this);
    }

    public override EnhancedGridCell? GetCellPrefab(int dataIndex) => this.Hook().Ask((EnhancedGridCell?)null, Game, GameView, this, dataIndex);

    public override int GetCellCount(VirtualGrid grid) => this.Hook().Ask(0, Game, GameView, this, grid);

    public override void UpdateChildCell(VirtualGrid grid, GridCell cell, int dataIndex, int repeatIndex, GridCellLayout cellLayout, GridGroupLayout groupLayout) =>
        this.Hook().Call(Game, GameView, this, grid, cell, dataIndex);

    public override void OnUnload()
    {
        (Game, GameView, GearSlot) = (null, null, GearSlot.None);
        TemplateIds.Clear();
        base.OnUnload();
    }
}
