/*
 * Shows the cached upgrade option on the button and sends a purchase request on each press tick.
 * Show redraws the button from the game's state at the start, when gold changes and when the
 * option changes. If the next locked floor is nearly affordable, its name, picture and price take
 * the place of the option's.
 */
using Lantern;
using Tolvane.Merrowdale.Income;

namespace Tolvane.Merrowdale.View;

/// <summary>The big green button: always the best thing to buy, or a floor that is worth saving for.</summary>
public static class AutoUpgradeHudButtonExt
{
    private const int FromQuest = 3;

    public static void OnInitialize(GardenGame game, GardenGameView gameView, AutoUpgradeHudButton button) => Show(game, button);

    public static void OnButtonPress(GardenGame game, GardenGameView gameView, AutoUpgradeHudButton button) { }

    public static void OnButtonPressTick(GardenGame game, GardenGameView gameView, AutoUpgradeHudButton button) =>
        gameView.ViewEventAutoUpgradeRequested?.Invoke(EventDataPool.instance.GetViewEventAutoUpgradeRequestedData());

    public static void OnButtonRelease(GardenGame game, GardenGameView gameView, AutoUpgradeHudButton button) { }

    public static void OnModelEventResourceUpdated(GardenGame game, GardenGameView gameView, AutoUpgradeHudButton button, ModelEventResourceUpdatedData data)
    {
        // Other resources change neither the ring nor the colour.
        if (data.specType == SpecType.Gold)
            Show(game, button);
    }

    public static void OnModelEventCachedAutoUpgradeOptionChanged(GardenGame game, GardenGameView gameView, AutoUpgradeHudButton button, ModelEventCachedAutoUpgradeOptionChangedData data)
    {
        Show(game, button);
        Tween.Punch(button.thumbnail!.Transform, 0.15f, 0.25f);
    }

    private static void Show(GardenGame game, AutoUpgradeHudButton button)
    {
        AutoUpgradeOption option = game.cachedAutoUpgradeOption;
        bool isKnown = GardenProgress.QuestsDone(game) >= FromQuest || GardenProgress.GardensFinished(game) > 0;
        button.GameObject.SetActive(isKnown && !option.IsNull());
        // A hidden button isn't drawn, so the code below can count on an option that isn't null.
        if (!button.GameObject.ActiveSelf)
            return;
        IdleNum gold = game.GetResourceCount(SpecType.Gold), cost = option.cost;
        if (FloorWorthSaving(game) is { } floor)
        {
            cost = game.GetFloorUnlockCost(floor.defId);
            button.levelText!.Text = new StringParamLoc("Floor/Saving", CropTemplate.GetCropById(floor.defId)!.name);
            button.thumbnail!.Sprite = Icons.OfCrop(floor.defId);
        }
        else
        {
            // With tgtLvl 4 the text gets the numbers 4 and 5.
            button.levelText!.Text = option.upgradeType == AutoUpgradeType.AutoUpgradeLevel
                ? new StringParamLoc("Floor/LevelStep", option.tgtLvl, option.tgtLvl + 1)
                : PerkTexts.Name(game, option);
            // A floor id without a crop picture falls back to the coin or the star.
            button.thumbnail!.Sprite = Icons.OfCrop(option.floorId) ?? Assets.Load<Sprite>(option.perkType == SpecType.Perk_MaxCoins ? "hud/coin" : "hud/star");
        }
        // 50 gold towards a price of 200 fills a quarter; the cap holds the ring at full beyond
        // the price.
        button.ring!.FillAmount = Math.Min(1, (float)(gold / cost).Standard());
        button.uiCost!.Initialize(game, SpecType.Gold, cost);
        // The colour follows the option's cost, even while a floor's price is shown.
        button.GetComponent<Image>()!.Effect = gold >= option.cost ? default : Effect.Grayscale;
    }

    /// <summary>The next floor, when it is less than a moment's income away.</summary>
    private static CropFloorDef? FloorWorthSaving(GardenGame game)
    {
        // Takes the first locked floor in template order; there is none once all are unlocked.
        CropFloorDef? next = Array.Find(game.Template.cropFloorDefs, d => !game.IsFloorUnlocked(d.defId));
        if (next == null)
            return null;
        IdleNum missing = game.GetFloorUnlockCost(next.defId) - game.GetResourceCount(SpecType.Gold);
        // A floor that the gold already covers isn't a goal to save for. If the rate were 10 and
        // SaveForFloorSec 60, less than 600 would have to be missing.
        return missing > IdleNum.zero && missing < GardenIncome.Of(game).RateNow * Rules.SaveForFloorSec ? next : null;
    }
}
