using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>A list whose content is chosen by the rules: the entries, the kind of cell for each entry, and what the cell shows.</summary>
public abstract class RuledGridScroller : TolEnhancedGridScroller
{
    public BaseGame? Game { get; private set; }

    public BaseGameView? GameView { get; private set; }

    /// <summary>Name of the rule that fills a cell.</summary>
    protected virtual string CellRule => "UpdateCell";

    /// <summary>Lets the rules prepare the list before it is bound to a game.</summary>
    public void PreInitialize() => Rule(nameof(PreInitialize)).Call(Game, GameView, this);

    public virtual void InitializeData() => Rule("InitializeData").Call(Game, GameView, this);

    public virtual void Refresh() => Rule("Refresh").Call(Game, GameView, this);

    public override void OnInitialize(bool isDelayLoad, bool isKeepPosition)
    {
        base.OnInitialize(isDelayLoad, isKeepPosition);
        InitializedByRule(isDelayLoad, isKeepPosition);
    }

    public override void OnPostInitialize() => Rule("OnPostInitialize").Call(Game, GameView, this);

    public override int GetCellCount(VirtualGrid grid) => Rule("GetCellCount").Ask(0, Game, GameView, this, grid);

    public override EnhancedGridCell? GetCellPrefab(int dataIndex) =>
        Rule("GetCellPrefab").Ask((EnhancedGridCell?)null, Game, GameView, this, dataIndex);

    public override void UpdateChildCell(VirtualGrid grid, GridCell cell, int dataIndex, int repeatIndex, GridCellLayout cellLayout,
        GridGroupLayout groupLayout) =>
        Rule(CellRule).Call(Game, GameView, this, grid, cell, dataIndex, repeatIndex, cellLayout, groupLayout);

    /// <summary>Compiles the calls to the rules in advance, so that the first opening of the list isn't slow.</summary>
    internal void LearnRules()
    {
        Rule("InitializeData").WarmUp<Action<BaseGame?, BaseGameView?, RuledGridScroller>>();
        Rule("OnInitialize").WarmUp<Action<BaseGame?, BaseGameView?, RuledGridScroller, bool>>();
        Rule("GetCellCount").WarmUp<Func<BaseGame?, BaseGameView?, RuledGridScroller, VirtualGrid, int>>();
        Rule("GetCellPrefab").WarmUp<Func<BaseGame?, BaseGameView?, RuledGridScroller, int, EnhancedGridCell?>>();
        Rule(CellRule).WarmUp<Action<BaseGame?, BaseGameView?, RuledGridScroller, VirtualGrid, GridCell, int, int, GridCellLayout,
            GridGroupLayout>>();
    }

    public override void OnUnload()
    {
        base.OnUnload();
        EventBinding.Stop(this);
        (Game, GameView) = (null, null);
    }

    protected abstract HookRef Rule(string method);

    /// <summary>
    /// Calls the rule that initializes the list. Overridden by lists whose rule also takes <paramref name="isKeepPosition"/>.
    /// </summary>
    protected virtual void InitializedByRule(bool isDelayLoad, bool isKeepPosition) =>
        Rule("OnInitialize").Call(Game, GameView, this, isDelayLoad);

    protected void Bind(BaseGame game, BaseGameView? gameView)
    {
        (Game, GameView) = (game, gameView);
        EventBinding.Start(this, game, gameView);
    }

    /// <summary>Binds the list to the game, lets the rules choose its content, and shows it.</summary>
    protected void Fill(BaseGame game, BaseGameView? gameView, bool isDelayLoad, bool isKeepPosition)
    {
        Bind(game, gameView);
        InitializeData();
        OnInitialize(isDelayLoad, isKeepPosition);
    }
}

/// <summary>A list of decor. The rules are told when it is shown and hidden, and mark the pieces that are new to the player.</summary>
public abstract class DecorGridScroller : RuledGridScroller
{
    public void OnDisplay() => Rule("OnDisplay").Call(Game, GameView, this);

    public void OnHide() => Rule("OnHide").Call(Game, GameView, this);

    public void RefreshAlerts() => Rule("RefreshAlerts").Call(Game, GameView, this);

    public void RefreshAlert(string templateId) => Rule("RefreshAlert").Call(Game, GameView, this, templateId);
}

/// <summary>A short list: all cells are created at once.</summary>
public abstract class ShortRuledGridScroller : RuledGridScroller
{
    protected ShortRuledGridScroller() => (cellAnchorPrefab, cellDelay) = (new TolAssetPrefab(), 0);

    public List<object> CellDatas { get; set; } = [];

    public override void OnUnload()
    {
        base.OnUnload();
        CellDatas = [];
    }
}
