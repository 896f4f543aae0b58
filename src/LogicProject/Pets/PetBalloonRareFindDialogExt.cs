using Tolvane.Merrowdale.Core;

namespace Tolvane.Merrowdale.View;

/// <summary>What the crate held is the player's already: here is only more of it.</summary>
public static class PetBalloonRareFindDialogExt
{
    private const string Offer = "PetBalloon";
    private const int WithGems = 3;

    private static readonly BoostRow offer = BoostRow.All[Offer];

    internal static void Open(GardenGame game, GardenGameView gameView, IdleNum found) =>
        Panel.Open<PetBalloonRareFindDialog>("pets/rare_find", panel => panel.Initialize(game, gameView, found));

    public static void Initialize(GardenGame game, GardenGameView gameView, PetBalloonRareFindDialog dialog, IdleNum lootAmount)
    {
        dialog.CurrentAmountLabel!.Text = new StringParamLoc("PetEvent/Found", lootAmount);
        dialog.AnchorResourceList!.AddOrGetChild<ResourceView>()?.Initialize(game, gameView);
        CostButtons.Offer(game, gameView, dialog.TakeButton!, null, "Quest/Plain", 1, dialog.RequestClose);
        CostButtons.Offer(game, gameView, dialog.AdsButton!, TeaBreak.Price(Offer), "PetEvent/WithTea", offer.Value, () => Take(game, dialog, TeaBreak.Price(Offer), lootAmount, (int)offer.Value));
        CostButtons.Offer(game, gameView, dialog.GemsButton!, LootChest.ChestGems(offer.GemCost), "PetEvent/WithGems", WithGems, () => Take(game, dialog, LootChest.ChestGems(offer.GemCost), lootAmount, WithGems));
    }

    private static void Take(GardenGame game, PetBalloonRareFindDialog dialog, LootChest price, IdleNum found, int times) =>
        Payment.Pay(GameModes.instance!.gardenGameAI.context, price, AnalyticsSource.Pet_FloorCrate, "PetBalloon", error =>
        {
            if (error != null)
            {
                Panel.Say(error);
                return;
            }
            game.petEventManager.ModPetFood(IdleNumUtil.RoundToInt(found) * (times - 1), AnalyticsSource.Pet_FloorCrate);
            dialog.RequestClose();
        });
}
