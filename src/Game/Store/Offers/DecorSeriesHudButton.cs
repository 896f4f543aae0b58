namespace Tolvane.Merrowdale.View;

/// <summary>The way to the series of furniture.</summary>
public class DecorSeriesHudButton : RuledHudButton
{
    protected override HookRef Rule(string method) => this.Hook(method);
}
