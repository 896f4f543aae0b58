using Lantern;
using Tolvane.Merrowdale.Income;

namespace Tolvane.Merrowdale.View;

/// <summary>The big green button: always the best thing to buy, the next floor as soon as it can be paid, or the one that is worth saving for.</summary>
public static class AutoUpgradeHudButtonExt
{
    private const int FromQuest = 3;

    public static void OnInitialize(GardenGame game, GardenGameView gameView, AutoUpgradeHudButton button) => Show(game, button);

    public static void OnButtonPress(GardenGame game, GardenGameView gameView, AutoUpgradeHudButton button) => BoughtFloor.Show(game, gameView, button);

    public static void OnButtonPressTick(GardenGame game, GardenGameView gameView, AutoUpgradeHudButton button)
    {
        if (NextFloor(game) is not { } floor || game.GetFloorUnlockCost(floor.defId) > game.GetResourceCount(SpecType.Gold))
        {
            gameView.ViewEventAutoUpgradeRequested?.Invoke(EventDataPool.instance.GetViewEventAutoUpgradeRequestedData());
            return;
        }
        FloorLockedPlate.Show(gameView, floor.defId);
        gameView.ViewEventFloorUnlockRequested?.Invoke(EventDataPool.instance.GetViewEventFloorUnlockRequestedData(floor.defId));
    }

    public static void OnButtonRelease(GardenGame game, GardenGameView gameView, AutoUpgradeHudButton button) => BoughtFloor.GoBack(gameView, button);

    public static void OnModelEventResourceUpdated(GardenGame game, GardenGameView gameView, AutoUpgradeHudButton button, ModelEventResourceUpdatedData data)
    {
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
        CropFloorDef? next = NextFloor(game);
        button.GameObject.SetActive(isKnown && (next != null || !option.IsNull()));
        if (!button.GameObject.ActiveSelf)
            return;
        IdleNum gold = game.GetResourceCount(SpecType.Gold), cost = option.cost;
        bool isPayable = !option.IsNull() && cost <= gold;
        if (next != null && game.GetFloorUnlockCost(next.defId) is var price && (option.IsNull() || IsNear(game, price - gold)))
        {
            cost = price;
            isPayable |= price <= gold;
            CropTemplate crop = CropTemplate.GetCropById(next.defId)!;
            button.levelText!.Text = price <= gold ? new StringParamLoc("Quest/OpenFloor", crop.floorName) : new StringParamLoc("Floor/Saving", crop.name);
            button.thumbnail!.Sprite = Icons.OfCrop(next.defId);
        }
        else
        {
            button.levelText!.Text = option.upgradeType == AutoUpgradeType.AutoUpgradeLevel
                ? new StringParamLoc("Floor/LevelStep", option.tgtLvl, option.tgtLvl + 1)
                : option.perkType == SpecType.Perk_Gardener ? new StringParamLoc("Perk/GardenerShort") : PerkTexts.Name(game, option);
            button.thumbnail!.Sprite = Icons.OfCrop(option.floorId) ?? Assets.Load<Sprite>(option.perkType == SpecType.Perk_MaxCoins ? "hud/coin" : "hud/star");
        }
        button.ring!.FillAmount = Math.Min(1, (float)(gold / cost).Standard());
        button.uiCost!.Initialize(game, SpecType.Gold, cost);
        button.GetComponent<Image>()!.Effect = isPayable ? default : Effect.Grayscale;
    }

    private static CropFloorDef? NextFloor(GardenGame game)
    {
        foreach (CropFloorDef def in game.Template.cropFloorDefs)
            if (!game.IsFloorUnlocked(def.defId))
                return def;
        return null;
    }

    /// <summary>Less than a moment's income away.</summary>
    private static bool IsNear(GardenGame game, IdleNum missing) => missing < GardenIncome.Of(game).RateNow * Rules.SaveForFloorSec;
}
