using System.Numerics;
using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>The panel for heart levels. If there are enough hearts for a level, opening the panel buys it.</summary>
public static class HeartLvlViewExt
{
    private const float GlideSec = 0.8f, UnlockStep = 0.3f, Bow = 0.2f, ArrivedSec = 2;
    private const int FlyingHearts = 6;

    internal static void Open(BaseGame game, BaseGameView gameView) => Open(game, gameView, "hearts/hearts");

    internal static void Open(BaseGame game, BaseGameView gameView, string template)
    {
        int lvl = LvlOf(game), hearts = HeartsOf(game);
        gameView.ViewEventHeartLvlUpRequested?.Invoke(EventDataPool.instance.GetViewEventHeartLvlUpRequestedData());
        Panel.Open<HeartLvlView>(template, panel => panel.Initialize(game, gameView, lvl, hearts, LvlOf(game), HeartsOf(game)));
    }

    public static void Initialize(
        BaseGame game, BaseGameView gameView, HeartLvlView view, int lvl, int heartCount, int newLvl, int newHeartCount)
    {
        Show(view, newLvl, newHeartCount);
        view.scroller!.Initialize(game, gameView, lvl, isScrollToCurrent: true, isDelayLoad: false);
        if (newLvl == lvl)
            return;
        float from = Share(lvl, heartCount), to = Share(newLvl, newHeartCount);
        view.IsPlayingAnimation = true;
        Tween.Punch(view.flyFrom!, 0.3f, view.initialHeartScaleTime);
        // The progress bar first fills up, then starts again at 0 and shows the hearts left after the purchase.
        Tween.Run(view, GlideSec, Ease.OutCubic,
            t => view.heartProgressBar!.UpdateValue(t < 0.7f ? from + (1 - from) * t / 0.7f : to * (t - 0.7f) / 0.3f), () =>
        {
            view.IsPlayingAnimation = false;
            ShowUnlocked(view, lvl, newLvl);
            // Pass the new level on to the list as well, for cells that are scrolled into view later.
            view.CallLater(() => view.scroller.Initialize(game, gameView, newLvl, isScrollToCurrent: false, isDelayLoad: false),
                UnlockStep * (newLvl - lvl) + ArrivedSec);
        });
    }

    /// <summary>Animates the cells of the new levels, one after the other.</summary>
    private static void ShowUnlocked(HeartLvlView view, int lvl, int newLvl)
    {
        Audio.AudioTrigger.PlaySound("star");
        List<HeartLvlCell> cells = [];
        view.GameObject.GetComponentsInChildren(cells);
        foreach (HeartLvlCell cell in cells)
            if (cell.HeartLvl > lvl && cell.HeartLvl <= newLvl)
                cell.CallLater(() => SendHearts(view, cell), UnlockStep * (cell.HeartLvl - lvl - 1));
    }

    /// <summary>Lets hearts fly to the cell in curves on both sides. When the last one arrives, the cell changes to unlocked.</summary>
    private static void SendHearts(HeartLvlView view, HeartLvlCell cell)
    {
        int lvl = cell.HeartLvl;
        Transform target = cell.unlockedPanel!.Transform;
        Vector3 from = view.flyFrom!.Position, way = target.Position - from, aside = new Vector3(-way.Y, way.X, 0) * Bow;
        Tween.Punch(view.flyFrom, 0.25f, 0.5f);
        for (int i = 0; i < FlyingHearts; i++)
        {
            bool isLast = i == FlyingHearts - 1;
            Vector3 bow = aside * (1 - 2f * i / (FlyingHearts - 1));
            GameObject heart = view.flyingHeartPool!.Get()!;
            heart.Transform.Position = from;
            Tween.Run(heart.Transform, view.flyingHeartTime, Ease.InOutQuad,
                t => heart.Transform.Position = from + way * t + bow * (4 * t * (1 - t)), () =>
            {
                view.flyingHeartPool.Release(heart);
                // If the player has scrolled meanwhile, the cell may show another level.
                if (!isLast || cell.HeartLvl != lvl)
                    return;
                cell.Refresh();
                cell.unlockAnim?.Play();
                cell.unlockVfx?.SetActive(true);
            }, delay: i * view.flyingHeartGapTime);
        }
    }

    public static void OnHowToPlayButtonClick(BaseGame game, BaseGameView gameView, HeartLvlView view) =>
        Panel.Open<HowToPlayView>("hearts/hearts_from", static panel =>
    {
        panel.howToPlay1Text!.Text = ScriptLocalization.Heart.FromYard;
        panel.howToPlay2Text!.Text = ScriptLocalization.Heart.FromHouses;
        panel.howToPlay3Text!.Text = ScriptLocalization.Heart.FromGardens;
    });

    public static void OnModelEventResourceUpdated(
        BaseGame game, BaseGameView gameView, HeartLvlView view, ModelEventResourceUpdatedData data)
    {
        if (data.specType == SpecType.Heart && !view.IsPlayingAnimation)
            Show(view, LvlOf(game), HeartsOf(game));
    }

    internal static int LvlOf(BaseGame game) => game.playerStatsManager.GetPlayerStat(PlayerStat.HeartLvl, 0);

    internal static int HeartsOf(BaseGame game) => (int)game.GetResourceCount(SpecType.Heart).Standard();

    internal static float Share(int lvl, int hearts) => Math.Min(1, (float)hearts / HeartPerks.Price(lvl));

    private static void Show(HeartLvlView view, int lvl, int hearts)
    {
        view.titleText!.Text = new StringParamLoc("Heart/Title", lvl);
        view.nextHeartLvlText!.Text = new StringParamLoc("Heart/Next", hearts, HeartPerks.Price(lvl));
        view.heartProgressBar!.UpdateValue(Share(lvl, hearts));
    }
}
