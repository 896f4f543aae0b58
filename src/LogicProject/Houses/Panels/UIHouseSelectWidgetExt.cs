/*
 * Fills the card of one wish with its words, first unit, reward and a picture of the house without
 * units, and reports a click with the wish's ID.
 */
namespace Tolvane.Merrowdale.View;

public static class UIHouseSelectWidgetExt
{
    public static void Initialize(HouseGame game, HouseGameView gameView, UIHouseSelectWidget wish, string houseTemplateId)
    {
        HouseTemplate house = HouseTemplate.GetById(houseTemplateId)!;
        wish.descText!.Text = Houses.Wishes.WordsOf(game, houseTemplateId);
        wish.unitIcon?.Initialize(game, gameView, house.unitIds.FirstOrDefault());
        // Gives back the rewards of an earlier call, which would otherwise remain beside the new
        // ones.
        wish.rewardPool?.ReleaseAll();
        foreach (LootChest reward in Houses.Wishes.Reward(game, houseTemplateId))
            wish.rewardPool?.Get<UIChestInfo>()?.Initialize(game, gameView, reward);
        wish.houseRndr?.Render(game, gameView, houseTemplateId, isShowUnit: false, house: null);
    }

    public static void OnSelectButtonClick(HouseGame game, HouseGameView gameView, UIHouseSelectWidget wish) =>
        wish.onHouseSelected?.Invoke(wish.HouseTemplateId!);
}
