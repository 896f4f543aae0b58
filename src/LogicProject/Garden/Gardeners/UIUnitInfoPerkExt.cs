using Tolvane.Merrowdale.Income;

namespace Tolvane.Merrowdale.View;

/// <summary>What a gardener is good at, in one line.</summary>
public static class UIUnitInfoPerkExt
{
    public static void OnInitialize(BaseGame game, BaseGameView? gameView, UIUnitInfoPerk info)
    {
        Gardener gardener = Gardener.Of(info.TemplateId);
        object name = info.GetUnitTemplate()!.name;
        info.text!.Text = gardener switch
        {
            { Speed: > 0 } => new StringParamLoc("Gardener/MoveSpeed/Des", name, (int)Math.Round(gardener.Speed * 100)),
            { Profit: > 1 } => new StringParamLoc("Gardener/ProfitMul/Des", name, (int)Math.Round(gardener.Profit * 100 - 100)),
            { HarvestSpeed: > 1 } => new StringParamLoc("Gardener/HarvestSpd/Des", name, (int)Math.Round(gardener.HarvestSpeed * 100 - 100)),
            { GoodTipChance: > 0 } => new StringParamLoc("Gardener/GoodTip/Des", (int)Math.Round(gardener.GoodTipChance * 100)),
            { PerfectTipChance: > 0 } => new StringParamLoc("Gardener/PerfectTip/Des", (int)Math.Round(gardener.PerfectTipChance * 100)),
            _ when (info.GetUnitTemplate() as StaffUnitTemplate)?.GetBonus(SpecType.StaffPerkGlobalProfitAdditive) is { } light => new StringParamLoc("gardener/legendary/globalprofitlong/des",
                $"x{1 + light.dropCount}", GlobalProfitAdditiveLegendaryStaffUnitTemplate.CD_MIN, GlobalProfitAdditiveLegendaryStaffUnitTemplate.ACTIVE_MIN),
            _ => (info.GetUnitTemplate() as StaffUnitTemplate)?.line ?? new StringParamLoc("Gardener/NoPerk"),
        };
    }
}
