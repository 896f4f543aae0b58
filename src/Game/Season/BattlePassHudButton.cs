/*
 * Remembers the id of a season pass until the button is unloaded, and leaves its behaviour to
 * rules.
 */
namespace Tolvane.Merrowdale.View;

/// <summary>Button that opens the season pass.</summary>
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
