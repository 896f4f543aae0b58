using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>A button for an event or an offer. The rules fill it and handle its clicks. It may show the time left and badges.</summary>
public abstract class RuledHudButton : HeadsUpDisplayButton
{
    public Label? timerText;
    public UIAnchor? anchorIcon, anchorAlert, anchorNew;

    public override bool HasAlert => anchorAlert is { IsHaveChild: true } || anchorNew is { IsHaveChild: true };

    public override void OnInitialize() => Rule(nameof(OnInitialize)).Call(GardenGame, GardenGameView, this);

    public override void OnUpdateFourFPS(BaseGame game, BaseGameView gameView) =>
        Rule(nameof(OnUpdateFourFPS)).Call(GardenGame, GardenGameView, this);

    public override void OnUnload()
    {
        anchorIcon?.Unload();
        anchorAlert?.Unload();
        anchorNew?.Unload();
    }

    protected abstract HookRef Rule(string method);
}

/// <summary>Creates a <see cref="RuledHudButton"/> when the rules want it shown.</summary>
public abstract class RuledHudButtonAnchor : HeadsUpDisplayButtonAnchor
{
    public override void OnInitialize()
    {
        base.OnInitialize();
        Rule(nameof(OnInitialize)).Call(GardenGame, GardenGameView, this);
    }

    public override bool IsDisplayButton() => Rule(nameof(IsDisplayButton)).Ask(false, GardenGame, GardenGameView, this);

    protected abstract HookRef Rule(string method);
}
