/*
 * Runs the panel of an open floor, where the player reads its income and stars and buys levels.
 * Refresh redraws the whole panel from the model after set-up, a level-up or the choice of a
 * gardener. Smaller updates cover the rest: a change of gold redraws only the price, and the
 * regular tick only the harvest. A press notes the level in LevelUpPrev, the ticks that follow buy
 * through HeldButton, and the end of a long press compares the new level with the noted one.
 */
using Lantern;
using Tolvane.Merrowdale.Income;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Panel of an open floor. Its button buys levels for as long as it is held, and pauses at every star.</summary>
public static class UIFloorLevelUpWidgetExt
{
    private const float GrownHeight = 870, PlainHeight = 900, FullHeight = 1010, HeldScale = 1.15f, HeldSec = 0.25f;

    internal static void Open(GardenGame game, GardenGameView gameView, string floorId) =>
        Panel.Open<FloorLevelUpView>("garden/floor_panel", panel => panel.Initialize(game, gameView, floorId));

    public static void Initialize(GardenGame game, GardenGameView gameView, UIFloorLevelUpWidget view, string floorId)
    {
        view.cropInfo!.Initialize(game, gameView, floorId);
        view.nameText!.Text = FloorNames.Of(floorId);
        // Refresh reads view.FloorId, not the floorId passed in, so the view must already know its
        // floor at this point.
        Refresh(game, view);
    }

    /// <summary>Updates what a boost changes, since no event is raised when one starts or ends.</summary>
    public static void OnUpdateFourFPS(GardenGame game, GardenGameView gameView, UIFloorLevelUpWidget view) => ShowHarvest(game, view);

    public static void OnModelEventFloorLvlUp(GardenGame game, GardenGameView gameView, UIFloorLevelUpWidget view,
        ModelEventFloorLvlUpData data)
    {
        // The event is raised for the whole garden, so level-ups of other floors are dropped here.
        if (data.floorId != view.FloorId)
            return;
        view.LevelUpCurr = data.newLvl;
        if (data.rewards is { Length: > 0 })
            LootGain.FlyFrom(view.starText!, game, gameView, data.rewards);
        Refresh(game, view);
        Tween.Punch(view.cropInfo!.Transform, 0.12f, 0.25f);
    }

    /// <summary>
    /// The floor in the data isn't checked. Redrawing from the model gives a correct panel
    /// whichever floor got the gardener.
    /// </summary>
    public static void OnModelEventFloorChoosenGardener(GardenGame game, GardenGameView gameView, UIFloorLevelUpWidget view,
        ModelEventFloorChoosenGardenerData data) => Refresh(game, view);

    public static void OnModelEventResourceUpdated(GardenGame game, GardenGameView gameView, UIFloorLevelUpWidget view,
        ModelEventResourceUpdatedData data)
    {
        // Gold affects only the price and whether the button is grey, so a full Refresh isn't
        // needed.
        if (data.specType == SpecType.Gold)
            ShowPrice(game, view.FloorId!, view.uiCost!, view.levelUpButton!);
    }

    /// <summary>Opens the card of the floor's gardener or, if it has none yet, the choice.</summary>
    public static void OnGardenersButtonClick(GardenGame game, GardenGameView gameView, UIFloorLevelUpWidget view)
    {
        if (NextPurchase.IsVacant(game, view.FloorId!))
            GardenerLootChoiceSelectViewExt.Open(game, gameView, view.FloorId!);
        else
            GardenerCard.Open(game, gameView, view.FloorId!);
    }

    public static void OnLevelUpButtonPress(GardenGame game, GardenGameView gameView, UIFloorLevelUpWidget view)
    {
        HeldButton.Press();
        // Has to be noted before the ticks buy anything, or the end of a long press would report
        // too small a gain.
        view.LevelUpPrev = game.floorManager.GetOrAddFloor(view.FloorId!).lvl;
    }

    public static void OnLevelUpButtonPressTick(GardenGame game, GardenGameView gameView, UIFloorLevelUpWidget view) =>
        HeldButton.Grow(game, gameView, view.FloorId!);

    /// <summary>Enlarges the crop for as long as the button is held.</summary>
    public static void OnLevelUpLongPressStart(GardenGame game, GardenGameView gameView, UIFloorLevelUpWidget view) =>
        Tween.Scale(view.cropInfo!.Transform, HeldScale, HeldSec);

    public static void OnLevelUpLongPressEnd(GardenGame game, GardenGameView gameView, UIFloorLevelUpWidget view)
    {
        // Undoes the enlargement from OnLevelUpLongPressStart, whether or not a level was bought.
        Tween.Scale(view.cropInfo!.Transform, 1, HeldSec);
        int lvl = game.floorManager.GetOrAddFloor(view.FloorId!).lvl;
        // Reports a gain of two or more levels; a single one gets no message. Shown levels are one
        // higher than stored ones, so going from lvl 4 to 7 is announced as 5 to 8.
        if (lvl > view.LevelUpPrev + 1)
            Panel.Say("Floor/LevelStep", view.LevelUpPrev + 1, lvl + 1);
    }

    /// <summary>
    /// Shows the price of the next level, lvl + 1. At the highest level the button is hidden and
    /// the method returns before it asks for the price of a level beyond the limit. Gold equal to
    /// the price is enough: the button turns grey only below it.
    /// </summary>
    internal static void ShowPrice(GardenGame game, string floorId, UIResourceInfo cost, UIButtonLongPress button)
    {
        int lvl = game.floorManager.GetOrAddFloor(floorId).lvl;
        bool isGrown = lvl >= FloorPrices.HighestLvl(game);
        button.GameObject.SetActive(!isGrown);
        if (isGrown)
            return;
        IdleNum price = FloorPrices.Level(game, game.Template.GetFloorDefById(floorId)!, lvl + 1);
        cost.Initialize(game, SpecType.Gold, price);
        button.button!.IsGray = price > game.GetResourceCount(SpecType.Gold);
    }

