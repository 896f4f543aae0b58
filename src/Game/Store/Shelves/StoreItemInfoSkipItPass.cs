/*
 * Fills its panels through hooks: on setup, and then whenever the base class calls UpdateSlowly,
 * which only forwards to OnUpdateFourFPS.
 */
using Lantern;

namespace Tolvane.Merrowdale.View;

public class StoreItemInfoSkipItPass : TimedStoreItemInfo
{
    public GameObject? nextTimerPanel;
    public Label? nextTimer;
    public GameObject? claimsLeftPanel;
    public Label? claimsLeftText;

    public override void OnInitialize() => this.Hook().Call(Game, GameView, this);

    protected override void UpdateSlowly() => OnUpdateFourFPS();

    private void OnUpdateFourFPS() => this.Hook().Call(Game, GameView, this);
}
