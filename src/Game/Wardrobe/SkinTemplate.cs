namespace Tolvane.Merrowdale.Template;

/// <summary>An alternative look for a character, worn during events.</summary>
public class SkinTemplate : Template
{
    [Refers(typeof(UnitTemplateModel))] public string baseUnitId = "";
    public StringParamLoc name;

    /// <summary>Name of the look in the character's rig.</summary>
    public string look = "";

    public static SkinTemplate? GetById(string? templateId) => LoadedData.Find<SkinTemplateModel>()?.GetByID(templateId);
}

public class FestivalSkinTemplate : SkinTemplate;

public class PetSkinTemplate : SkinTemplate;

public class SkinTemplateModel() : TemplateListModel<SkinTemplate>(static t => t.templateId);
