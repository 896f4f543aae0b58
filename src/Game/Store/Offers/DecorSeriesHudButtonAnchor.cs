namespace Tolvane.Merrowdale.View;

/// <summary>Holds that button while a series runs.</summary>
public class DecorSeriesHudButtonAnchor : RuledHudButtonAnchor
{
    protected override HookRef Rule(string method) => this.Hook(method);
}
