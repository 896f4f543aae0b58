using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>The page of days in a row: one more, or a gap to mend.</summary>
public class UIDailyStreakView : UIOverlay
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

    public BaseGame? Game { get; private set; }

    public BaseGameView? GameView { get; private set; }

    public void Initialize(BaseGame game, BaseGameView gameView)
    {
        (Game, GameView) = (game, gameView);
        game.ModelEventDailyStreakChanged.Set(OnModelEventDailyStreakChanged, isListening: true);
        this.Hook().Call(game, gameView, this);
    }

    public override void OnOpen() => this.Hook().Call(Game, GameView, this);

    public override void OnUnload()
    {
        foreach (DailyStreakCellView cell in weekCells)
            cell.Unload();
        repairChargesView?.Unload();
        streakVfxPool?.ReleaseAll();
        Game?.ModelEventDailyStreakChanged.Set(OnModelEventDailyStreakChanged, isListening: false);
        (Game, GameView) = (null, null);
    }

    protected override void Activated()
    {
        base.Activated();
        continueButton?.onClick.AddListener(OnContinueButtonClick);
        startOverButton?.onClick.AddListener(OnStartOverButtonClick);
        useChargeButton?.onClick.AddListener(OnUseChargeButtonClick);
        repairButton?.onClick = OnRepairButtonClick;
    }

    protected override void Deactivated()
    {
        base.Deactivated();
        continueButton?.onClick.RemoveListener(OnContinueButtonClick);
        startOverButton?.onClick.RemoveListener(OnStartOverButtonClick);
        useChargeButton?.onClick.RemoveListener(OnUseChargeButtonClick);
        repairButton?.onClick = null;
    }

    private void OnContinueButtonClick() => this.Hook().Call(Game, GameView, this);

    private void OnStartOverButtonClick() => this.Hook().Call(Game, GameView, this);

    private void OnRepairButtonClick() => this.Hook().Call(Game, GameView, this);

    private void OnUseChargeButtonClick() => this.Hook().Call(Game, GameView, this);

    private void OnModelEventDailyStreakChanged(ModelEventDailyStreakChangedData data) => this.Hook().Call(Game, GameView, this, data);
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
        this.Hook().Call(game, gameView, this);
    }

    public void Unload() => (Game, GameView) = (null, null);
}

public class DailyStreakRepairChargeSlotView : Component
{
    public GameObject? filledPanel;

    public void SetFilled(bool filled) => filledPanel?.SetActive(filled);
}
