/*
 * Defines the data that goes with each event about pets, such as a new level, an adoption or a
 * changed name. The classes hold plain fields and no logic, so whoever raises an event has to fill
 * them before listeners read them.
 */
namespace Tolvane.Merrowdale.EventsData;

public class ModelEventPetEventIdChangedData : EventData
{
    public string oldId = "";
    public string newId = "";
}

public class ModelEventPetLvlUpdatedData : EventData
{
    /// <summary>
    /// With both values a listener can tell how far the level moved: 3 and 5 mean two levels at
    /// once.
    /// </summary>
    public int oldLvl;
    public int newLvl;
}

public class ModelEventPetXpUpdatedData : EventData
{
    public int oldXp;
    public int newXp;
}

public class ModelEventPetEvolvedData : EventData
{
    public string templateId = "";
    public int newTier;
    /// <summary>
    /// Starts as null despite its type, so it must be set before the event is raised.
    /// </summary>
    public LootChoice[] evoChoices = null!;
}

public class ModelEventPetAdoptedData : EventData
{
    public string templateId = "";
}

/// <summary>
/// Says which pet changed but not what changed, so a listener has to read the pet itself.
/// </summary>
public class ModelEventOwnedPetUpdatedData : EventData
{
    public string templateId = "";
}

public class ModelEventPetChoiceChangedData : EventData
{
    public SpecType choiceType;
}

public class ModelEventEquippedPetChangedData : EventData
{
    public int avatarIndex;
    public string oldPetId = "";
    public string newPetId = "";
}

public class ModelEventPetNameChangedData : EventData
{
    public string templateId = "";
    public string newName = "";
}

public class ModelEventPetEventBearStateChangedData : EventData
{
    public bool isReadyToClaim;
}

public class ModelEventPetEventBearDropCurrencyData : EventData
{
    public int dropCount;
}

[LentBy("ModelEventHousePetUsedCountChanged")]
public class ModelEventHousePetUsedCountChangedData : EventData
{
    public HouseType houseType;
    public string petTemplateId = "";
    /// <summary>
    /// The counts belong to one pet in one type of house, not to the pet as a whole.
    /// </summary>
    public int oldUseCount;
    public int newUseCount;
}

public class ModelEventPetLootChoiceRerolledData : EventData
{
    public string petTemplateId = "";
    public PetOutfitSlot slot;
}

public class ModelEventPetLvlRewardClaimedData : EventData
{
    public string templateId = "";
    public int level;
    /// <summary>
    /// Also null until it is set, like the choices of an evolved pet.
    /// </summary>
    public LootChest reward = null!;
}
