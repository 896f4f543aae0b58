namespace Tolvane.Merrowdale.View;

/// <summary>Leads to the pass of the season.</summary>
public class BattlePassHudButton : RuledHudButton
{
    public string? BattlePassId { get; set; }

    public override void OnUnload()
    {
        base.OnUnload();
        BattlePassId = null;
    }

    protected override HookRef Rule(string method) => this.Hook(method);
}
