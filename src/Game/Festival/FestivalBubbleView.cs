using System.Numerics;
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>
/// A mini-game: a soap bubble swings above a bar of rewards (the ruler). The player stops the bubble and gets the reward below it.
/// </summary>
public class FestivalBubbleView : GamePanel<GardenGame, GardenGameView>
{
    public RectTransform? ruler, bubble;
    public UIObjectPool? patchPool;
    public UIButton? stopButton, skyButton;
    public Label? hintText, gainText, totalText;
    public ParticleSystem? pop;
    public Image? tokenIcon;

    private float swing;

    public UnitStateFestBubbleGame? State { get; private set; }

    public void Initialize(GardenGame game, GardenGameView gameView, UnitStateFestBubbleGame state)
    {
        State = state;
        Bind(game, gameView);
        this.Hook().Call(game, gameView, this);
    }

    public override void OnClose()
    {
        base.OnClose();
        this.Hook().Call(Game, GameView, this);
    }

    protected override void EachFrame()
    {
        base.EachFrame();
        if (State is not { isTapped: false } state || bubble == null || ruler == null)
            return;
        swing += Clock.Delta * state.speed;
        state.curPos = 0.5f - 0.5f * MathF.Cos(swing);
        bubble.AnchoredPosition = new Vector2((state.curPos - 0.5f) * ruler.Size.X, bubble.AnchoredPosition.Y);
    }

    protected override void Unloading() => patchPool?.ReleaseAll();
}

/// <summary>One section of the bar below the bubble, with the reward for stopping the bubble there.</summary>
public class FestivalBubblePatch : Component
{
    public Image? ground;
    public Label? worth;
}

/// <summary>
/// Label above the bear who collects the festival's currency in a basket. Shows how full the basket is, or that the player can empty it.
/// </summary>
public class FestivalBasketHud : Component
{
    public GameObject? gatheringPanel, readyPanel;
    public UIFillBarMulti? progressBar;

    public void Show(UnitState state)
    {
        gatheringPanel?.SetActive(state is UnitStateFestAFKBearReward);
        readyPanel?.SetActive(state is not UnitStateFestAFKBearReward);
        if (state is UnitStateFestAFKBearReward gathering)
            progressBar?.UpdateValue((float)(gathering.cachedValue / gathering.maxValue).Standard());
    }
}
