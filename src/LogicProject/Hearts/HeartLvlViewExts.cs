/*
 * Shows heart levels as a panel with a scrolling list, and as a counter that opens it. Open notes
 * level and hearts, raises the request event, then gives the panel the figures from before and
 * after it. If the level rose, the progress bar runs first, then hearts fly to the newly reached
 * cells, and last the list is initialized again with the new level. IsPlayingAnimation keeps
 * resource events from redrawing the panel while the bar runs. Refreshed cells and the counter
 * both read the level through LvlOf.
 */
using System.Numerics;
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Hearts that are enough for a level become one as soon as the player looks.</summary>
public static class HeartLvlViewExt
{
    /// <summary>
    /// UnlockStep is the wait in seconds between one new level's hearts and the next. Bow is the
    /// widest sideways swing of a heart, as a share of its distance to the cell.
    /// </summary>
    private const float GlideSec = 0.8f, UnlockStep = 0.3f, Bow = 0.2f, ArrivedSec = 2;
    private const int FlyingHearts = 6;

    internal static void Open(GardenGame game, GardenGameView gameView)
    {
        // Read before the event is raised, because its handlers may spend the hearts. The panel
        // needs the old figures to animate from.
        int lvl = LvlOf(game), hearts = HeartsOf(game);
        gameView.ViewEventHeartLvlUpRequested?.Invoke(EventDataPool.instance.GetViewEventHeartLvlUpRequestedData());
        // LvlOf and HeartsOf are called inside the callback, after the event, and so give the new
        // figures.
        Panel.Open<HeartLvlView>("hearts/hearts", panel => panel.Initialize(game, gameView, lvl, hearts, LvlOf(game), HeartsOf(game)));
    }

    public static void Initialize(GardenGame game, GardenGameView gameView, HeartLvlView view, int lvl, int heartCount, int newLvl, int newHeartCount)
    {
        Show(view, newLvl, newHeartCount);
        // The list starts with the old level, so that new cells look locked until their hearts
        // arrive.
        view.scroller!.Initialize(game, gameView, lvl, isScrollToCurrent: true, isDelayLoad: false);
        if (newLvl == lvl)
            return;
        // Each share is measured against the price at its own level, so the two are not parts of
        // the same bar.
        float from = Share(lvl, heartCount), to = Share(newLvl, newHeartCount);
        view.IsPlayingAnimation = true;
        // The old level fills up first; what is over begins the new one.
        Tween.Punch(view.flyFrom!, 0.3f, view.initialHeartScaleTime);
        // Up to t = 0.7 the bar goes from its old share to full, after that from 0 to the new
        // share. With from = 0.5, t = 0.35 gives 0.5 + 0.5 * 0.5 = 0.75. It fills only once, even
        // if several levels were gained.
        Tween.Run(view, GlideSec, Ease.OutCubic, t => view.heartProgressBar!.UpdateValue(t < 0.7f ? from + (1 - from) * t / 0.7f : to * (t - 0.7f) / 0.3f), () =>
        {
            view.IsPlayingAnimation = false;
            // From level 3 to 5, the hearts for cell 4 start at once and those for cell 5 after
            // 0.3 seconds. The list follows after 0.3 * 2 + 2 = 2.6 seconds.
            ShowUnlocked(view, lvl, newLvl);
            // What is scrolled to later knows of the new level, too.
            view.CallLater(() => view.scroller.Initialize(game, gameView, newLvl, isScrollToCurrent: false, isDelayLoad: false), UnlockStep * (newLvl - lvl) + ArrivedSec);
        });
    }

    /// <summary>What the hearts have opened swells and sparkles, one after the other.</summary>
    private static void ShowUnlocked(HeartLvlView view, int lvl, int newLvl)
    {
        // Only cells that exist under the panel now can be animated. Levels outside them get their
        // look from the later call to the list's Initialize.
        List<HeartLvlCell> cells = [];
        view.GameObject.GetComponentsInChildren(cells);
        foreach (HeartLvlCell cell in cells)
            if (cell.HeartLvl > lvl && cell.HeartLvl <= newLvl)
                cell.CallLater(() => SendHearts(view, cell), UnlockStep * (cell.HeartLvl - lvl - 1));
    }

