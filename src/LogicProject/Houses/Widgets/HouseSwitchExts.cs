/*
 * Keeps the bar of house categories and the garden's button to the houses up to date. OnInitialize
 * wires each category button to switch the displayed category, then Refresh marks the current one
 * and sets the alert badges. The event handlers that redraw look at no event details apart from
 * the resource type, and call Refresh for the whole bar. UIHouseCategoryButtonExt changes the
 * looks of a single button.
 */
using Tolvane.Merrowdale.Houses;

namespace Tolvane.Merrowdale.View;

/// <summary>The categories in the bar: one is chosen, and those with something to do have a badge.</summary>
public static class HouseSwitchHudButtonExt
{
    public static void OnInitialize(HouseGame game, HouseGameView gameView, HouseSwitchHudButton hud)
    {
        // Each pass has its own loop variable, so each handler keeps its own button; the category
        // is read at the click, not now.
        foreach (UIHouseCategoryButton button in hud.houseButtons)
            button.onClick = () => gameView.SetDisplayHouseCategory(button.category, ignoreLock: false);
        Refresh(game, gameView, hud);
    }

    public static void OnUpdateFourFPS(HouseGame game, HouseGameView gameView, HouseSwitchHudButton hud) { }

    public static void OnUnload(HouseGame game, HouseGameView gameView, HouseSwitchHudButton hud)
    {
        foreach (UIHouseCategoryButton button in hud.houseButtons)
            button.Unload();
    }

    public static void OnModelEventResourceUpdated(HouseGame game, HouseGameView gameView, HouseSwitchHudButton hud, ModelEventResourceUpdatedData data)
    {
        // Only a change of honey or gems redraws the bar; for other resources nothing is done.
        if (data.specType is SpecType.Honey or SpecType.Gems)
            Refresh(game, gameView, hud);
    }

    public static void OnModelEventPlayerStatChanged(HouseGame game, HouseGameView gameView, HouseSwitchHudButton hud, ModelEventPlayerStatUpdatedData data) { }

    public static void OnModelEventHouseDecorSeenUpdated(HouseGame game, HouseGameView gameView, HouseSwitchHudButton hud, ModelEventHouseDecorSeenUpdatedData data) => Refresh(game, gameView, hud);

    public static void OnModelEventHouseOptionsChanged(HouseGame game, HouseGameView gameView, HouseSwitchHudButton hud, ModelEventHouseOptionsChangedData data) => Refresh(game, gameView, hud);

    public static void OnModelEventHouseDecorOwnedCountChanged(HouseGame game, HouseGameView gameView, HouseSwitchHudButton hud, ModelEventHouseDecorOwnedCountChangedData data) => Refresh(game, gameView, hud);

    public static void OnModelEventHouseDecorInstanceCreated(HouseGame game, HouseGameView gameView, HouseSwitchHudButton hud, ModelEventHouseDecorInstanceCreatedData data) => Refresh(game, gameView, hud);

    public static void OnViewEventHouseDisplayCategoryChanged(HouseGame game, HouseGameView gameView, HouseSwitchHudButton hud, ViewEventHouseDisplayCategoryChangedData data) => Refresh(game, gameView, hud);

    private static void Refresh(HouseGame game, HouseGameView gameView, HouseSwitchHudButton hud)
    {
        foreach (UIHouseCategoryButton button in hud.houseButtons)
        {
            button.SetIsSelected(button.category == gameView.CurHouseCategory);
            // Only Request and Ours can get a badge here; for the other categories the result is
            // false, which takes an existing one away.
            button.anchorAlert?.AddOrRemoveChild(button.category switch
            {
                HouseCategory.Request => game.GetHouseAlertCount() > 0,
                HouseCategory.Ours => game.IsHaveUnseenDecors(),
                _ => false,
            });
        }
    }
}

public static class UIHouseCategoryButtonExt
{
    public static void SetIsLocked(UIHouseCategoryButton button, bool isLocked) => button.lockPanel?.SetActive(isLocked);

    public static void SetIsSelected(UIHouseCategoryButton button, bool isSelected)
    {
        // Both loops are needed: with just one of them, the panels of the previous state would
        // stay on screen after a change of selection.
        foreach (Lantern.GameObject panel in button.selectedPanels)
            panel.SetActive(isSelected);
        foreach (Lantern.GameObject panel in button.notSelectedPanels)
            panel.SetActive(!isSelected);
        button.text?.Color = isSelected ? button.selectedTextColor : button.notSelectedTextColor;
    }
}

/// <summary>The houses join the bar when the garden has settled in.</summary>
public static class ToHouseHudButtonExt
{
    public static void OnButtonClick(GardenGame game, GardenGameView gameView, ToHouseHudButton button) { }

    /// <summary>
    /// Sets the state either way on each call, so no event is needed when the gate opens.
    /// </summary>
    public static void OnUpdateFourFPS(GardenGame game, GardenGameView gameView, ToHouseHudButton button) => button.GameObject.SetActive(HouseGate.IsOpen(game));
}
