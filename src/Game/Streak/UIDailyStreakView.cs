using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Panel of the daily streak: shows a new day, or offers to repair a missed one.</summary>
public class UIDailyStreakView : GamePanel<BaseGame, BaseGameView>
{
    public Label? streakDayText, streakLabelText, oldGoldProfitText, newGoldProfitText, continueText;

    /// <summary>
    /// Label with two gold bonuses: the one that the player will get after repairing the streak, and the one without a repair.
    /// </summary>
    public Label? outlookText;

    public GameObject? streakDayStrike, advancePanel, breakPanel;

    /// <summary>The arrow between the old bonus and the new one; hidden if both are the same.</summary>
    public GameObject? riseArrow;

    public DailyStreakCellView[] weekCells = [];
    public UIButton? continueButton, startOverButton, useChargeButton;
    public UICostButton? repairButton;
    public DailyStreakRepairChargesView? repairChargesView;
    public UIResourceInfo? giftInfo;
    public Image? patternImage;
    public Color keptColor = Color.White, brokenColor = Color.White;

    /// <summary>
    /// Pool for the effects that are played when the current day gets its stamp: sparks, a bouncing calendar, and a bear who watches.
    /// </summary>
    public UIObjectPool? streakVfxPool;
    public RectTransform? calendarBounceTarget;
    public AnimSimple? heroBeatAnim;

    /// <summary>Sparkles over the calendar while no other animation runs.</summary>
    public ParticleSystem? calendarIdleParticles;

    /// <summary>Whether the panel opened for a new day whose reward the player hasn't claimed yet.</summary>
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
