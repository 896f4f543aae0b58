namespace Tolvane.Merrowdale.Pets;

/// <summary>How a pet looks: by its kind, how far it has grown, and the coat that was chosen.</summary>
internal static class PetLooks
{
    internal const int Coats = 3;

    internal static string Of(Pet pet) => Of(UnitTemplate.GetUnitById(pet.templateId)!.look, pet.tier, pet.opt);

    internal static string Of(string look, int tier, int coat) => tier == 0 ? look : $"{look}{tier}{(char)('a' + Math.Clamp(coat, 0, Coats - 1))}";

    /// <summary>The pet of that kind which the player knows: the one that grows up now, else one that lives with them.</summary>
    internal static Pet? Find(BaseGame game, string templateId) =>
        game.petEventManager.eventPet is { } young && young.templateId == templateId ? young : game.petManager.GetPet(templateId);
}
