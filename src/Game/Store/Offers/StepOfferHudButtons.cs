namespace Tolvane.Merrowdale.View;

/// <summary>The way to the endless offer.</summary>
public class EndlessOfferHudButton : RuledHudButton
{
    protected override HookRef Rule(string method) => this.Hook(method);
}

/// <summary>Holds that button while the offer runs.</summary>
public class EndlessOfferHudButtonAnchor : RuledHudButtonAnchor
{
    protected override HookRef Rule(string method) => this.Hook(method);
}

/// <summary>The way to the series of furniture.</summary>
public class DecorSeriesHudButton : RuledHudButton
{
    protected override HookRef Rule(string method) => this.Hook(method);
}

/// <summary>Holds that button while a series runs.</summary>
public class DecorSeriesHudButtonAnchor : RuledHudButtonAnchor
{
    protected override HookRef Rule(string method) => this.Hook(method);
}
