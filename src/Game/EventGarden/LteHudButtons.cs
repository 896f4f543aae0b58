using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>The gardens of running events, a button for each.</summary>
public class LteHudButtons : HeadsUpDisplayButton
{
    public UIObjectPool? buttonPool;

    [RuntimeOnly] public readonly Dictionary<string, LteHudButton> EventIdToButtons = [];

    public override bool HasAlert
    {
        get
        {
            foreach (LteHudButton garden in EventIdToButtons.Values)
                if (garden.anchorNew is { IsHaveChild: true })
                    return true;
            return false;
        }
    }

    public override void OnInitialize() => this.Hook().Call(Game, GameView, this);

    public override void OnUpdateFourFPS(BaseGame game, BaseGameView gameView) => this.Hook().Call(game, gameView, this);

    public override void OnUnload()
    {
        buttonPool?.ReleaseAll();
        EventIdToButtons.Clear();
    }
}

public class LteHudButton : Component, IUnloadable
{
    public UIButton? button;
    public UIAnchor? anchorIcon;
    public Label? timerText;
    public UIAnchor? anchorNew;

    public BaseGame? Game { get; private set; }

    public BaseGameView? GameView { get; private set; }

    public string? LiveEventId { get; private set; }

    public void Initialize(BaseGame game, BaseGameView gameView, string liveEventId)
    {
        (Game, GameView, LiveEventId) = (game, gameView, liveEventId);
        this.Hook().Call(game, gameView, this, liveEventId);
    }

    public virtual void Unload()
    {
        anchorIcon?.Unload();
        anchorNew?.Unload();
        LiveEventId = null;
    }

    protected override void Activated() => button?.onClick.AddListener(OnButtonClick);

    protected override void Deactivated() => button?.onClick.RemoveListener(OnButtonClick);

    private void OnButtonClick() => this.Hook().Call(Game, GameView, this);
}
