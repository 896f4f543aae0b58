using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Button that opens the race panel. Only shown while a race is running.</summary>
public class RaceHudButton : RuledHudButton
{
    // A race runs in all modes, not only in the garden.

    public override void OnInitialize() => Rule(nameof(OnInitialize)).Call(Game, GameView, this);

    public override void OnUpdateFourFPS(BaseGame game, BaseGameView gameView) =>
        Rule(nameof(OnUpdateFourFPS)).Call(game, gameView, this);

    protected override HookRef Rule(string method) => this.Hook(method);

    protected override void Listen(bool isListening)
    {
        if (OverlaySubView.instance is not { } overlays)
            return;
        overlays.onOpen -= OnOverlayOpen;
        if (isListening)
            overlays.onOpen += OnOverlayOpen;
    }

    private void OnOverlayOpen(UIOverlay overlay) => this.Hook().Call(Game, GameView, this, overlay);
}
