using Tolvane.Merrowdale.View;

namespace Merrowdale.Simulation;

public static class SensiblePlayerExt
{
    /// <summary>The big button asks for a floor that is near, not for an upgrade.</summary>
    public static bool IsSaving(GardenGame game) => NextPurchase.Of(game).Floor != null;
}
