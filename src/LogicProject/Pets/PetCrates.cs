using System.Numerics;
using Tolvane.Merrowdale.View;

namespace Tolvane.Merrowdale.Pets;

/// <summary>A kind of balloon: how many biscuits it brings, and its share of all balloons in percent.</summary>
internal sealed record BalloonLoad(PetBalloonView.Sizes Size, int Biscuits, int Percent)
{
    internal static readonly BalloonLoad[] All = [.. Balance.Table.Read("petcrates")
        .Select(static r => new BalloonLoad(Enum.Parse<PetBalloonView.Sizes>(r["balloon"]), r.Int("biscuits"), r.Int("percent")))];
}

/// <summary>
/// Brings biscuits by balloon to the floors that the player is looking at. A tap on a small balloon grants its biscuits; a larger one drops
/// a crate, which opens at a second tap. If the game runs without views, as in a simulation, the biscuits are granted at once.
/// </summary>
internal static class PetCrates
{
    internal const string Template = "PetCrateItemTemplate";

    /// <summary>ID of the offer to multiply the biscuits from the largest kind of crate, for gems or a tea break.</summary>
    internal const string Offer = "PetBalloon";
    private const int WithGems = 3;

    private const float Left = 330, Right = 760;

    /// <summary>Whether a balloon has been sent and its biscuits are not taken yet. While this is true, no other balloon comes.</summary>
    private static readonly PerGame<bool> isOnItsWay = new(false);

    internal static void Send(GardenLogicContext context)
    {
        if (context.View?.GetSubView<PetBalloonsSubView>() is not { } sky)
            Take(context.Game);
        else if (!isOnItsWay[context.Game])
        {
            isOnItsWay[context.Game] = true;
            sky.SpawnBalloon(PetBalloonViewExt.FromTheLeft(sky.cam), Next(context.Game).Size);
        }
    }

    /// <summary>Drops the balloon's crate onto the nearest open floor below it.</summary>
    internal static void Drop(GardenGame game, Vector2 from)
    {
        BalloonLoad load = Next(game);
        if (load.Size == PetBalloonView.Sizes.Single)
        {
            Take(game);
            return;
        }
        int index = Math.Max(0, GardenPlaces.FloorAt(from.Y));
        while (index > 0 && (index > game.Template.cropFloorDefs.Length
            || game.floorManager.GetFloor(game.Template.cropFloorDefs[index - 1].defId) is not { lvl: >= 0 }))
            index--;
        string floorId = index == 0 ? game.Template.loungeFloorDef.defId : game.Template.cropFloorDefs[index - 1].defId;
        Floor floor = game.floorManager.GetOrAddFloor(floorId);
        Item crate = floor.itemsManager.Create(Template, Template, new LootChest(SpecType.PetFood, new IdleNum(load.Biscuits)), null);
        float x = Math.Clamp(from.X, GardenPlaces.X(Left), GardenPlaces.X(Right));
        floor.Drop(crate, GardenPlaces.At(index, Left) with { X = x });
    }

    internal static void Open(GardenLogicContext context, Item crate)
    {
        context.Game.floorManager.GetFloor(crate.roomTemplateId!)!.itemsManager.RemoveItem(crate.instanceId);
        BalloonLoad load = Take(context.Game);
        if (load.Size == PetBalloonView.Sizes.SuperPlusCrate && context.View is { } view)
            // Open the dialog with the offer only after this click has been handled: its buttons then appear a moment later than the
            // dialog, so that the player doesn't press one by accident.
            view.CallLater(() => OfferMore(context.Game, view, load.Biscuits), 0);
    }

    /// <summary>
    /// Offers to multiply the biscuits found in a crate, for gems or a tea break. The player already has those found; only the additional
    /// ones are granted here.
    /// </summary>
    internal static void OfferMore(GardenGame game, GardenGameView view, int found)
    {
        BoostRow offer = BoostRow.All[Offer];
        Panel.Open<PetBalloonRareFindDialog>("pets/rare_find", dialog => dialog.Initialize(
            game, view, new IdleNum(found), null, offer.GemCost, WithGems, () => Pay(LootChest.ChestGems(offer.GemCost), WithGems, dialog),
            isAdBtnAvaliable: true, (int)offer.Value, () => Pay(TeaBreak.Price(Offer), (int)offer.Value, dialog)));

        void Pay(LootChest price, int times, PetBalloonRareFindDialog dialog) =>
            Payment.Pay(Core.GameModes.instance!.gardenGameAI.context, price, AnalyticsSource.Pet_FloorCrate, Offer, error =>
            {
                if (error != null)
                {
                    Panel.Say(error);
                    return;
                }
                game.petEventManager.ModPetFood(found * (times - 1), AnalyticsSource.Pet_FloorCrate);
                dialog.RequestClose();
            });
    }

    /// <summary>
    /// Grants the biscuits of the current balloon, and counts it towards the day's limit. A balloon whose biscuits were not taken doesn't
    /// count, and comes again.
    /// </summary>
    private static BalloonLoad Take(GardenGame game)
    {
        BalloonLoad load = Next(game);
        isOnItsWay[game] = false;
        game.petEventManager.floorCrateRewardsIndex++;
        game.petEventManager.ModFloorCrateCharges(-1);
        game.petEventManager.ModPetFood(load.Biscuits, AnalyticsSource.Pet_FloorCrate);
        if (load.Size != PetBalloonView.Sizes.SuperPlusCrate)
            Panel.Say("PetEvent/Found", load.Biscuits);
        return load;
    }

    /// <summary>
    /// Returns the next balloon whose biscuits aren't taken yet, from a saved, shuffled list of 100 balloons. The list contains each kind
    /// as often as its percentage says, so that no player has bad luck for long.
    /// </summary>
    private static BalloonLoad Next(GardenGame game)
    {
        PetEventManager state = game.petEventManager;
        if (state.floorCrateRewards is not { Length: > 0 })
        {
            char[] row = [.. BalloonLoad.All.SelectMany(static (load, kind) => Enumerable.Repeat((char)('0' + kind), load.Percent))];
            (state.floorCrateRewards, state.floorCrateRewardsIndex) = (string.Concat(ArrayUtil.Shuffle(row, game.rng)), 0);
        }
        return BalloonLoad.All[state.floorCrateRewards[state.floorCrateRewardsIndex % state.floorCrateRewards.Length] - '0'];
    }
}
