/*
 * Holds the widgets of a purchase panel and the piece that it offers. Initialize stores the game,
 * view and decor ID and lets a hook fill the panel; Close hides it and releases its contents
 * through Unload.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Shows one piece of decor for sale: its picture, its price, and the hearts that the player gets for buying it.</summary>
public class UIHouseDecorBuyWidget : Component, IUnloadable
{
    public UIWidget? widget;
    public UIHouseDecorInfo? decorInfo;
    public UIChestInfo? rewardInfo;
    public Label? ownedCountText;
    public UIButton? closeButton;
    [Calls("OnBuyButtonClick")] public UICostButton? costButton;
    public Action<string>? onBuyRequested;
    public Action? onCloseRequested;

    public HouseGame? Game { get; private set; }

    public HouseGameView? GameView { get; private set; }

    public string? DecorId { get; private set; }

    public bool IsInitialized { get; set; }

    /// <summary>
    /// The properties are set before the hook runs, so code called from it can already read them
    /// from this widget.
    /// </summary>
    public void Initialize(HouseGame game, HouseGameView gameView, string decorId)
    {
        (Game, GameView, DecorId) = (game, gameView, decorId);
        this.Hook().Call(game, gameView, this, decorId);
    }

    public void Close()
    {
        widget?.Hide();
        Unload();
    }

    /// <summary>
    /// Also drops the callbacks, which Initialize doesn't set, so an owner that reuses the widget
    /// must assign them again.
    /// </summary>
    public virtual void Unload()
    {
        decorInfo?.Unload();
        rewardInfo?.Unload();
        costButton?.Unload();
        (onBuyRequested, onCloseRequested, Game, GameView, DecorId, IsInitialized) = (null, null, null, null, null, false);
    }
}
