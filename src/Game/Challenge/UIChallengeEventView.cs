/*
 * Hosts the widgets for the day's challenge and leaves their set-up to a rule. Initialize stores
 * the context, starts the event binding and calls the rule, which must cope with a null season or
 * challenge. Unload undoes this, and also drops the callbacks, so they must be set again before
 * the view is reused.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Shows the day's challenge: its task, other players' rooms to rate, and a loot box.</summary>
public class UIChallengeEventView : Component, IUnloadable
{
    public UIAnchor? anchorEmpty, anchorLoading, anchorGachaWidget, anchorEnterWidget, anchorVoteStartWidget;

    public Action<string>? onChallengeEnter, onChallengeVoteStart;

    public HouseGame? Game { get; private set; }

    public HouseGameView? GameView { get; private set; }

    public HouseChallengeEventDef? EventDef { get; private set; }

    public HouseChallengeDef? ChallengeDef { get; private set; }

    public UIChallengeInfoGacha? GachaWidget { get; set; }

    public UIChallengeEnterWidget? EnterWidget { get; set; }

    public UIChallengeVoteStartWidget? VoteStartWidget { get; set; }

    public void Initialize(HouseGame game, HouseGameView gameView, HouseChallengeEventDef? eventDef, HouseChallengeDef? challengeDef)
    {
        (Game, GameView, EventDef, ChallengeDef) = (game, gameView, eventDef, challengeDef);
        // Follows the assignment above, so that a handler finds the game and challenge set, and
        // precedes the rule, so that events raised by it can reach this view.
        EventBinding.Start(this, game, gameView);
        this.Hook().Call(game, gameView, this, eventDef, challengeDef);
    }

    /// <summary>
    /// Does nothing while there is no vote widget.
    /// </summary>
    public void OnUpdateFourFPS() => VoteStartWidget?.OnUpdateFourFPS();

    public void Unload()
    {
        // Stops events first, so that no handler runs while the anchors and references are being
        // cleared.
        EventBinding.Stop(this);
        foreach (UIAnchor? anchor in new[] { anchorEmpty, anchorLoading, anchorGachaWidget, anchorEnterWidget, anchorVoteStartWidget })
            anchor?.Unload();
        (EventDef, ChallengeDef, GachaWidget, EnterWidget, VoteStartWidget, onChallengeEnter, onChallengeVoteStart) = (null, null, null,
            null, null, null, null);
        (Game, GameView) = (null, null);
    }
}