    /// <summary>They fly in bows to both sides; with the last one the level is open.</summary>
    private static void SendHearts(HeartLvlView view, HeartLvlCell cell)
    {
        Transform target = cell.unlockedPanel!.Transform;
        // Turning the way by a quarter gives the sideways direction, and Bow shortens it to a
        // fifth of the way's length.
        Vector3 from = view.flyFrom!.Position, way = target.Position - from, aside = new Vector3(-way.Y, way.X, 0) * Bow;
        Tween.Punch(view.flyFrom, 0.25f, 0.5f);
        for (int i = 0; i < FlyingHearts; i++)
        {
            bool isLast = i == FlyingHearts - 1;
            // Spreads the six hearts evenly over both sides: the factors are 1, 0.6, 0.2, -0.2,
            // -0.6 and -1.
            Vector3 bow = aside * (1 - 2f * i / (FlyingHearts - 1));
            GameObject heart = view.flyingHeartPool!.Get()!;
            heart.Transform.Position = from;
            // The factor 4 * t * (1 - t) is 0 at both ends and 1 halfway, so the paths spread in
            // the middle but all meet at the target.
            Tween.Run(heart.Transform, view.flyingHeartTime, Ease.InOutQuad, t => heart.Transform.Position = from + way * t + bow * (4 * t * (1 - t)), () =>
            {
                // Each heart goes back to the pool, but only the last one, which starts after the
                // longest delay, unlocks the cell.
                view.flyingHeartPool.Release(heart);
                if (!isLast)
                    return;
                cell.Refresh();
                cell.unlockAnim?.Play();
                cell.unlockVfx?.SetActive(true);
            }, delay: i * view.flyingHeartGapTime);
        }
    }

    public static void OnHowToPlayButtonClick(GardenGame game, GardenGameView gameView, HeartLvlView view) => Panel.Open<HowToPlayView>("hearts/hearts_from", static panel =>
    {
        panel.howToPlay1Text!.Text = CommonUtil.LString("Heart/FromYard");
        panel.howToPlay2Text!.Text = CommonUtil.LString("Heart/FromHouses");
        panel.howToPlay3Text!.Text = CommonUtil.LString("Heart/FromGardens");
    });

    public static void OnModelEventResourceUpdated(GardenGame game, GardenGameView gameView, HeartLvlView view, ModelEventResourceUpdatedData data)
    {
        // A redraw during the animation would make the bar jump to its final share.
        if (data.specType == SpecType.Heart && !view.IsPlayingAnimation)
            Show(view, LvlOf(game), HeartsOf(game));
    }

    internal static int LvlOf(BaseGame game) => game.playerStatsManager.GetPlayerStat(PlayerStat.HeartLvl, 0);

    internal static int HeartsOf(BaseGame game) => (int)game.GetResourceCount(SpecType.Heart).Standard();

    /// <summary>
    /// The cast avoids integer division, which would give 0 for any unfinished level. At a price of
    /// 20, 15 hearts give 0.75, and 25 are capped at 1.
    /// </summary>
    internal static float Share(int lvl, int hearts) => Math.Min(1, (float)hearts / HeartPerks.Price(lvl));

    private static void Show(HeartLvlView view, int lvl, int hearts)
    {
        view.titleText!.Text = new StringParamLoc("Heart/Title", lvl);
        view.nextHeartLvlText!.Text = new StringParamLoc("Heart/Next", hearts, HeartPerks.Price(lvl));
        view.heartProgressBar!.UpdateValue(Share(lvl, hearts));
    }
}

/// <summary>What was reached and what comes next: a screenful ahead, never the end.</summary>
public static class HeartLvlScrollerExt
{
    private const int Ahead = 6;

    public static void Initialize(BaseGame game, BaseGameView gameView, HeartLvlScroller scroller, int heartLvl, bool isScrollToCurrent) => scroller.MaxDisplayLevel = heartLvl + Ahead;

    public static void OnPostInitialize(BaseGame game, BaseGameView gameView, HeartLvlScroller scroller)
    {
        Tween.Fade(scroller.canvasGroup!, 1, 0.25f);
        // Level 1 is at index 0, hence the subtraction. At level 0 the index would be -1, so no
        // jump is made.
        if (scroller.IsScrollToCurrent && scroller.HeartLvl > 0)
            scroller.enhancedGrid!.JumpTo(scroller.HeartLvl - 1);
    }

    public static EnhancedGridCell? GetCellPrefab(BaseGame game, BaseGameView gameView, HeartLvlScroller scroller, int dataIndex) => scroller.minorCellPrefab.GetPrefab<EnhancedGridCell>();

    public static int GetCellCount(BaseGame game, BaseGameView gameView, HeartLvlScroller scroller, VirtualGrid grid) => scroller.MaxDisplayLevel;

    public static void UpdateCell(BaseGame game, BaseGameView gameView, HeartLvlScroller scroller, VirtualGrid grid, GridCell cell, int dataIndex, int repeatIndex, GridCellLayout cellLayout, GridGroupLayout groupLayout) =>
        ((HeartLvlCell)cell).Initialize(game, gameView, scroller.MaxDisplayLevel, scroller.HeartLvl, dataIndex + 1);
}

/// <summary>
/// Fills a list cell for one level and colours it by the player's level. Refresh repeats only the
/// colouring, which is enough when a visible cell has just been reached.
/// </summary>
public static class HeartLvlCellExt
{
    private static readonly Dictionary<SpecType, string> icons = new()
    {
        [SpecType.Perk_CoinHarvestMul] = "hud/coin", [SpecType.Perk_AfkSecMul] = "chest/closed", [SpecType.Perk_TipChance] = "items/gold_small",
        [SpecType.Perk_HoneyHarvestMul] = "hud/honey", [SpecType.Perk_AdBoostSecMul] = "props/lantern", [SpecType.Perk_AfkValueMul] = "chest/open",
        [SpecType.Perk_AdNoHibernate] = "items/tea", [SpecType.Perk_InvestorCoinMul] = "hud/gift", [SpecType.Perk_TipMul] = "items/gold_mid",
        [SpecType.Perk_AdBoostMul] = "props/lantern", [SpecType.Perk_InvestorGemChance] = "hud/gem", [SpecType.Perk_PartnersMvSpdMul] = "items/boot",
    };

