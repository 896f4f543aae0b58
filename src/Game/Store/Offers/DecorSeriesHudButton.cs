namespace Tolvane.Merrowdale.View;

/// <summary>Button that opens the current series of furniture offers.</summary>
public class DecorSeriesHudButton : RuledHudButton
{
    protected override HookRef Rule(string method) => this.Hook(method);
}
