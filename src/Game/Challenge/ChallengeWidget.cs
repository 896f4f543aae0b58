/*
 * Holds the game, view, season and challenge that a panel part works on; they are null until a
 * subclass calls Bind, and null again after Unload.
 */
using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>Base class for parts of the daily challenge's panel.</summary>
public abstract class ChallengeWidget : Component, IUnloadable
{
    public Action<string>? onButtonClick;

    public HouseGame? Game { get; private set; }

    public HouseGameView? GameView { get; private set; }

    public HouseChallengeEventDef? EventDef { get; private set; }

    public HouseChallengeDef? ChallengeDef { get; private set; }

    /// <summary>
    /// An override that still needs these references must use them before it calls this base
    /// method.
    /// </summary>
    public virtual void Unload() => (Game, GameView, EventDef, ChallengeDef) = (null, null, null, null);

    protected void Bind(HouseGame game, HouseGameView gameView, HouseChallengeEventDef eventDef, HouseChallengeDef def) =>
        (Game, GameView, EventDef, ChallengeDef) = (game, gameView, eventDef, def);
}
