namespace Tolvane.Merrowdale.View;

/// <summary>
/// Three buttons for clothes or a pet: give it to the player's bear, give it to the partner, or take it away from the bear that has it.
/// </summary>
internal static class EquipPanelExt
{
    internal const int You = 0, Partner = 1, Nobody = -1;

    internal static void ShowBears(EquipPanel panel, UI.UIButton awayButton, bool isOwned, int with)
    {
        AvatarManager bears = panel.Game!.avatarManager;
        panel.equipYouButton!.GameObject.SetActive(isOwned && with != You);
        panel.equipPartnerButton!.GameObject.SetActive(isOwned && with != Partner);
        awayButton.GameObject.SetActive(with != Nobody);
        panel.avatarIconYou?.Initialize(panel.Game, panel.GameView, bears.you);
        panel.avatarIconPartner?.Initialize(panel.Game, panel.GameView, bears.partner);
        if (with != Nobody)
            panel.avatarIconRemove?.Initialize(panel.Game, panel.GameView, bears.GetByIndex(with));
    }
}
