namespace Tolvane.Merrowdale.View;

/// <summary>Anchor that shows the <see cref="DecorSeriesHudButton"/> while a series of furniture offers runs.</summary>
public class DecorSeriesHudButtonAnchor : RuledHudButtonAnchor
{
    protected override HookRef Rule(string method) => this.Hook(method);
}
