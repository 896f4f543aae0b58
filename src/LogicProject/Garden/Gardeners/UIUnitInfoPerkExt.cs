namespace Tolvane.Merrowdale.View;

/// <summary>Describes a gardener's perks. For a gardener without perks, shows a line about the character instead.</summary>
public static class UIUnitInfoPerkExt
{
    public static void OnInitialize(BaseGame game, BaseGameView? gameView, UIUnitInfoPerk info)
    {
        UnitTemplate gardener = info.GetUnitTemplate()!;
        info.text!.Text = gardener.des.term is null or ""
            ? ((StaffUnitTemplate)gardener).line
            : ((string)gardener.des).Replace("\n\n", "\n");
    }
}
