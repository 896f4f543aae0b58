using System.Numerics;
using Tolvane.Merrowdale.View;

namespace Tolvane.Merrowdale.Pets;

/// <summary>One kind of balloon, what it brings, and how many of a hundred are of that kind.</summary>
internal sealed record BalloonLoad(PetBalloonView.Sizes Size, int Biscuits, int Percent)
{
    internal static readonly BalloonLoad[] All = [.. Balance.Table.Read("petcrates")
        .Select(static r => new BalloonLoad(Enum.Parse<PetBalloonView.Sizes>(r["balloon"]), r.Int("biscuits"), r.Int("percent")))];
}

/// <summary>
/// Biscuits come by balloon, wherever the player looks. A small one gives up its biscuit at a tap; a crate is let down onto the floor
/// below, and another tap opens it. Without a sky to see it in, they are simply there.
/// </summary>
internal static class PetCrates
{
    internal const string Template = "PetCrateItemTemplate";

    /// <summary>What more of a rare find costs.</summary>
    internal const string Offer = "PetBalloon";
    private const int WithGems = 3;

    private const float Left = 330, Right = 760;

    /// <summary>One at a time: from the balloon's coming to the opening of its crate.</summary>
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

    /// <summary>Onto the nearest open floor below the balloon.</summary>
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
            // The question comes by itself: the tap was for the crate.
            view.CallLater(() => OfferMore(context.Game, view, load.Biscuits), 0);
    }

    /// <summary>What was found is the player's already; tea and gems make more of it.</summary>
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

    /// <summary>Only what was taken counts for the day; until then the same balloon comes again.</summary>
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

    /// <summary>The week's balloons are drawn at once, a hundred in a row, so that nobody has bad luck for long.</summary>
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
