/*
 * Follows the selection on one board view: Initialize subscribes to onItemSelect, each selection
 * goes to the rules with the stored game and board, and Unload unsubscribes.
 */
using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>Describes the selected item and offers the actions for it.</summary>
public class UIMergeItemDescriptionView : Component, IUnloadable
{
    public Label? titleText, desciptionText;
    public UIMergeItemInfoList? itemInfoList;
    public GameObject? itemInfoGroup, nothingChosenGroup;
    public List<UIMergeItemContextButton> contextButtons = [];

    public HouseGame? Game { get; private set; }

    public HouseGameView? GameView { get; private set; }

    public MergeBoard? Board { get; private set; }

    public UIMergeBoardView? BoardView { get; private set; }

    public void Initialize(HouseGame game, HouseGameView gameView, MergeBoard board, UIMergeBoardView boardView)
    {
        // Leaves the previous board view first. Otherwise a second Initialize would leave two
        // subscriptions, and one selection would run the rules twice.
        BoardView?.onItemSelect -= OnItemSelect;
        (Game, GameView, Board, BoardView) = (game, gameView, board, boardView);
        boardView.onItemSelect += OnItemSelect;
        this.Hook().Call(game, gameView, this, board);
    }

    public void OnItemSelect(uint item) => this.Hook().Call(Game, GameView, this, item, Board);

    public void Unload()
    {
        BoardView?.onItemSelect -= OnItemSelect;
        // The rules still need the references here, so these are cleared afterwards, even if the
        // rules throw.
        try { this.Hook().Call(Game, GameView, this, Board); }
        finally { (Game, GameView, Board, BoardView) = (null, null, null, null); }
    }
}
