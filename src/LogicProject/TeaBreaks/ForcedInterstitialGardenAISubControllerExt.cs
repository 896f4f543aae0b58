namespace Tolvane.Merrowdale.AI;

/// <summary>And no offer opens by itself.</summary>
public static class GuideAIPopupOfferSubController
{
    public static void TriggerOfferAmmo(GardenGame game, string trigger) { }
}
