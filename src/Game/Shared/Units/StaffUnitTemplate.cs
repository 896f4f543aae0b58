namespace Tolvane.Merrowdale.Template;

[Flags]
public enum StaffCategory { None = 0, Wise = 1, Kind = 2, Fun = 4 }

public static class StaffCategoryExt
{
    public static StringParamLoc Localize(this StaffCategory cat) => cat switch
    {
        StaffCategory.Fun or StaffCategory.Kind or StaffCategory.Wise => CommonUtil.LString("StaffCategory/" + cat),
        _ => throw new ArgumentException("[StaffCategoryExt].Localize unsupported staffCategory: " + cat),
    };
}

/// <summary>A gardener. There is a subclass for each rarity. The bonuses are the gardener's special abilities.</summary>
public abstract class StaffUnitTemplate : UnitTemplate
{
    public LootChest[]? staffBonuses;
    public StaffCategory category;

    /// <summary>The first main chapter in which this gardener can be hired.</summary>
    public int fromMainChapter;

    /// <summary>A line that describes the gardener.</summary>
    public StringParamLoc line;

    public override bool IsCanUnitFly() => GetBonus(SpecType.StaffPerkFly) != null;

    public LootChest? GetBonus(SpecType specType)
    {
        // Use a loop, since Array.Find would allocate at each call: the income is calculated many times a second for every gardener.
        foreach (LootChest bonus in staffBonuses ?? [])
            if (bonus.specType == specType)
                return bonus;
        return null;
    }
}

public class CommonStaffUnitTemplate : StaffUnitTemplate;

public class RareStaffUnitTemplate : StaffUnitTemplate;

public class EpicStaffUnitTemplate : StaffUnitTemplate;

public class LegendaryStaffUnitTemplate : StaffUnitTemplate;

public class MergeStaffUnitTemplate : StaffUnitTemplate;

public class MvSpdRareStaffUnitTemplate : RareStaffUnitTemplate;

public class ProfitMulRareStaffUnitTemplate : RareStaffUnitTemplate;

public class TipChanceRareStaffUnitTemplate : RareStaffUnitTemplate;

public class MvSpdEpicStaffUnitTemplate : EpicStaffUnitTemplate;

public class ProfitMulEpicStaffUnitTemplate : EpicStaffUnitTemplate;

public class TipChanceEpicStaffUnitTemplate : EpicStaffUnitTemplate;

public class MysteryGiftEpicUnitTemplate : EpicStaffUnitTemplate;

public class MvSpdLegendaryStaffUnitTemplate : LegendaryStaffUnitTemplate;

public class ProfitMulLegendaryStaffUnitTemplate : LegendaryStaffUnitTemplate;

public class GlobalProfitAdditiveLegendaryStaffUnitTemplate : LegendaryStaffUnitTemplate
{
    public const float ADDITIVE_MUL = 1f;
    public const int ACTIVE_MIN = 4, CD_MIN = 30;
}

public class MergeRareStaffUnitTemplate : MergeStaffUnitTemplate;

public class MergeEpicStaffUnitTemplate : MergeStaffUnitTemplate;
