/*
 * Shows one pair of neighbours and offers to invite them or to extend their stay. Initialize binds
 * the panel to the game and calls a hook, and further hooks run on each update and on closing.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Panel about one pair of neighbours, with buttons for inviting them and for extending their stay.</summary>
public class NeighborInfoView : GamePanel<GardenGame, GardenGameView>
{
    public UIAnchor? anchorDressingRoom;
    public GameObject? timerPanel;
    public Label? activeTimerText;
    [Calls("OnInviteButtonClick")] public UIButton? buttonFree;
    /// <summary>
    /// Both name the same click handler as buttonFree, so a change to OnInviteButtonClick affects
    /// three buttons.
    /// </summary>
    [Calls("OnInviteButtonClick")] public UICostButton? buttonCost, buttonAds;
    [Calls("OnExtendButtonClick")] public UICostButton? buttonExtend;

    public Action? onInviteRequested;

    public Neighbor? Neighbor { get; private set; }

    public void Initialize(GardenGame game, GardenGameView gameView, Neighbor neighbor)
    {
        // Set before Bind and the hook, so that both find the pair in place.
        Neighbor = neighbor;
        Bind(game, gameView);
        this.Hook().Call(game, gameView, this, neighbor);
    }

    public override void OnUpdateFourFPS()
    {
        base.OnUpdateFourFPS();
        // Without a game there is nothing for the hook to work on, so the update is skipped.
        if (Game != null)
            this.Hook().Call(Game, GameView, this);
    }

    public override void OnClose()
    {
        base.OnClose();
        this.Hook().Call(Game, GameView, this);
    }

    protected override void Unloading()
    {
        anchorDressingRoom?.Unload();
        buttonCost?.Unload();
        buttonAds?.Unload();
        buttonExtend?.Unload();
    }
}
