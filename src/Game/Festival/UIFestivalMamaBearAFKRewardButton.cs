using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>
/// Button that claims the festival currency in Cobnut's basket. This bear collects it all the time, also while the player is away.
/// </summary>
public class UIFestivalMamaBearAFKRewardButton : Component, IUnloadable
{
    public UIButton? button;
    public UIResourceInfo? resourceInfo;
    public UIFillBarMulti? progressBar;
    public GameObject? fullPanel;
    public Color lowValueColor = Color.White, highValueColor = new(1, 0, 0, 1);
    public List<Graphic> colorChangeGraphics = [];

    public BaseGame? Game { get; private set; }

    public BaseGameView? GameView { get; private set; }

    public long UnitInstanceId { get; set; }

    public void Initialize(BaseGame game, BaseGameView gameView, long unitInstanceId)
    {
        (Game, GameView, UnitInstanceId) = (game, gameView, unitInstanceId);
        this.Hook().Call(game, gameView, this, unitInstanceId);
    }

    public void Unload()
    {
        resourceInfo?.Unload();
        (Game, GameView, UnitInstanceId) = (null, null, 0);
    }
}
