/*
 * Drives the panel that shows one planted crop and lets the player raise its level. Open creates
 * the panel and Initialize draws it through Refresh. A click on the button only raises a request;
 * the panel redraws when the model answers with a crop level-up event. Changes of gold redraw just
 * the price, and four times a second the value is recalculated.
 */
using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>Panel of a crop in the greenhouse: its level, its value, and the progress to the next star.</summary>
public static class CropLevelUpViewExt
{
    internal static void Open(CoreGame game, CoreGameView gameView, string cropTemplateId) =>
        Panel.Open<CropLevelUpView>("greenhouse/crop", panel => panel.Initialize(game, gameView, cropTemplateId));

    public static void Initialize(CoreGame game, CoreGameView gameView, CropLevelUpView view, string cropTemplateId)
    {
        // The crop info goes first, because Refresh reads the crop's id back from the view instead
        // of taking it as a parameter.
        view.cropInfo!.Initialize(game, gameView, cropTemplateId);
        Refresh(game, view);
    }

    /// <summary>Updates the crop's value, since no event is raised when a boost starts or ends.</summary>
    public static void OnUpdateFourFPS(CoreGame game, CoreGameView gameView, CropLevelUpView view) => ShowValue(game, view);

    public static void OnLevelUpButtonClick(CoreGame game, CoreGameView gameView, CropLevelUpView view, string cropTemplateId) =>
        gameView.ViewEventCropLevelUpRequested?.Invoke(EventDataPool.instance.GetViewEventCropLevelUpRequestedData(cropTemplateId));

    public static void OnModelEventCropLevelUp(CoreGame game, CoreGameView gameView, CropLevelUpView view, ModelEventCropLevelUpData data)
    {
        // Level-ups of other crops arrive here too, and leave this panel unchanged.
        if (data.cropTemplateId == view.CropTemplateId)
            Refresh(game, view);
    }

    public static void OnModelEventResourceUpdated(CoreGame game, CoreGameView gameView, CropLevelUpView view,
        ModelEventResourceUpdatedData data)
    {
        // The amount of gold decides whether the button is grey, so the rest of the panel needn't
        // be redrawn.
        if (data.specType == SpecType.Gold)
            ShowPrice(game, view);
    }

    /// <summary>
    /// Redraws everything that depends on the level. The crop must already be planted, as its crop
    /// set is used without a null check.
    /// </summary>
    private static void Refresh(CoreGame game, CropLevelUpView view)
    {
        string crop = view.CropTemplateId!;
        // Stored levels count from 0 and the panel's from 1, so a stored 14 is shown as 15.
        int lvl = CropBeds.Of(game).GetCropSetById(crop)!.lvl + 1, highest = CropBeds.HighestLvl(game) + 1;
        // The bar runs from the last star reached to the next one, or to the highest level if no
        // star is left. This relies on Star.All being sorted by level. At level 15, between stars
        // at 10 and 25, the bar shows 5 / 15, a third.
        int from = Star.All.LastOrDefault(s => s.CropLvl <= lvl).CropLvl, to = Star.NextAfter(lvl - 1, highest)?.CropLvl ?? highest;
        view.levelText!.Text = UiText.Level(lvl);
        // When both ends are equal the bar is full, which also avoids a division by zero.
        view.progressBar!.UpdateValue(to > from ? (float)(lvl - from) / (to - from) : 1);
        view.progressBarFill!.Color = lvl < highest ? Color.White : view.maxStarColor;
        ShowValue(game, view);
        view.timeText!.Text = new StringParamLoc("Floor/HarvestTime", Math.Round(game.GetCropHarvestTime(crop).TotalSeconds, 1));
        // Without this release, every refresh would add another row of stars to the previous one.
        view.starPool!.ReleaseAll();
        foreach (Star star in Star.All)
            if (star.CropLvl <= highest)
                view.starPool.Get<Image>()!.Color = star.CropLvl > lvl ? view.inactiveStarColor : lvl < highest
                    ? view.activeStarColor
                    : view.maxStarColor;
        view.maxText!.GameObject.SetActive(lvl >= highest);
        view.levelUpButton!.GameObject.SetActive(lvl < highest);
        ShowPrice(game, view);
    }

    private static void ShowValue(CoreGame game, CropLevelUpView view) =>
        view.uiPrice!.Initialize(game, SpecType.Gold, game.GetCropHarvestValue(view.CropTemplateId!));

    private static void ShowPrice(CoreGame game, CropLevelUpView view)
    {
        LootChest price = game.GetCropLvlUpCost(view.CropTemplateId!);
        view.uiCost!.Initialize(game, price.specType, price.dropCount);
        view.levelUpButton!.button!.IsGray = !game.IsHaveEnough(price);
    }
}
