using Tolvane.Merrowdale.View;

namespace Tolvane.Merrowdale.AI;

/// <summary>
/// The model, view and controller of one mode, as passed to the rules. The view is null when the game runs without a window.
/// </summary>
public class LogicContext(BaseGame game, BaseGameView? view, BaseGameAI ai)
{
    public BaseGame game = game;
    public BaseGameView? view = view;
    public BaseGameAI ai = ai;
}

/// <summary>
/// Typed access to the members of a context. The rules may replace these members, so they are cast at each access instead of once.
/// </summary>
public abstract class LogicContextTyped<TGame, TView, TAi> : LogicContext
    where TGame : BaseGame where TView : BaseGameView where TAi : BaseGameAI
{
    protected LogicContextTyped(TGame game, TView? view, TAi ai) : base(game, view, ai) { }

    public TGame Game => (TGame)game;

    public TView? View => (TView?)view;

    public TAi Ai => (TAi)ai;
}

public class GardenLogicContext(GardenGame game, GardenGameView? view, GardenGameAI ai) :
    LogicContextTyped<GardenGame, GardenGameView, GardenGameAI>(game, view, ai);