    /// <summary>Shows the stars that are possible in this garden; those not reached yet are grey.</summary>
    internal static void ShowStars(GardenGame game, int lvl, UIObjectPool pool)
    {
        // Stars count in shown levels, so the cap is one above the highest stored level. A star at
        // 10 lights up at lvl 9.
        int cap = FloorPrices.HighestLvl(game) + 1, index = 0;
        // Gives back the images of the previous call, which would otherwise stay beside the new
        // ones.
        pool.ReleaseAll();
        // index advances only for stars that get an image. It stays in step with star because
        // those within the cap come first in Star.All, so that order must be kept.
        foreach (Star star in Star.All)
            if (star.CropLvl <= cap && pool.Get<Image>() is { } image)
                image.Effect = lvl + 1 >= Star.All[index++].CropLvl ? default : Effect.Grayscale;
    }

    private static void Refresh(GardenGame game, UIFloorLevelUpWidget view)
    {
        Floor floor = game.floorManager.GetOrAddFloor(view.FloorId!);
        int highest = FloorPrices.HighestLvl(game);
        view.levelText!.Text = UiText.Level(floor.lvl + 1);
        // Names the next star while one is left within this garden's limit. After that, it shows
        // the number of stars reached out of those possible here.
        view.starText!.Text = Star.NextAfter(floor.lvl, highest + 1) is { } next
            ? new StringParamLoc("Floor/NextStar", next.CropLvl)
            : new StringParamLoc("Floor/Stars", Star.All.Count(s => s.CropLvl <= floor.lvl + 1),
                Star.All.Count(s => s.CropLvl <= highest + 1));
        view.progress!.FillAmount = UIFloorLevelButtonExt.TowardsStar(floor.lvl, highest + 1);
        ShowHarvest(game, view);
        view.rateText!.Text = NextPurchase.IsVacant(game, floor.floorId)
            ? new StringParamLoc("Gardener/ChooseTitle")
            : new StringParamLoc("Floor/Gardeners", floor.staffCount);
        view.maxText!.SetActive(floor.lvl >= highest);
        ShowStars(game, floor.lvl, view.starPool!);
        ShowStarReward(game, view, highest);
        bool isAnyBonus = ShowBonuses(game, view, floor);
        // ShowPrice hides the button of a fully grown floor, so GrownHeight applies even if there
        // are bonuses. Otherwise the result of ShowBonuses decides, which is why that call comes
        // first.
        Panel.SetHeight(view.levelUpButton!, floor.lvl >= highest ? GrownHeight : isAnyBonus ? FullHeight : PlainHeight);
        ShowPrice(game, view.FloorId!, view.uiCost!, view.levelUpButton!);
    }

    private static void ShowHarvest(GardenGame game, UIFloorLevelUpWidget view)
    {
        GardenIncome income = GardenIncome.Of(game);
        view.uiPrice!.Initialize(game, SpecType.Gold, income.Delivery(view.FloorId!));
        // One decimal is shown, so 3.27 seconds appear as 3.3.
        view.timeText!.Text = new StringParamLoc("Floor/HarvestTime", Math.Round(income.HarvestSec(view.FloorId!), 1));
    }

    /// <summary>
    /// Shows the gems that the next star brings. The pool is emptied first in any case, so that no
    /// old reward remains once the last star is reached or if the next one brings no gems.
    /// </summary>
    private static void ShowStarReward(GardenGame game, UIFloorLevelUpWidget view, int highest)
    {
        view.starRewardInfoPool!.ReleaseAll();
        if (Star.NextAfter(game.floorManager.GetOrAddFloor(view.FloorId!).lvl, highest + 1) is { Gems: > 0 } next)
            view.starRewardInfoPool.Get<UIChestInfo>()!.Initialize(game, view.GameView!, LootChest.ChestGems(next.Gems));
    }

    /// <summary>
    /// Shows three factors that raise the floor's income: its stars, its crop's value and its harvest speed. Factors that don't exceed 1
    /// are left out. Returns false if none is shown.
    /// </summary>
    private static bool ShowBonuses(GardenGame game, UIFloorLevelUpWidget view, Floor floor)
    {
        // Only crop floors have these bonuses. The lounge or an unknown id throws here, so this
        // panel must be opened for crop floors only.
        CropFloorDef def = game.Template.GetFloorDefById(view.FloorId!) as CropFloorDef
            ?? throw new InvalidOperationException(view.FloorId);
        view.bonusPool!.ReleaseAll();
        bool isAny = false;
        Add("hud/star", Star.Factor(floor.lvl));
        Add("items/gold_small", GardenIncome.Of(game).Profit(def, floor));
        Add("items/shears", GardenIncome.HarvestSpeed(def, floor));
        return isAny;

        // Adds a row for the factor and sets the outer isAny, from which Refresh derives the
        // panel's height. A factor of 1.5 gets a row; exactly 1 changes nothing and gets none.
        void Add(string icon, IdleNum factor)
        {
            if (factor <= IdleNum.one)
                return;
            isAny = true;
            UIFloorBonus bonus = view.bonusPool.Get<UIFloorBonus>()!;
            bonus.icon!.Sprite = Assets.Load<Sprite>(icon);
            bonus.text!.Text = new StringParamLoc("Word/Times", factor);
        }
    }
}
