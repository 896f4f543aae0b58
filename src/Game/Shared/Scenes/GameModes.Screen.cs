using Lantern;
using Tolvane.Merrowdale.View;

namespace Tolvane.Merrowdale.Core;

/// <summary>Keeps track of which mode is on the screen, for panels, counters and rewards.</summary>
public sealed partial class GameModes
{
    private BaseGameView? visited;

    /// <summary>The modes of the current scene; null between two scenes.</summary>
    public static GameModes? instance { get; set; }

    /// <summary>The mode that the player is in, or returns to after a visit.</summary>
    public GameViewState state { get; private set; }

    public GardenGameView? gardenGameView => gardenGameAI.context.View;

    public YardGameView? yardGameView => yardGameAI.context.View;

    public HouseGameView? houseGameView => houseGameAI.context.View;

    /// <summary>The view on the screen: the visited place or, if there is none, the current mode. A panel may cover it.</summary>
    public BaseGameView? ShownView => visited ?? state switch
    {
        GameViewState.YardGame => yardGameView,
        GameViewState.HouseGame => houseGameView,
        _ => gardenGameView,
    };

    public BaseGame ShownGame => ShownView?.Game ?? gardenGame;

    private IEnumerable<BaseGameView> Views => new[] { gardenGameView, yardGameView, houseGameView, visited }.OfType<BaseGameView>();

    /// <summary>Shows a mode and hides the others. In an event's garden, calls for other modes are ignored, since there are none.</summary>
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

    /// <summary>
    /// Shows a place outside the three modes, such as the greenhouse, until <see cref="Leave"/> is called. Meanwhile, changes of resources
    /// and statistics are forwarded between this place and the modes.
    /// </summary>
    public void Visit(BaseGameView place)
    {
        visited = place;
        SubscribeTo(place);
        StartSharing(place.Game!);
        ShowOne();
    }

    /// <summary>Ends the visit, and shows the mode that the player came from.</summary>
    public void Leave()
    {
        if (visited is not { } place)
            return;
        visited = null;
        StopSharing(place.Game!);
        GameObject.Destroy(place.GameObject);
        ShowOne();
    }

    private void SubscribeTo(BaseGameView view)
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
