namespace Tolvane.Merrowdale.View;

/// <summary>Holds the <see cref="DecorSeriesHudButton"/> while a series runs.</summary>
public class DecorSeriesHudButtonAnchor : RuledHudButtonAnchor
{
    protected override HookRef Rule(string method) => this.Hook(method);
}
