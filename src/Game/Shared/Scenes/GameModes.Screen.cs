using Lantern;
using Tolvane.Merrowdale.View;

namespace Tolvane.Merrowdale.Core;

/// <summary>Which mode is on the screen. Panels, counters and prizes ask here; nobody else keeps it.</summary>
public sealed partial class GameModes
{
    private BaseGameView? visited;

    /// <summary>The modes that are played; none between two scenes.</summary>
    public static GameModes? instance { get; set; }

    /// <summary>The mode that the player is in, or comes back to from a visit.</summary>
    public GameViewState state { get; private set; }

    public GardenGameView? gardenGameView => gardenGameAI.context.View;

    public YardGameView? yardGameView => yardGameAI.context.View;

    public HouseGameView? houseGameView => houseGameAI.context.View;

    /// <summary>What the player sees, also while a panel covers all of it.</summary>
    public BaseGameView? ShownView => visited ?? state switch
    {
        GameViewState.YardGame => yardGameView,
        GameViewState.HouseGame => houseGameView,
        _ => gardenGameView,
    };

    public BaseGame ShownGame => ShownView?.Game ?? gardenGame;

    private IEnumerable<BaseGameView> Views => new[] { gardenGameView, yardGameView, houseGameView, visited }.OfType<BaseGameView>();

    /// <summary>
    /// Shows the mode that the player goes to, and hides the others. The scene of an event's garden has no other place to go to.
    /// </summary>
    public void Show(GameViewState mode)
    {
        if (gardenGame is LTEGardenGame && mode != GameViewState.GardenGame)
            return;
        state = mode;
        if (visited != null)
            Leave();
        else
            ShowOne();
    }

    /// <summary>A place that is there only while the player is in it comes before the three modes. Its game shares their news.</summary>
    public void Visit(BaseGameView place)
    {
        visited = place;
        Follow(place);
        Join(place.Game!);
        ShowOne();
    }

    /// <summary>Back to where the player came from.</summary>
    public void Leave()
    {
        if (visited is not { } place)
            return;
        visited = null;
        Part(place.Game!);
        GameObject.Destroy(place.GameObject);
        ShowOne();
    }

    private void Follow(BaseGameView view)
    {
        view.ViewEventGameViewStateChangeRequested += data => Show(data.toState);
        view.ViewEventViewDisplayChangeRequested += data =>
        {
            foreach (BaseGameView one in Views)
                one.SetViewDisplay(data.requestId, data.isDisplay);
        };
    }

    private void ShowOne()
    {
        BaseGameView? shown = ShownView;
        foreach (BaseGameView view in Views)
            view.OnViewEventGameViewStateChangeRequested(view == shown);
    }
}
