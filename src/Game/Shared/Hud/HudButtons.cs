/*
 * Connects single buttons of the heads-up display to hooks, which receive the garden game, its
 * view and the button. The boost, bears and post buttons leave initialization, updates and clicks
 * entirely to them. The garden and house buttons request another view state through an event of
 * the game view. They refresh their badges in OnUpdateFourFPS, which the display doesn't call
 * while it is hidden.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>The golden hour: what it would give, or how long it still runs.</summary>
public class AdBoostHudButton : HeadsUpDisplayButton
{
    public Label? boostText, durationText, activeTimeText;
    public GameObject? boostActivePanel;
    public Image? activeTimeBar;

    public override void OnInitialize() => this.Hook().Call(GardenGame, GardenGameView, this);

    public override void OnUpdateFourFPS(BaseGame game, BaseGameView gameView) => this.Hook().Call(GardenGame, GardenGameView, this);

    public override void OnButtonClick() => this.Hook().Call(GardenGame, GardenGameView, this);
}

/// <summary>Goes back to the garden.</summary>
public class ToGardenHudButton : HeadsUpDisplayButton
{
    public UIAnchor? anchorAlert;

    /// <summary>
    /// Without a subscriber, ?. skips the argument too, so no event data is requested from the
    /// pool.
    /// </summary>
    public override void OnButtonClick() =>
        GameView!.ViewEventGameViewStateChangeRequested?.Invoke(EventDataPool.instance.GetViewEventGameViewStateChangeRequestedData(GameViewState.GardenGame));

    /// <summary>
    /// If there is no delegate to ask, the alert counts as false and the badge is removed.
    /// </summary>
    public override void OnUpdateFourFPS(BaseGame game, BaseGameView gameView) => anchorAlert?.AddOrRemoveChild(game.IsHaveGardenAlert?.Invoke() ?? false);
}

/// <summary>Goes to the houses, with the number of things that wait there.</summary>
public class ToHouseHudButton : HeadsUpDisplayButton
{
    public UIAnchor? anchorAlertCount, anchorNew;

    public override void OnUnload() => anchorNew?.Unload();

    public override void OnButtonClick()
    {
        this.Hook().Call(GardenGame, GardenGameView, this);
        GameView!.ViewEventGameViewStateChangeRequested?.Invoke(EventDataPool.instance.GetViewEventGameViewStateChangeRequestedData(GameViewState.HouseGame));
    }

    public override void OnUpdateFourFPS(BaseGame game, BaseGameView gameView)
    {
        this.Hook().Call(GardenGame, GardenGameView, this);
        // A child in anchorNew takes the place of the number: with 3 alerts and such a child,
        // count is 0 and the number badge is removed. A missing game or delegate also gives 0.
        int count = anchorNew is { IsHaveChild: true } ? 0 : GardenGame?.GetHouseAlertCount?.Invoke() ?? 0;
        anchorAlertCount?.AddOrRemoveChild(count > 0);
        // Comes after AddOrRemoveChild, since the label is looked up in the child which that call
        // adds.
        if (count > 0)
            anchorAlertCount?.Child?.GameObject.GetComponentInChildren<Label>()?.Text = count.ToString(System.Globalization.CultureInfo.InvariantCulture);
    }
}

/// <summary>Leads to everything about the player's bears.</summary>
public class BearsHudButton : HeadsUpDisplayButton
{
    public UIAnchor? anchorAlert;

    /// <summary>How long the neighbours still stay.</summary>
    public GameObject? timerPanel;
    public Label? timerText;

    public override void OnInitialize() => this.Hook().Call(GardenGame, GardenGameView, this);

    public override void OnUpdateFourFPS(BaseGame game, BaseGameView gameView) => this.Hook().Call(GardenGame, GardenGameView, this);

    public override void OnButtonClick() => this.Hook().Call(GardenGame, GardenGameView, this);
}

/// <summary>Opens the page of days in a row.</summary>
public class PostHudButton : HeadsUpDisplayButton
{
    /// <summary>
    /// Can run more than once: the display initializes its built-in buttons again when the number
    /// of completed quests changes.
    /// </summary>
    public override void OnInitialize() => this.Hook().Call(GardenGame, GardenGameView, this);

    public override void OnUpdateFourFPS(BaseGame game, BaseGameView gameView) => this.Hook().Call(GardenGame, GardenGameView, this);

    public override void OnButtonClick() => this.Hook().Call(GardenGame, GardenGameView, this);
}
