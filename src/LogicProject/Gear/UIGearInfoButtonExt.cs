/*
 * Formats the gold bonus of gear as text and opens the info panel from a gear button.
 */
namespace Tolvane.Merrowdale.View;

/// <summary>Texts for the effects of gear.</summary>
internal static class GearTexts
{
    internal static string Gold(GearTemplate template, int lvl) => new StringParamLoc("Outfit/AllGold", Percent(template, lvl));

    /// <summary>
    /// Turns the bonus into whole percent: a rare piece at level 1 has 0.08, which gives 8.
    /// </summary>
    internal static int Percent(GearTemplate template, int lvl) => (int)Math.Round(template.GetPrimaryEfxMul(lvl).Standard() * 100);
}

public static class UIGearInfoButtonExt
{
    public static void OnButtonClick(BaseGame game, BaseGameView gameView, UIGearInfoButton info)
    {
        // Instance id 0 makes the panel show the template only.
        if (game is GardenGame garden && gameView is GardenGameView view)
            Panel.Open<GearInfoView>("gear/info",
                panel => panel.Initialize(garden, view, info.TemplateId, info.showTemplateInfoOnly ? 0 : info.InstanceId));
    }
}
