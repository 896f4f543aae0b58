/*
 * Opens the gear panel on a click and keeps the button's alert current. The alert needs both the
 * quest gate to be reached and BearsAlerts.Gear to be true. Added or seen gear repeats the check,
 * so the alert can appear as well as vanish.
 */
namespace Tolvane.Merrowdale.View;

public static class GearHudButtonExt
{
    public static void OnInitialize(GardenGame game, GardenGameView gameView, GearHudButton button) =>
        button.anchorAlert?.AddOrRemoveChild(HudGate.IsReached(game, BearsPanel.GearFromQuest) && BearsAlerts.Gear(game));

    public static void OnButtonClick(GardenGame game, GardenGameView gameView, GearHudButton button) =>
        GearCustomizeViewExt.Open(game, gameView);

    public static void OnModelEventGearAdded(GardenGame game, GardenGameView gameView, GearHudButton button,
        ModelEventGearAddedData data) => OnInitialize(game, gameView, button);

    public static void OnModelEventGearSeenUpdated(GardenGame game, GardenGameView gameView, GearHudButton button,
        ModelEventGearSeenUpdatedData data) => OnInitialize(game, gameView, button);
}
