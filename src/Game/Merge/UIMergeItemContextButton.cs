/*
 * Gives the action buttons one common life cycle: Initialize stores the item with its board, game
 * and view, and OnClick hands them to the rules. Which rules answer is decided by Rule, which each
 * subclass overrides, so the subclasses differ in their rules and extra widgets, not in this flow.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Base class of buttons that each carry out one action with the selected item.</summary>
public abstract class UIMergeItemContextButton : Component, IUnloadable
{
    [Calls("OnClick")] public UIButton? button;

    public MergeBoard? Board;
    public HouseGame? Game;
    public HouseGameView? GameView;

    public MergeItem? Item { get; private set; }

    public void Initialize(HouseGame game, HouseGameView gameView, MergeBoard board, MergeItem item)
    {
        (Item, Board, Game, GameView) = (item, board, game, gameView);
        InvokeOnInitialize();
    }

    public void OnClick() => InvokeOnClick();

    public virtual void Unload()
    {
        (Item, Board, Game, GameView) = (null, null, null, null);
        InvokeOnUnload();
    }

    /// <summary>
    /// Does nothing by default; only a button whose display changes with time, such as
    /// UIMergeItemContextButtonResetCd, needs to override it.
    /// </summary>
    public virtual void OnUpdateFourFPS(HouseGame game, HouseGameView gameView) { }

    protected abstract HookRef Rule(string method);

    private void InvokeOnInitialize() => Rule("OnInitialize").Call(Game, GameView, this, Item, Board);

    private void InvokeOnClick() => Rule("OnClick").Call(Game, GameView, this, Item, Board);

    private void InvokeOnUnload() => Rule("OnUnload").Call(Game, GameView, this, Item, Board);
}
