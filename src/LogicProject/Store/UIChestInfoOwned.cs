using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>How many pieces of the furniture the player has already. Hidden for everything else, and if there are none.</summary>
public class UIChestInfoOwned : UIChestInfo
{
    public Label? text;

    public override void OnInitialize()
    {
        int count = Chest!.specType == SpecType.HouseDecor ? Game!.houseManager.GetHouseDecorOwnedCount(Chest.dropType!) : 0;
        GameObject.SetActive(count > 0);
        text?.Text = new StringParamLoc("Common/OwnedCount", count);
    }
}
