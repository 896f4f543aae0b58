/*
 * Shows the item selected on the merge board and the buttons for acting on it, leaving the
 * behaviour to rules reached through hooks. The description view listens to the board view's
 * onItemSelect from Initialize until Unload and passes each selection on. A context button holds
 * its own item and board, which Initialize must set before a click has anything to work on. Its
 * base class calls the rules, and the subclasses say through Rule which type's rules those are.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>What the selected item is, and what can be done with it.</summary>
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
        // Detaches from the board view of an earlier Initialize before the property is
        // overwritten. Otherwise, initialising twice with the same view would run OnItemSelect
        // twice per selection, and a replaced view would keep calling this one. On the first call
        // BoardView is null and nothing happens.
        BoardView?.onItemSelect -= OnItemSelect;
        (Game, GameView, Board, BoardView) = (game, gameView, board, boardView);
        boardView.onItemSelect += OnItemSelect;
        this.Hook().Call(game, gameView, this, board);
    }

    public void OnItemSelect(uint item) => this.Hook().Call(Game, GameView, this, item, Board);

    public void Unload()
    {
        BoardView?.onItemSelect -= OnItemSelect;
        // The rule runs while the four properties are still set, so it can use them to clean up;
        // the finally block drops the references even if it throws.
        try { this.Hook().Call(Game, GameView, this, Board); }
        finally { (Game, GameView, Board, BoardView) = (null, null, null, null); }
    }
}

/// <summary>Something that can be done with the selected item.</summary>
public abstract class UIMergeItemContextButton : Component, IUnloadable
{
    public UIButton? button;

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

    public virtual void OnUpdateFourFPS(HouseGame game, HouseGameView gameView) { }

    /// <summary>
    /// Binds a method name to the rules of the concrete button type. The base class passes
    /// "OnInitialize", "OnClick" or "OnUnload", so a new kind of button only has to name itself
    /// here to get all three.
    /// </summary>
    protected abstract HookRef Rule(string method);

    /// <summary>
    /// Paired with the removal in Deactivated, so a button switched off and on again still handles
    /// a click once.
    /// </summary>
    protected override void Activated() => button?.onClick.AddListener(OnClick);

    protected override void Deactivated() => button?.onClick.RemoveListener(OnClick);

    private void InvokeOnInitialize() => Rule("OnInitialize").Call(Game, GameView, this, Item, Board);

    private void InvokeOnClick() => Rule("OnClick").Call(Game, GameView, this, Item, Board);

    private void InvokeOnUnload() => Rule("OnUnload").Call(Game, GameView, this, Item, Board);
}

public class UIMergeItemContextButtonClaim : UIMergeItemContextButton
{
    public UIChestInfoList? lootInfoList;

    protected override HookRef Rule(string method) => Hook.For<UIMergeItemContextButtonClaim>(method);
}

public class UIMergeItemContextButtonDelete : UIMergeItemContextButton
{
    protected override HookRef Rule(string method) => Hook.For<UIMergeItemContextButtonDelete>(method);
}

public class UIMergeItemContextButtonEvolve : UIMergeItemContextButton
{
    public UICostButton? costButton;

    protected override HookRef Rule(string method) => Hook.For<UIMergeItemContextButtonEvolve>(method);
}

public class UIMergeItemContextButtonResetCd : UIMergeItemContextButton
{
    public UICostButton? costButton;
    public SpecType costSpec;
    public Label? cooldownText;

    /// <summary>
    /// Ignores its parameters and uses the game and view stored by Initialize.
    /// </summary>
    public override void OnUpdateFourFPS(HouseGame game, HouseGameView gameView) => this.Hook().Call(Game, GameView, this);

    protected override HookRef Rule(string method) => Hook.For<UIMergeItemContextButtonResetCd>(method);
}

public class UIMergeItemContextButtonSell : UIMergeItemContextButton
{
    public UIChestInfoList? lootInfoList;

    protected override HookRef Rule(string method) => Hook.For<UIMergeItemContextButtonSell>(method);
}

public class UIMergeItemContextButtonUnlock : UIMergeItemContextButton
{
    public UICostButton? costButton;
    public SpecType costSpec;

    protected override HookRef Rule(string method) => Hook.For<UIMergeItemContextButtonUnlock>(method);
}
