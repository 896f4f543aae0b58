/*
 * Shows how many pieces of the bound decor the player owns, and can hide the panel when there are
 * none.
 */
using Lantern;

namespace Tolvane.Merrowdale.View;

public class UIHouseDecorInfoCount : UIHouseDecorInfo
{
    public bool hideWhenZero;
    public GameObject? ownedCountPanel;
    public Label? ownedCountText;

    public override void OnInitialize()
    {
        int count = 0;
        // An unknown template leaves the count at 0, so that old text is still replaced.
        if (GetHouseDecorTemplate() != null)
            count = Game!.houseManager.GetHouseDecorOwnedCount(TemplateId!);
        else
            Log.Warning("[UIHouseDecorInfoCount] There is no house decor " + TemplateId);
        ownedCountPanel?.SetActive(!hideWhenZero || count > 0);
        ownedCountText?.Text = new StringParamLoc("Common/OwnedCount", count);
    }
}
