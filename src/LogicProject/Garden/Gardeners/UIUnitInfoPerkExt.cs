namespace Tolvane.Merrowdale.View;

/// <summary>What a gardener is good at. Who has no talent has a story.</summary>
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
