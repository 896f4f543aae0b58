using System.Numerics;
using Tolvane.Merrowdale.View;

namespace Tolvane.Merrowdale.Pets;

/// <summary>Biscuits come by balloon, one at a time. Without a sky to see it in, they are simply there.</summary>
internal static class PetBalloonFlight
{
    private const float Height = 3.2f;

    private static bool isFlying;

    internal static void Begin(GardenGame game, GardenGameView? view)
    {
        if (view?.GetSubView<PetBalloonsSubView>() is not { } sky)
        {
            game.petEventManager.ModFloorCrateCharges(-1);
            Give(game, 1);
        }
        else if (!isFlying)
        {
            isFlying = true;
            sky.SpawnBalloon(new Vector3(0, Height, 0), PetBalloonView.Sizes.SinglePlusCrate);
        }
    }

    /// <summary>Only a balloon that was caught counts for the day.</summary>
    internal static void Land(GardenGame game)
    {
        isFlying = false;
        game.petEventManager.ModFloorCrateCharges(-1);
    }

    /// <summary>The garden is new: no balloon has come with it.</summary>
    internal static void Reset() => isFlying = false;

    internal static void Give(GardenGame game, int times) => game.petEventManager.ModPetFood(PetRaising.BiscuitsInTin * times);
}
