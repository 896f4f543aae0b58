using Tolvane.Merrowdale.Pets;

namespace Tolvane.Merrowdale.AI;

/// <summary>Keeps pets in the lounge: those that accompany the player's bear and its partner, and the young pet of the week.</summary>
public static class PetGardenAISubControllerExt
{
    internal const string Place = "PlacementPet";

    internal static readonly float[] Places = [580, 692, 804];

    public static void OnUpdateFourFPS(PetGardenAISubController feature, GardenLogicContext context, float deltaTime)
    {
        GardenGame game = context.Game;
        if (!PetRaising.IsKnown(game))
            return;
        string? young = PetRaising.Running(game) != null ? game.petEventManager.eventPet?.templateId : null;
        foreach (PetEventDef def in PetEventDef.GetAll())
        {
            string id = def.petTemplateId;
            bool isHere = id == young || game.avatarManager.IsPetEquipped(id, out _);
            Unit? unit = game.GetUnit(game.GetUnitIdByTemplateId(id));
            if (isHere && unit == null)
                context.Ai.CreateNewPet(id, Place + FreePlace(game));
            else if (!isHere && unit != null)
                Arrivals.SendAway(context, unit);
        }
    }

    /// <summary>
    /// Index of a free place in the lounge, or of the first place if all are taken. There are three: for the pets of the player's bear and
    /// of its partner, and for the young pet.
    /// </summary>
    private static int FreePlace(GardenGame game)
    {
        Dictionary<long, Unit>.ValueCollection there =
            game.floorManager.GetOrAddFloor(game.Template.loungeFloorDef.defId).unitsManager.units.Values;
        return Math.Max(0, Array.FindIndex(Places,
            place => !there.Any(unit => unit.Template is PetUnitTemplate && MathF.Abs(unit.pos.X - GardenPlaces.X(place)) < 0.1f)));
    }
}