    private static readonly Color road = new(0.95f, 0.43f, 0.61f), roadAhead = new(0.89f, 0.82f, 0.78f);

    public static void Initialize(BaseGame game, BaseGameView gameView, HeartLvlCell cell, int maxHeartLvl, int curHeartLvl, int heartLvl)
    {
        LootChest perk = HeartPerks.At(heartLvl)!;
        cell.icon!.Sprite = Assets.Load<Sprite>(icons.GetValueOrDefault(perk.specType, "hud/heart"));
        cell.heartLvlText!.Text = heartLvl.ToString(System.Globalization.CultureInfo.InvariantCulture);
        cell.perkDescText!.Text = new StringParamLoc("HeartPerk/" + perk.specType, Said(perk.specType, heartLvl));
        cell.perkLvlText!.Text = UiText.Level(HeartPerks.TimesUntil(perk.specType, heartLvl));
        cell.perkValChangeText!.Text = new StringParamLoc("HeartPerk/Change", Said(perk.specType, heartLvl - 1), Said(perk.specType, heartLvl));
        cell.barTop!.Enabled = heartLvl > 1;
        cell.barBot!.Enabled = heartLvl < maxHeartLvl;
        // The grid can use a cell again for another level, so an effect left on from an earlier
        // unlock is switched off.
        cell.unlockVfx?.SetActive(false);
        Show(cell, curHeartLvl);
    }

    /// <summary>The level may have been reached meanwhile.</summary>
    public static void Refresh(BaseGame game, BaseGameView gameView, HeartLvlCell cell) => Show(cell, HeartLvlViewExt.LvlOf(game));

    private static void Show(HeartLvlCell cell, int lvl)
    {
        bool isReached = cell.HeartLvl <= lvl;
        cell.unlockedPanel!.SetActive(isReached);
        cell.barTop!.Color = isReached ? road : roadAhead;
        // Strictly less, because this piece leads on to the next level: at level 3, cell 3 has a
        // reached top and a bottom still ahead.
        cell.barBot!.Color = cell.HeartLvl < lvl ? road : roadAhead;
        foreach (HeartLvlCell.ImageData change in cell.rndrsToChange)
            change.rndr!.Sprite = isReached ? change.unlockedSprite : change.lockedSprite;
        foreach (HeartLvlCell.ColorChangeData change in cell.graphicsToChangeColor)
            foreach (Graphic graphic in change.graphics)
                graphic.Color = isReached ? change.unlockedColor : change.lockedColor;
    }

    /// <summary>What a perk is worth at a level. Shares are said in percent, everything else as it multiplies.</summary>
    private static double Said(SpecType perk, int heartLvl)
    {
        // Chances are shares of 1, so 0.25 reads 25. Speed shows only what is added: a factor of
        // 1.2 reads 20.
        double value = HeartLvlTemplate.GetHeartLvlTemplate().GetPerkValueAtLvl(perk, heartLvl).Standard();
        return perk switch
        {
            SpecType.Perk_TipChance or SpecType.Perk_InvestorGemChance => Math.Round(value * 100),
            SpecType.Perk_PartnersMvSpdMul => Math.Round((value - 1) * 100),
            SpecType.Perk_AdNoHibernate => value * Boosts.AwakeMinutes,
            _ => Math.Round(value, 2),
        };
    }
}

/// <summary>
/// The counter of level and progress. Its alert appears once the share is full, that is, when the
/// hearts cover the next level's price.
/// </summary>
public static class ResourceHeartLvlViewExt
{
    public static void OnInitialize(BaseGame game, BaseGameView gameView, ResourceHeartLvlView view)
    {
        view.heartLvlText!.Text = HeartLvlViewExt.LvlOf(game).ToString(System.Globalization.CultureInfo.InvariantCulture);
        float share = HeartLvlViewExt.Share(HeartLvlViewExt.LvlOf(game), HeartLvlViewExt.HeartsOf(game));
        view.progressBar!.FillAmount = share;
        view.anchorAlert?.AddOrRemoveChild(share >= 1);
    }

    public static void OnButtonClick(BaseGame game, BaseGameView gameView, ResourceHeartLvlView view)
    {
        // The panel needs a garden game and its view; with any other kind, a click does nothing.
        if (game is GardenGame garden && gameView is GardenGameView gardenView)
            HeartLvlViewExt.Open(garden, gardenView);
    }

    public static void OnModelEventHeartLvlUp(BaseGame game, BaseGameView gameView, ResourceHeartLvlView view, ModelEventHeartLvlUpData data) => OnInitialize(game, gameView, view);
}
