/*
 * Keeps the player's pets in a list and looks them up by template id, which AddPet keeps unique.
 */
namespace Tolvane.Merrowdale.Model;

/// <summary>The player's pets, at most one of each kind.</summary>
public class PetManager : AuxDataManager<PetManager>
{
    public List<Pet> pets = [];

    /// <summary>
    /// Returns the list itself, so changes by a caller bypass the duplicate check in AddPet.
    /// </summary>
    public List<Pet> GetAllPets() => pets;

    public int GetPetCount() => pets.Count;

    public Pet? GetPet(string templateId) => pets.Find(p => p.templateId == templateId);

    /// <summary>
    /// Gives -1 if the player has no such pet.
    /// </summary>
    public int GetPetIndex(string templateId) => pets.FindIndex(p => p.templateId == templateId);

    public void AddPet(Pet? newPet)
    {
        if (newPet == null)
            return;
        if (GetPet(newPet.templateId) != null)
            throw new InvalidOperationException("[PetManager].AddPet Same Pet Type exists! " + newPet.templateId);
        pets.Add(newPet);
    }
}
