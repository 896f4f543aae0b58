namespace Tolvane.Merrowdale.Income;

/// <summary>The bonuses of one kind of gardener. For an unknown or missing one they are neutral.</summary>
internal sealed record Gardener(
    string Id, string Category, double Profit, double Speed, double HarvestSpeed, double TipChance, double GoodTipChance,
    double PerfectTipChance, bool IsFlying)
{
    /// <summary>Gardeners who walk faster also pick faster, by this share of the bonus.</summary>
    private const double HarvestShare = 0.4;

    private static readonly Gardener ordinary = new("", "", 1, 1, 1, 0, 0, 0, false);
    private static readonly Dictionary<string, Gardener> all = [];

    /// <summary>Whether Mama Bear counts a full till at once for this gardener: she does for all who pick faster than others.</summary>
    internal bool IsServedAtOnce => HarvestSpeed > 1;

    internal static Gardener Of(string? staffId)
    {
        if (string.IsNullOrEmpty(staffId))
            return ordinary;
        if (!all.TryGetValue(staffId, out Gardener? gardener))
            all[staffId] = gardener = UnitTemplate.GetUnitById(staffId) is StaffUnitTemplate template ? From(template) : ordinary;
        return gardener;
    }

    private static Gardener From(StaffUnitTemplate template)
    {
        return new Gardener(template.templateId, template.category.ToString(), Bonus(SpecType.StaffPerkProfitMul, 1),
            1 + Bonus(SpecType.StaffPerkMvSpd, 0),
            Bonus(SpecType.StaffPerkHarvestSpd, 1) * (1 + Bonus(SpecType.StaffPerkMvSpd, 0) * HarvestShare),
            Bonus(SpecType.StaffPerkTipChance, 0), Bonus(SpecType.StaffPerkGoodTipChance, 0),
            Bonus(SpecType.StaffPerkPerfectTipChance, 0), template.IsCanUnitFly());

        double Bonus(SpecType kind, double without) => template.GetBonus(kind)?.dropCount.Standard() ?? without;
    }
}
