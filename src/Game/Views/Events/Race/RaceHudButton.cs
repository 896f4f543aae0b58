/*
 * Ties the race button to its hooks: setup, the regular update, clicks, two race events and the
 * opening of an overlay are passed on with Game and GameView. Listen adds or removes the event
 * handlers, and OnUnload releases the three anchors.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Leads to the race while one is run.</summary>
public class RaceHudButton : HeadsUpDisplayButton
{
    public UIAnchor? anchorIcon, anchorAlert, anchorNew;
    public Label? timerText;
    public Animator? alertAnim;

    public override void OnInitialize() => this.Hook().Call(Game, GameView, this);

    public override void OnUpdateFourFPS(BaseGame game, BaseGameView gameView) => this.Hook().Call(Game, GameView, this);

    public override void OnButtonClick() => this.Hook().Call(Game, GameView, this);

    public override void OnUnload()
    {
        anchorIcon?.Unload();
        anchorAlert?.Unload();
        anchorNew?.Unload();
    }

    protected override void Listen(bool isListening)
    {
        Game!.ModelEventAuxRaceUpdated.Set(OnModelEventAuxRaceUpdated, isListening);
        Game.ModelEventRaceJournalUpdated.Set(OnModelEventRaceJournalUpdated, isListening);
        // Without an overlay view the method ends here, with the two model events above already
        // set.
        if (OverlaySubView.instance is not { } overlays)
            return;
        // Removed first in both cases, so that Listen(true) called twice still leaves one handler
        // and an opened overlay is reported once.
        overlays.onOpen -= OnOverlayOpen;
        if (isListening)
            overlays.onOpen += OnOverlayOpen;
    }

    private void OnModelEventAuxRaceUpdated(ModelEventAuxRaceUpdatedData data) => this.Hook().Call(Game, GameView, this, data);

    private void OnModelEventRaceJournalUpdated(ModelEventRaceJournalUpdatedData data) => this.Hook().Call(Game, GameView, this, data);

    private void OnOverlayOpen(UIOverlay overlay) => this.Hook().Call(Game, GameView, this, overlay);
}
