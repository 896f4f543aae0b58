using Tolvane.Merrowdale.View;

namespace Merrowdale.Simulation;

public static class SensiblePlayerExt
{
    public static void ChooseGardener(FloorAISubController feature, string floorId, int choice) =>
        feature.ChooseGardener(floorId, choice, 0, null);

    public static bool IsBigButtonShown(GardenGame game) => AutoUpgradeHudButtonExt.IsKnown(game);

    public static bool IsGoldenHourShown(GardenGame game) => AdBoostHudButtonExt.IsKnown(game);

    public static bool AreHeartsShown(GardenGame game) => ResourceViewExt.AreHeartsKnown(game);

    /// <summary>Whether the garden is finished and can be left for the next one.</summary>
    public static bool IsGrown(GardenGame game) => game.IsHaveEnough(game.GetPretigeRequirement());

    /// <summary>Whether the upgrade button offers the next floor. The player then saves gold for it instead of buying upgrades.</summary>
    public static bool IsSaving(GardenGame game) => NextPurchase.Of(game).Floor != null;
}
