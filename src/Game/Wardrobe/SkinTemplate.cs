namespace Tolvane.Merrowdale.Template;

/// <summary>Another look for a character.</summary>
public class SkinTemplate : Template
{
    [Refers(typeof(UnitTemplateModel))] public string baseUnitId = "";
    public StringParamLoc name;

    /// <summary>The rig's look for this skin.</summary>
    public string look = "";

    public static SkinTemplate? GetById(string? templateId) => LoadedData.Find<SkinTemplateModel>()?.GetByID(templateId);
}

public class FestivalSkinTemplate : SkinTemplate;

public class PetSkinTemplate : SkinTemplate;

public class SkinTemplateModel() : TemplateListModel<SkinTemplate>(static t => t.templateId);
