using System.Numerics;
using Tolvane.Merrowdale.AI;
using Tolvane.Merrowdale.View;

namespace Tolvane.Merrowdale.Pets;

/// <summary>Biscuits come by balloon. A tap lets the crate down onto the floor below, another one opens it. Without a sky to see it in, they are simply there.</summary>
internal static class PetCrates
{
    internal const string Template = "PetCrateItemTemplate";

    private const string Heavy = "PetHeavyCrate";
    private const float Height = 3.2f, HeavyChance = 0.2f, Left = 330, Right = 760;

    /// <summary>One at a time: from the balloon's coming to the opening of its crate.</summary>
    private static bool isOnItsWay;

    internal static void Send(GardenLogicContext context)
    {
        GardenGame game = context.Game;
        if (context.View?.GetSubView<PetBalloonsSubView>() is not { } sky)
        {
            game.petEventManager.ModFloorCrateCharges(-1);
            Give(game, 1);
        }
        else if (!isOnItsWay)
        {
            isOnItsWay = true;
            sky.SpawnBalloon(new Vector3(0, Height, 0), game.rng.Range(0f, 1f) < HeavyChance ? PetBalloonView.Sizes.SuperPlusCrate : PetBalloonView.Sizes.SinglePlusCrate);
        }
    }

    /// <summary>The garden is new: nothing has come with it.</summary>
    internal static void Reset() => isOnItsWay = false;

    /// <summary>Onto the nearest open floor below the balloon.</summary>
    internal static void Drop(GardenGame game, Vector2 from, bool isHeavy)
    {
        int index = Math.Max(0, GardenPlaces.FloorAt(from.Y));
        while (index > 0 && (index > game.Template.cropFloorDefs.Length || game.floorManager.GetFloor(game.Template.cropFloorDefs[index - 1].defId) is not { lvl: >= 0 }))
            index--;
        string floorId = index == 0 ? game.Template.loungeFloorDef.defId : game.Template.cropFloorDefs[index - 1].defId;
        Floor floor = game.floorManager.GetOrAddFloor(floorId);
        Item crate = floor.itemsManager.Create(Template, isHeavy ? Heavy : Template, new LootChest(SpecType.PetFood, new IdleNum(PetRaising.BiscuitsInTin)), null);
        float x = Math.Clamp(from.X, GardenPlaces.X(Left), GardenPlaces.X(Right));
        (crate.roomTemplateId, crate.pos) = (floorId, GardenPlaces.At(index, Left) with { X = x });
        floor.ModelEventItemDropped.Invoke(EventDataPool.instance.GetModelEventItemDroppedData(floorId, new PlacementSettings(true, new Vector3(crate.pos, 0), Vector3.One), crate.instanceId));
    }

    /// <summary>Only a crate that was opened counts for the day.</summary>
    internal static void Open(GardenLogicContext context, Item crate)
    {
        GardenGame game = context.Game;
        game.floorManager.GetFloor(crate.roomTemplateId!)!.itemsManager.RemoveItem(crate.instanceId);
        isOnItsWay = false;
        game.petEventManager.ModFloorCrateCharges(-1);
        if (crate.groupId == Heavy && context.View is { } view)
            PetBalloonRareFindDialogExt.Open(game, view);
        else
            Give(game, 1);
    }

    internal static void Give(GardenGame game, int times) => game.petEventManager.ModPetFood(PetRaising.BiscuitsInTin * times);
}
