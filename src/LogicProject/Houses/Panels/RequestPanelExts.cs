/*
 * Runs the panel for wishes. While the model has no house of type Request, the panel offers the
 * wishes in houseOptions; once one is chosen, it lists the pieces to buy. Refresh compares the
 * model with the child views and creates or unloads them, and model events lead back to it.
 * Choosing, trying out, buying and completing are sent as view events, so the panel changes only
 * after the model has answered.
 */
using Lantern;
using Tolvane.Merrowdale.Houses;

namespace Tolvane.Merrowdale.View;

/// <summary>Wishes to choose from, or the list of what the chosen one lacks.</summary>
public static class UIHouseRequestViewExt
{
    public static void OnInitialize(HouseGame game, HouseGameView gameView, UIHouseRequestView panel) => Refresh(game, gameView, panel);

    public static void OnViewDisplayChanged(HouseGame game, HouseGameView gameView, UIHouseRequestView panel, bool isDisplay)
    {
        panel.HouseSelectView?.OnViewDisplayChanged(isDisplay);
        panel.DecorSelectView?.OnViewDisplayChanged(isDisplay);
    }

    public static void OnHouseDecorEditEnd(HouseGame game, HouseGameView gameView, UIHouseRequestView panel) => panel.DecorSelectView?.OnHouseDecorEditEnd();

    public static void OnModelEventHouseChanged(HouseGame game, HouseGameView gameView, UIHouseRequestView panel, ModelEventHouseChangedData data) => Refresh(game, gameView, panel);

    public static void OnModelEventHouseOptionsChanged(HouseGame game, HouseGameView gameView, UIHouseRequestView panel, ModelEventHouseOptionsChangedData data)
    {
        // Refresh keeps a view that already exists, so the old one has to be unloaded and cleared
        // for the new wishes to appear.
        panel.anchorHouseSelectView!.Unload();
        panel.HouseSelectView = null;
        Refresh(game, gameView, panel);
    }

    public static void OnDisplayChanged(HouseGame game, HouseGameView gameView, UIHouseRequestView panel, bool isDisplay)
    {
        panel.GameObject.SetActive(isDisplay);
        // Refresh does nothing while the panel is hidden, so this catches up on what changed
        // meanwhile. It relies on IsDisplay being true by now.
        if (isDisplay)
            Refresh(game, gameView, panel);
    }

    private static void Refresh(HouseGame game, HouseGameView gameView, UIHouseRequestView panel)
    {
        if (!panel.IsDisplay)
            return;
        // The existence of the house is the only state that decides between the two views.
        bool isChoosing = game.houseManager.GetHouse(HouseType.Request) == null;
        if (isChoosing)
        {
            // The view of the other state goes first, and its reference is cleared so that it is
            // built anew when that state returns.
            panel.anchorDecorSelectView!.Unload();
            panel.DecorSelectView = null;
        }
        else
        {
            panel.anchorHouseSelectView!.Unload();
            panel.HouseSelectView = null;
        }
        // Options that are null and options that are empty both count as no wishes.
        panel.noContentPanel?.SetActive(isChoosing && game.houseManager.houseOptions is not { Length: > 0 });
        // The null checks let Refresh run on any event without building a view twice.
        if (isChoosing && panel.HouseSelectView == null && game.houseManager.houseOptions is { Length: > 0 })
        {
            panel.HouseSelectView = panel.anchorHouseSelectView!.AddOrGetChild<UIHouseSelectView>();
            panel.HouseSelectView?.Initialize(game, gameView, HouseCategory.Request);
        }
        else if (!isChoosing && panel.DecorSelectView == null)
        {
            panel.DecorSelectView = panel.anchorDecorSelectView!.AddOrGetChild<UIHouseRequestDecorSelectView>();
            panel.DecorSelectView?.Initialize(game, gameView, HouseCategory.Request);
        }
    }
}

public static class UIHouseSelectViewExt
{
    public static void OnInitialize(HouseGame game, HouseGameView gameView, UIHouseSelectView panel)
    {
        string[] options = game.houseManager.houseOptions ?? [];
        // This has to be assigned before the loop, which hands the same handler to each widget.
        panel.onHouseSelected = id => gameView.ViewEventHouseChosen?.Invoke(EventDataPool.instance.GetViewEventHouseChosenData(id));
        for (int i = 0; i < panel.selectWidgets.Length; i++)
        {
            // With three widgets and two options, the third widget is hidden and skipped. Options
            // beyond the number of widgets are not shown.
            panel.selectWidgets[i].GameObject.SetActive(i < options.Length);
            if (i >= options.Length)
                continue;
            panel.selectWidgets[i].Initialize(game, gameView, options[i]);
            panel.selectWidgets[i].onHouseSelected = panel.onHouseSelected;
        }
    }

    public static void OnUnload(HouseGame game, HouseGameView gameView, UIHouseSelectView panel)
    {
        foreach (UIHouseSelectWidget wish in panel.selectWidgets)
            wish.Unload();
    }
}

public static class UIHouseSelectWidgetExt
{
    public static void Initialize(HouseGame game, HouseGameView gameView, UIHouseSelectWidget wish, string houseTemplateId)
    {
        // The id has to belong to a template, as the lines below read it without a check.
        HouseTemplate house = HouseTemplate.GetById(houseTemplateId)!;
        wish.descText!.Text = house.reqDes;
        // Only the first unit is pictured, even if the house has several.
        wish.unitIcon?.Initialize(game, gameView, house.unitIds.FirstOrDefault());
        wish.houseRndr?.Render(game, gameView, houseTemplateId, isShowUnit: false, house: null);
    }

