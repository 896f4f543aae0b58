/*
 * Connects the house panel's events to hooks for the challenge. Overrides pass on the game, the
 * view and the event's data, some after the base class has reacted. EachFrame drives the regular
 * update through a ticker. EventDef, ChallengeDef and the two child views are only stored here and
 * are set from outside the class.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>The panel of the house challenge: the task of the day, or the room that is being furnished for it.</summary>
public class UIHouseChallengeView : UIHouseView
{
    public UIAnchor? anchorChallengeEventView, anchorChallengeDesignView;

    private Ticker tickFourFPS = Ticker.FourFPS;

    public HouseChallengeEventDef? EventDef { get; set; }

    public HouseChallengeDef? ChallengeDef { get; set; }

    public UIChallengeEventView? EventView { get; set; }

    public UIChallengeDesignView? DesignView { get; set; }

    public override void OnInitialize() => this.Hook().Call(Game, GameView, this);

    public override void OnUnload() => this.Hook().Call(Game, GameView, this);

    /// <summary>
    /// Hides the base method instead of overriding it: a call through a UIHouseView reference
    /// reaches the base version, while EachFrame below reaches this one.
    /// </summary>
    public new void OnUpdateFourFPS() => this.Hook().Call(Game, GameView, this);

    public override void OnViewEventHouseDisplayCategoryChanged(ViewEventHouseDisplayCategoryChangedData data)
    {
        // The base class reacts first, so the hook sees the panel already updated.
        base.OnViewEventHouseDisplayCategoryChanged(data);
        this.Hook().Call(Game, GameView, this, data);
    }

    /// <summary>
    /// Unlike the category change above, this does not call the base version, nor do the two edit
    /// methods below; the hook alone responds.
    /// </summary>
    public override void OnDisplayChanged(bool isDisplay) => this.Hook().Call(Game, GameView, this, isDisplay);

    public override void OnHouseDecorEditStart(long instanceId) => this.Hook().Call(Game, GameView, this, instanceId);

    public override void OnHouseDecorEditEnd() => this.Hook().Call(Game, GameView, this);

    public override void OnModelEventHouseDecorUsedCountChanged(ModelEventHouseDecorUsedCountChangedData data)
    {
        base.OnModelEventHouseDecorUsedCountChanged(data);
        this.Hook().Call(Game, GameView, this, data);
    }

    public override void OnModelEventHouseDecorInstanceCreated(ModelEventHouseDecorInstanceCreatedData data)
    {
        base.OnModelEventHouseDecorInstanceCreated(data);
        this.Hook().Call(Game, GameView, this, data);
    }

    public override void OnModelEventHouseItemFlipped(HouseType houseType, long decorInstanceId) =>
        this.Hook().Call(Game, GameView, this, houseType, decorInstanceId);

    public override void OnHouseModelEventUnitEntered(HouseModelEventUnitEnteredData data)
    {
        base.OnHouseModelEventUnitEntered(data);
        this.Hook().Call(Game, GameView, this, data);
    }

    public override void OnHouseModelEventUnitExited(HouseModelEventUnitExitedData data)
    {
        base.OnHouseModelEventUnitExited(data);
        this.Hook().Call(Game, GameView, this, data);
    }

    protected override void EachFrame()
    {
        // The null check comes first, so the ticker does not advance without a game. The ticker's
        // out value is ignored, so a long frame still causes a single update.
        if (Game != null && tickFourFPS.Advance(Clock.Delta, out _))
            OnUpdateFourFPS();
    }
}
