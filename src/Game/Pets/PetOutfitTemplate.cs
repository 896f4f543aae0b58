namespace Tolvane.Merrowdale.Template;

/// <summary>An accessory or a vehicle for a pet, or an effect around it.</summary>
public class PetOutfitTemplate : Template
{
    public StringParamLoc name;
    public PetOutfitSlot slot;
    public LootChest? cost;
    public TolAssetSprite? iconSprite;
    public TolAssetPrefab? viewPrefab;

    /// <summary>Name of the part in the pets' rig that displays this outfit, and the part's colour.</summary>
    public string part = "";

    public string? colour;

    public static PetOutfitTemplate? GetById(string? petOutfitTemplateId) =>
        LoadedData.Find<PetOutfitTemplateModel>()?.GetByID(petOutfitTemplateId);

    public static IReadOnlyList<PetOutfitTemplate> GetBySlot(PetOutfitSlot slot, bool isPremium) =>
        LoadedData.Get<PetOutfitTemplateModel>().GetBySlot(slot, isPremium);
}

public class PetOutfitTemplateModel() : TemplateListModel<PetOutfitTemplate>(static t => t.templateId)
{
    private Dictionary<(PetOutfitSlot, bool), List<PetOutfitTemplate>>? dataBySlot;

    public IReadOnlyList<PetOutfitTemplate> GetBySlot(PetOutfitSlot slot, bool isPrem) =>
        (dataBySlot ??= GroupBy(static t => (t.slot, t.cost is { dropCount.isZero: false }))).GetValueOrDefault((slot, isPrem), []);
}
