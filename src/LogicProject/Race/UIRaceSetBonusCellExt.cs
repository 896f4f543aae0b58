/*
 * Draws one bonus of the race's clothes as active or inactive, with its number, description and
 * colours. The caller decides whether it is active.
 */
using System.Globalization;

namespace Tolvane.Merrowdale.View;

public static class UIRaceSetBonusCellExt
{
    public static void Initialize(this UIRaceSetBonusCell cell, BaseGame game, BaseGameView gameView, string eventId, RacePerkDef perkDef,
        bool isActive)
    {
        cell.lockIcon?.SetActive(!isActive);
        cell.unlockIcon?.SetActive(isActive);
        cell.activePanel?.SetActive(isActive);
        // The number is the bonus's position in the race's list plus 1, which equals the pieces
        // that must be worn: the scroller activates index 1, labelled 2, from two pieces on.
        cell.piecesText!.Text = (Array.IndexOf(LiveEventDef.GetById(eventId)!.racePerkDefs!, perkDef)
            + 1).ToString(CultureInfo.InvariantCulture);
        cell.descText!.Text = perkDef.GetDescription();
        cell.descText.Color = isActive ? cell.activeTextColor : cell.inactiveTextColor;
        cell.bgImage?.Color = isActive ? cell.activeColor : cell.inactiveColor;
    }
}
