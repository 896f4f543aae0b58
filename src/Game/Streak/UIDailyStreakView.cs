using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>The page of days in a row: one more, or a gap to mend.</summary>
public class UIDailyStreakView : GamePanel<BaseGame, BaseGameView>
{
    public Label? streakDayText, streakLabelText, oldGoldProfitText, newGoldProfitText, continueText;

    /// <summary>What the gold will be, whichever way a broken row goes on.</summary>
    public Label? outlookText;

    public GameObject? streakDayStrike, advancePanel, breakPanel;

    /// <summary>Between the old figure and the new one. From some day on the gold stays as it is.</summary>
    public GameObject? riseArrow;

    public DailyStreakCellView[] weekCells = [];
    public UIButton? continueButton, startOverButton, useChargeButton;
    public UICostButton? repairButton;
    public DailyStreakRepairChargesView? repairChargesView;
    public UIResourceInfo? giftInfo;
    public Image? patternImage;
    public Color keptColor = Color.White, brokenColor = Color.White;

    /// <summary>What moves when the day gets its stamp: sparks, the week, and whoever looks on.</summary>
    public UIObjectPool? streakVfxPool;
    public RectTransform? calendarBounceTarget;
    public AnimSimple? heroBeatAnim;

    /// <summary>Glitters over the week while nothing else happens.</summary>
    public ParticleSystem? calendarIdleParticles;

    /// <summary>The day began with this page: its gift is still to be taken.</summary>
    public bool IsDayNew { get; set; }

    public void Initialize(BaseGame game, BaseGameView gameView)
    {
        Bind(game, gameView);
        this.Hook().Call(game, gameView, this);
    }

    public override void OnOpen() => this.Hook().Call(Game, GameView, this);

    public override void OnUpdateFourFPS() => this.Hook().Call(Game, GameView, this);

    public override void OnUnload()
    {
        foreach (DailyStreakCellView? cell in weekCells)
            cell?.Unload();
        repairChargesView?.Unload();
        streakVfxPool?.ReleaseAll();
        base.OnUnload();
    }
}
