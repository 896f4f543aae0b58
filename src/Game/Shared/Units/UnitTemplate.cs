namespace Tolvane.Merrowdale.Template;

/// <summary>Base class for the kinds of characters in the game.</summary>
public abstract class UnitTemplate : Template
{
    public float moveSpeed = 1.875f;
    public StringParamLoc name;
    public StringParamLoc des;
    public TolAssetPrefab? viewPrefab;
    public TolAssetPrefab? spritePrefab;

    /// <summary>Id of the buff that the rules apply while the unit works.</summary>
    public string? buffId;

    /// <summary>Name of the character's look: fur, face and clothes.</summary>
    public string look = "maple";

    public static UnitTemplate? GetUnitById(string? templateId) => LoadedData.Get<UnitTemplateModel>().GetByID(templateId);

    public static IReadOnlyList<string> GetStaffUnitTemplateIds() => LoadedData.Get<UnitTemplateModel>().GetStaffTemplateIds();

    public virtual TolAssetPrefab? GetViewPrefab() => viewPrefab;

    public virtual TolAssetPrefab? GetSpritePrefab() => spritePrefab;

    public virtual bool IsCanUnitFly() => false;
}

public class UnitTemplateModel() : TemplateListModel<UnitTemplate>(static t => t.templateId)
{
    private string[]? staffTemplateIds;

    public IReadOnlyList<string> GetStaffTemplateIds() =>
        staffTemplateIds ??= [.. All.OfType<StaffUnitTemplate>().Select(t => t.templateId)];
}

public class AvatarUnitTemplate : UnitTemplate;

public class InvestorUnitTemplate : UnitTemplate;

public class BoostUnitTemplate : UnitTemplate;

public class FestUnitTemplate : UnitTemplate;

public class PetTrainerUnitTemplate : UnitTemplate;

public class DailyDecorShopGuestUnitTemplate : UnitTemplate;

public class GuestUnitTemplate : UnitTemplate
{
    /// <summary>The maximum number of different crops that one guest orders.</summary>
    public int maxOrderTypes = 1;
}

public class BearGuestUnitTemplate : GuestUnitTemplate;

public class MamaBearGuestUnitTemplate : GuestUnitTemplate;

/// <summary>A visitor with a story, and the vehicle in which they arrive.</summary>
public class StoryUnitTemplate : UnitTemplate
{
    public TolAssetPrefab? transportPrefab;
}

public class DiaryStoryUnitTemplate : StoryUnitTemplate;

public class FloristStoryUnitTemplate : StoryUnitTemplate;

public class HomelessBearSadStoryUnitTemplate : StoryUnitTemplate;

public class HomelessBearStoryUnitTemplate : StoryUnitTemplate;

public class MamaBearStoryUnitTemplate : StoryUnitTemplate;

public class PlaceholderStoryUnitTemplate : StoryUnitTemplate;

public class SheriffHiddenStoryUnitTemplate : StoryUnitTemplate;

public class SheriffStoryUnitTemplate : StoryUnitTemplate;
