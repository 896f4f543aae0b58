using Lantern;
using Tolvane.Merrowdale.Income;

namespace Tolvane.Merrowdale.View;

/// <summary>
/// The large upgrade button. It buys exactly what it shows; if that is too expensive, a tap shows how long it takes to afford it.
/// </summary>
public static class AutoUpgradeHudButtonExt
{
    private const int FromQuest = 1;

    /// <summary>
    /// The purchase that the button shows now. It doesn't change while the button is held, even if another purchase has become better.
    /// </summary>
    private static NextPurchase shown;

    private static bool isBuying;

    internal static bool IsKnown(GardenGame game) => HudGate.IsReached(game, FromQuest);

    public static void OnInitialize(GardenGame game, GardenGameView gameView, AutoUpgradeHudButton button) => Show(game, button);

    public static void OnUnload(GardenGame game, GardenGameView gameView, AutoUpgradeHudButton button)
    {
        button.ScrollToCachedCoroutine?.Stop();
        (button.ScrollToCachedCoroutine, button.IsHaveCachedScrollPos) = (null, false);
    }

    public static void OnButtonPress(GardenGame game, GardenGameView gameView, AutoUpgradeHudButton button)
    {
        if (IsGrown(game))
        {
            EventGardenPanel.Open(game, gameView);
            return;
        }
        HeldButton.Press(button.upgradeButton!.button);
        BoughtFloor.Show(game, gameView, button);
    }

    public static void OnButtonPressTick(GardenGame game, GardenGameView gameView, AutoUpgradeHudButton button)
    {
        if (shown.IsNothing || HeldButton.IsResting)
            return;
        isBuying = true;
        try
        {
            Buy(game, gameView, shown);
            Show(game, button);
        }
        finally { isBuying = false; }
    }

    private static void Buy(GardenGame game, GardenGameView gameView, NextPurchase next)
    {
        if (next.Vacant != null)
        {
            GardenerLootChoiceSelectViewExt.Open(game, gameView, next.Vacant.defId);
        }
        else if (!next.IsPayable(game))
        {
            HeldButton.TellShortage(game, next.Cost);
        }
        else if (next.Floor != null)
        {
            FloorLockedPlate.Show(gameView, next.Floor.defId);
            gameView.ViewEventFloorUnlockRequested?.Invoke(EventDataPool.instance.GetViewEventFloorUnlockRequestedData(next.Floor.defId));
        }
        else
        {
            gameView.ViewEventAutoUpgradeRequested?.Invoke(EventDataPool.instance.GetViewEventAutoUpgradeRequestedData());
        }
    }

    public static void OnModelEventResourceUpdated(GardenGame game, GardenGameView gameView, AutoUpgradeHudButton button,
        ModelEventResourceUpdatedData data)
    {
        if (data.specType != SpecType.Gold)
            return;
        HeldButton.Follow(game);
        Show(game, button);
    }

    public static void OnModelEventFloorChoosenGardener(GardenGame game, GardenGameView gameView, AutoUpgradeHudButton button,
        ModelEventFloorChoosenGardenerData data) => Show(game, button);

    public static void OnModelEventCachedAutoUpgradeOptionChanged(GardenGame game, GardenGameView gameView, AutoUpgradeHudButton button,
        ModelEventCachedAutoUpgradeOptionChangedData data)
    {
        Show(game, button);
        Tween.Punch(button.thumbnail!.Transform, 0.15f, 0.25f);
    }

    private static void Show(GardenGame game, AutoUpgradeHudButton button)
    {
        NextPurchase next = HeldButton.IsDown && !isBuying ? shown : NextPurchase.Of(game);
        // If a press now buys something else, ignore presses for a moment, so that the player doesn't buy it by mistake. This isn't
        // needed after the player's own purchase.
        if (!isBuying && !next.IsSame(shown))
            button.upgradeButton!.button!.ChangeMeaning();
        shown = next;
        bool isKnown = next.Vacant != null || IsKnown(game);
        bool isGrown = IsGrown(game);
        button.GameObject.SetActive(isKnown && !next.IsNothing || isGrown);
        if (!button.GameObject.ActiveSelf)
            return;
        bool isPayable = next.IsPayable(game);
        button.levelText!.Text = NameOf(game, next, isPayable);
        button.thumbnail!.Sprite = Icons.OfCrop(next.FloorId)
            ?? Assets.Load<Sprite>(next.Upgrade.perkType == SpecType.Perk_MaxCoins ? "hud/coin" : "hud/star");
        button.canUpgradePanel!.SetActive(isPayable);
        button.cannotUpgradePanel!.SetActive(!isPayable);
        button.levelBg!.Color = isPayable ? button.levelBgCanUpgradeColor : button.levelBgCannotUpgradeColor;
        button.ring!.FillAmount = isPayable ? 1 : (float)(game.GetResourceCount(SpecType.Gold) / next.Cost).Standard();
        button.pricePanel!.SetActive(next.Vacant == null && !isGrown);
        button.uiCost!.Initialize(game, SpecType.Gold, next.Cost);
        // Show the badge only for a new floor or a floor's first gardener, not for single levels and perks.
        button.anchorAlert!.AddOrRemoveChild(isPayable && (next.Vacant ?? next.Floor) != null);
    }

    /// <summary>
    /// Whether all crops of an event's garden are at their highest level (LowestFloorLvl counts levels from 1, HighestLvl from 0). The
    /// button then opens the panel with the prizes. Always false in the main garden, where the player moves on to a bigger garden instead.
    /// </summary>
    private static bool IsGrown(GardenGame game) =>
        game is LTEGardenGame && shown.IsNothing && GardenProgress.LowestFloorLvl(game) > FloorPrices.HighestLvl(game);

    private static string NameOf(GardenGame game, NextPurchase next, bool isPayable) => next switch
    {
        { IsNothing: true } => new StringParamLoc("EventGarden/Grown"),
        { Vacant: not null } => new StringParamLoc("Gardener/ChooseTitle"),
        { Floor: { } floor } when CropTemplate.GetCropById(floor.defId) is { } crop =>
            new StringParamLoc(isPayable ? "Floor/OpenFor" : "Floor/Saving", crop.name),
        { Upgrade: { upgradeType: AutoUpgradeType.AutoUpgradeLevel } level } =>
            new StringParamLoc("Floor/LevelStep", level.tgtLvl, level.tgtLvl + 1),
        { Upgrade.perkType: SpecType.Perk_Gardener } => new StringParamLoc("Perk/Gardener"),
        _ => PerkTexts.Name(game, next.Upgrade),
    };
}
