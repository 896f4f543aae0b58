/*
 * Sets up the scrolling list of heart levels, with hooks that supply its rules.
 */
using Lantern;

namespace Tolvane.Merrowdale.View;

public class HeartLvlScroller : RuledGridScroller
{
    public CanvasGroup? canvasGroup;
    public TolAssetPrefab minorCellPrefab = new();

    public int HeartLvl { get; private set; }

    public bool IsScrollToCurrent { get; private set; }

    public int MaxDisplayLevel { get; set; }

    public void Initialize(BaseGame game, BaseGameView gameView, int heartLvl, bool isScrollToCurrent, bool isDelayLoad)
    {
        Bind(game, gameView);
        (HeartLvl, IsScrollToCurrent) = (heartLvl, isScrollToCurrent);
        // Runs after the properties are set, so the hook can read them, and before OnInitialize,
        // so its changes are in place by then.
        Rule("Initialize").Call(game, gameView, this, heartLvl, isScrollToCurrent);
        OnInitialize(isDelayLoad, isKeepPosition: true);
    }

    public override void OnUnload()
    {
        base.OnUnload();
        // HeartLvl and IsScrollToCurrent keep their values until the next Initialize overwrites
        // them.
        MaxDisplayLevel = 0;
    }

    protected override HookRef Rule(string method) => this.Hook(method);
}
