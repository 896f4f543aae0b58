/*
 * Shows one of two child panels, depending on whether a house for a wish exists: the choice of
 * wishes if not, the pieces for the chosen wish if so. Every handler that may change this ends in
 * Refresh, which unloads the panel that no longer fits and creates the other if its field is null.
 * HouseSelectView and DecorSelectView must therefore be cleared whenever their anchors are
 * unloaded.
 */
namespace Tolvane.Merrowdale.View;

/// <summary>The panel with the wishes to choose from or, once the player has chosen one, with the pieces for it.</summary>
public static class UIHouseRequestViewExt
{
    public static void OnInitialize(HouseGame game, HouseGameView gameView, UIHouseRequestView panel) => Refresh(game, gameView, panel);

    public static void OnViewDisplayChanged(HouseGame game, HouseGameView gameView, UIHouseRequestView panel, bool isDisplay)
    {
        panel.HouseSelectView?.OnViewDisplayChanged(isDisplay);
        panel.DecorSelectView?.OnViewDisplayChanged(isDisplay);
    }

    public static void OnHouseDecorEditEnd(HouseGame game, HouseGameView gameView, UIHouseRequestView panel) =>
        panel.DecorSelectView?.OnHouseDecorEditEnd();

    public static void OnModelEventHouseChanged(HouseGame game, HouseGameView gameView, UIHouseRequestView panel,
        ModelEventHouseChangedData data) => Refresh(game, gameView, panel);

    public static void OnModelEventHouseOptionsChanged(HouseGame game, HouseGameView gameView, UIHouseRequestView panel,
        ModelEventHouseOptionsChangedData data)
    {
        // Refresh keeps a choice panel that already exists, so the old one has to go first or it
        // would still show the former options.
        panel.anchorHouseSelectView!.Unload();
        panel.HouseSelectView = null;
        Refresh(game, gameView, panel);
    }

    public static void OnDisplayChanged(HouseGame game, HouseGameView gameView, UIHouseRequestView panel, bool isDisplay)
    {
        panel.GameObject.SetActive(isDisplay);
        // Catches up on changes that came while the panel was hidden, when Refresh returns early.
        // IsDisplay must already be true here.
        if (isDisplay)
            Refresh(game, gameView, panel);
    }

    private static void Refresh(HouseGame game, HouseGameView gameView, UIHouseRequestView panel)
    {
        if (!panel.IsDisplay)
            return;
        bool isChoosing = game.houseManager.GetHouse(HouseType.Request) == null;
        if (isChoosing)
        {
            panel.anchorDecorSelectView!.Unload();
            panel.DecorSelectView = null;
        }
        else
        {
            panel.anchorHouseSelectView!.Unload();
            panel.HouseSelectView = null;
        }
        // While choosing without valid options, only the notice is switched on and no choice panel
        // is created. Once a house exists, the options no longer matter.
        bool isAnythingWished = Houses.Wishes.AreValid(game.houseManager.houseOptions);
        panel.noContentPanel?.SetActive(isChoosing && !isAnythingWished);
        if (isChoosing && panel.HouseSelectView == null && isAnythingWished)
        {
            panel.HouseSelectView = panel.anchorHouseSelectView!.AddOrGetChild<UIHouseSelectView>();
            panel.HouseSelectView?.Initialize(game, gameView, HouseCategory.Request);
        }
        else if (!isChoosing && panel.DecorSelectView == null)
        {
            // If no child could be made, the field stays null and the next Refresh tries again.
            panel.DecorSelectView = panel.anchorDecorSelectView!.AddOrGetChild<UIHouseRequestDecorSelectView>();
            panel.DecorSelectView?.Initialize(game, gameView, HouseCategory.Request);
        }
    }
}
