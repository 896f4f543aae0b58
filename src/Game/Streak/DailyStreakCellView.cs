using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>Shows one day of the week in the daily streak.</summary>
public class DailyStreakCellView : Component, IUnloadable
{
    public Label? dayLabelText;
    public GameObject? emptyPanel, stampRoot, stampPanel, missedPanel, patchPanel, currentDayPanel;

    public BaseGame? Game { get; private set; }

    public BaseGameView? GameView { get; private set; }

    /// <summary>Unix time at which the cell's day begins.</summary>
    public long DayStart { get; private set; }

    public void Initialize(BaseGame game, BaseGameView gameView, long dayStart)
    {
        (Game, GameView, DayStart) = (game, gameView, dayStart);
        this.Hook().Call(game, gameView, this, dayStart);
    }

    public void Unload() => (Game, GameView, DayStart) = (null, null, 0);
}