    public static void OnSelectButtonClick(HouseGame game, HouseGameView gameView, UIHouseSelectWidget wish) => wish.onHouseSelected?.Invoke(wish.HouseTemplateId!);
}

/// <summary>The pieces of a wish: tried out in the room, then bought. When none is missing the house can go to its owner.</summary>
public static class UIHouseRequestDecorSelectViewExt
{
    public static void OnInitialize(HouseGame game, HouseGameView gameView, UIHouseRequestDecorSelectView panel)
    {
        panel.slotWidget!.Initialize(game, gameView, HouseCategory.Request, HouseDecorType.None);
        panel.slotWidget.onDecorClick = id => Try(game, gameView, panel, id);
        Refresh(game, panel);
    }

    /// <summary>
    /// The caller has to store the result in panel.BuyWidget, as Try does, because Close does
    /// nothing while that is null.
    /// </summary>
    public static UIHouseDecorBuyWidget? OpenBuyWidget(HouseGame game, HouseGameView gameView, UIHouseRequestDecorSelectView panel, string decorId)
    {
        if (panel.anchorBuyWidget!.AddOrGetChild<UIHouseDecorBuyWidget>() is not { } widget)
            return null;
        widget.Initialize(game, gameView, decorId);
        widget.onBuyRequested = id =>
        {
            // Closing first removes the preview, so it is gone before the bought piece is
            // requested.
            Close(gameView, panel);
            gameView.ViewEventHouseDecorUnlockRequested?.Invoke(EventDataPool.instance.GetViewEventHouseDecorUnlockRequestedData(HouseType.Request, id, 0));
        };
        widget.onCloseRequested = () => Close(gameView, panel);
        return widget;
    }

    public static void OnHouseDecorEditEnd(HouseGame game, HouseGameView gameView, UIHouseRequestDecorSelectView panel) => Close(gameView, panel);

    public static void OnCompleteButtonClick(HouseGame game, HouseGameView gameView, UIHouseRequestDecorSelectView panel)
    {
        // The button stays pressable while it is grey, so the condition is checked here and the
        // player is told why nothing happens.
        if (!game.IsCanHouseComplete())
        {
            Panel.SayAt(panel.completeButton!, "House/Missing");
            return;
        }
        // The wish is completed only by the callback handed to the dialog, not by opening it.
        Panel.Open<HouseCompleteConfirmDialog>("houses/confirm", dialog => dialog.Initialize(
            game, gameView, () => gameView.ViewEventHouseRequestCompleted?.Invoke(EventDataPool.instance.GetViewEventHouseRequestCompletedData())));
    }

    public static void OnModelEventResourceUpdated(HouseGame game, HouseGameView gameView, UIHouseRequestDecorSelectView panel, ModelEventResourceUpdatedData data)
    {
        if (data.specType is SpecType.Honey or SpecType.Gems)
            panel.slotWidget!.Refresh();
    }

    public static void OnModelEventHouseDecorInstanceCreated(HouseGame game, HouseGameView gameView, UIHouseRequestDecorSelectView panel, ModelEventHouseDecorInstanceCreatedData data)
    {
        // A new piece changes both its slot and the number still missing, so the slots and the
        // button are refreshed.
        panel.slotWidget!.Refresh();
        Refresh(game, panel);
    }

    public static void OnModelEventHouseWatchAdUnlockCountChanged(HouseGame game, HouseGameView gameView, UIHouseRequestDecorSelectView panel, ModelEventHouseWatchAdUnlockCountChangedData data) =>
        panel.slotWidget!.Refresh();

    private static void Refresh(HouseGame game, UIHouseRequestDecorSelectView panel)
    {
        // The wish may be gone by now, and then text and button stay as they are.
        if (game.houseManager.GetHouse(HouseType.Request) is not { } house)
            return;
        int left = Wishes.Missing(house).Count();
        panel.descText!.Text = HouseTemplate.GetById(house.houseTemplateId)!.reqDes;
        // With two pieces missing the button is grey; with none it has its colours and gives a
        // short bounce, again at each refresh while nothing is missing.
        panel.completeButton!.GetComponent<Image>()!.Effect = left > 0 ? Effect.Grayscale : Effect.None;
        if (left == 0)
            Tween.Punch(panel.completeButton.Transform, 0.12f, 0.5f);
    }

    private static void Try(HouseGame game, HouseGameView gameView, UIHouseRequestDecorSelectView panel, string decorId)
    {
        // Only a piece that is still missing can be tried, so a click on one already in place does
        // nothing.
        if (game.houseManager.GetHouse(HouseType.Request) is not { } house || !Wishes.Missing(house).Contains(decorId))
            return;
        // Stored before the preview is requested, so that a Close from then on finds it and takes
        // the preview away.
        panel.BuyWidget = panel.OpenBuyWidget(decorId);
        gameView.ViewEventHouseDecorPreviewCreateRequested?.Invoke(
            EventDataPool.instance.GetViewEventHouseDecorPreviewCreateRequestedData(HouseType.Request, decorId, default, System.Numerics.Vector2.One));
    }

    private static void Close(HouseGameView? gameView, UIHouseRequestDecorSelectView panel)
    {
        // Makes repeated calls harmless, since buying, the close request and the end of an edit
        // all lead here.
        if (panel.BuyWidget == null)
            return;
        // Cleared before the event is raised, so a Close that follows from the event returns at
        // once and doesn't ask for the removal again.
        panel.BuyWidget = null;
        panel.anchorBuyWidget!.Unload();
        gameView?.ViewEventHouseDecorPreviewRemoveRequested?.Invoke(EventDataPool.instance.GetViewEventHouseDecorPreviewRemoveRequestedData(HouseType.Request));
    }
}
