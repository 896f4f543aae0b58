using Tolvane.Merrowdale.View;

namespace Merrowdale.Simulation;

public static class SensiblePlayerExt
{
    public static void ChooseGardener(FloorAISubController feature, string floorId, int choice) =>
        feature.ChooseGardener(floorId, choice, 0, null);

    public static bool IsBigButtonShown(GardenGame game) => AutoUpgradeHudButtonExt.IsKnown(game);

    public static bool IsGoldenHourShown(GardenGame game) => AdBoostHudButtonExt.IsKnown(game);

    public static bool AreHeartsShown(GardenGame game) => ResourceViewExt.AreHeartsKnown(game);

    /// <summary>All that this garden can grow to.</summary>
    public static bool IsGrown(GardenGame game) => game.IsHaveEnough(game.GetPretigeRequirement());

    /// <summary>The big button asks for a floor that is near, not for an upgrade.</summary>
    public static bool IsSaving(GardenGame game) => NextPurchase.Of(game).Floor != null;
}
