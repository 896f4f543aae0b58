using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Button that opens the race panel. Only shown while a race is running.</summary>
public class RaceHudButton : RuledHudButton
{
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
