/*
 * Fills the panel for a finished house with the message, its first resident, a picture of the
 * house and one entry per reward, and closes it on claim.
 */
namespace Tolvane.Merrowdale.View;

public static class HouseCompleteCeremonyExt
{
    public static void Initialize(HouseGame game, HouseGameView gameView, HouseCompleteCeremony ceremony, House house, string msg,
        List<LootChest> rewards)
    {
        ceremony.msgText!.Text = msg;
        ceremony.unitInfo?.Initialize(game, gameView, HouseTemplate.GetById(house.houseTemplateId)?.unitIds.FirstOrDefault());
        ceremony.houseRender?.Render(game, gameView, house.houseTemplateId, isShowUnit: false, house);
        foreach (LootChest reward in rewards)
            ceremony.rewardPool?.Get<UIResourceInfo>()?.Initialize(game, reward.specType, reward.dropCount);
    }

    /// <summary>
    /// Only closes the panel. CompleteHouseRequest grants the rewards before it opens the panel, so
    /// granting them here would pay twice.
    /// </summary>
    public static void OnClaimButtonClick(HouseGame game, HouseGameView gameView, HouseCompleteCeremony ceremony) =>
        ceremony.RequestClose();
}
