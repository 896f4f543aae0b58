/*
 * Presents the daily streak as a panel with a week of day cells, the remaining repair charges and
 * the buttons to go on, start over or repair. The panel's Initialize binds the game before calling
 * its hook, and OnOpen calls another. On unloading, the panel also releases its cells, charges
 * view and effects. The cells and the charges view follow the same pattern: store the references,
 * call the hook, and drop the references in Unload.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>The page of days in a row: one more, or a gap to mend.</summary>
public class UIDailyStreakView : GamePanel<BaseGame, BaseGameView>
{
    public Label? streakDayText, streakLabelText, oldGoldProfitText, newGoldProfitText;
    public GameObject? streakDayStrike, advancePanel, breakPanel;
    public DailyStreakCellView[] weekCells = [];
    public UIButton? continueButton, startOverButton, useChargeButton;
    public UICostButton? repairButton;
    public DailyStreakRepairChargesView? repairChargesView;
    public Image? patternImage;
    public Color keptColor = Color.White, brokenColor = Color.White;

    /// <summary>What moves when the day gets its stamp: sparks, the week, and whoever looks on.</summary>
    public UIObjectPool? streakVfxPool;
    public RectTransform? calendarBounceTarget;
    public AnimSimple? heroBeatAnim;

    /// <summary>Glitters over the week while nothing else happens.</summary>
    public ParticleSystem? calendarIdleParticles;

    public void Initialize(BaseGame game, BaseGameView gameView)
    {
        // Has to come before the hook and OnOpen, which passes on the bound Game and GameView.
        Bind(game, gameView);
        this.Hook().Call(game, gameView, this);
    }

    public override void OnOpen() => this.Hook().Call(Game, GameView, this);

    public override void OnUnload()
    {
        // Clears the children and returns the pooled effects before the base class unloads. Each
        // entry of weekCells must be assigned, since a null cell would throw here, while the
        // charges view and the pool may be missing.
        foreach (DailyStreakCellView cell in weekCells)
            cell.Unload();
        repairChargesView?.Unload();
        streakVfxPool?.ReleaseAll();
        base.OnUnload();
    }

    protected override void Activated()
    {
        base.Activated();
        // Assigns the handler instead of adding it, so repeated activation cannot stack handlers,
        // but any other handler set on this button is replaced. Deactivated sets it back to null.
        repairButton?.onClick = OnRepairButtonClick;
    }

    protected override void Deactivated()
    {
        base.Deactivated();
        repairButton?.onClick = null;
    }

    private void OnRepairButtonClick() => this.Hook().Call(Game, GameView, this);
}

/// <summary>One day of the week.</summary>
public class DailyStreakCellView : Component, IUnloadable
{
    public Label? dayLabelText;
    public GameObject? emptyPanel, stampRoot, stampPanel, missedPanel, patchPanel, currentDayPanel;

    public BaseGame? Game { get; private set; }

    public BaseGameView? GameView { get; private set; }

    /// <summary>When the day that the cell shows begins.</summary>
    public long DayStart { get; private set; }

    public void Initialize(BaseGame game, BaseGameView gameView, long dayStart)
    {
        (Game, GameView, DayStart) = (game, gameView, dayStart);
        this.Hook().Call(game, gameView, this, dayStart);
    }

    /// <summary>
    /// Drops the references and sets DayStart to 0 without calling a hook. The cell's visuals stay
    /// as they are until Initialize is called again.
    /// </summary>
    public void Unload() => (Game, GameView, DayStart) = (null, null, 0);
}

/// <summary>The patches that the player has left.</summary>
public class DailyStreakRepairChargesView : Component, IUnloadable
{
    public Label? labelText, countText;
    public DailyStreakRepairChargeSlotView[] slots = [];

    public BaseGame? Game { get; private set; }

    public BaseGameView? GameView { get; private set; }

    public void Initialize(BaseGame game, BaseGameView gameView)
    {
        (Game, GameView) = (game, gameView);
        // Receives the view itself, through which the hook can reach the labels and slots.
        this.Hook().Call(game, gameView, this);
    }

    public void Unload() => (Game, GameView) = (null, null);
}

public class DailyStreakRepairChargeSlotView : Component
{
    public GameObject? filledPanel;

    /// <summary>
    /// Switches only the filled panel, and does nothing if there is none.
    /// </summary>
    public void SetFilled(bool filled) => filledPanel?.SetActive(filled);
}
