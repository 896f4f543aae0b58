namespace Tolvane.Merrowdale.View;

/// <summary>Leads to the pass of the season.</summary>
public class BattlePassHudButton : RuledHudButton
{
    public string? BattlePassId { get; set; }

    protected override HookRef Rule(string method) => this.Hook(method);
}
