using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>A button of an event or an offer: the rules fill it and answer for it. It may show the time that is left, and badges.</summary>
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

/// <summary>A place for such a button. The rules know when it is wanted.</summary>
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
