namespace Tolvane.Merrowdale.View;

/// <summary>Opens the current series of furniture offers.</summary>
public class DecorSeriesHudButton : RuledHudButton
{
    protected override HookRef Rule(string method) => this.Hook(method);
}
