using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Panel of an offer that sells furniture of one style in several steps.</summary>
public class DecorSeriesView : RuledGardenOverlay
{
    public Label? titleText, timerText;
    public DecorSeriesCardView[] slots = [];

    protected override HookRef Rule(string method) => this.Hook(method);
}

/// <summary>The card of one step in a series of furniture offers.</summary>
public class DecorSeriesCardView : Component, IUnloadable
{
    public Label? stepText;
    public DecorSeriesCircleView?[] circles = [];
    public UICostButton? costButton;
    [Calls("OnButtonClick")] public UIButton? cardButton;

    /// <summary>The button that buys the step. If the step is locked, a press calls <see cref="onClick"/>, which says why.</summary>
    [Calls("OnButtonClick", "onPress")] public UIButton? priceButton;

    /// <summary>The animation that draws attention to the button.</summary>
    public Animator? animator;

    /// <summary>Called with the card's index when the player taps the card or its price button.</summary>
    public Action<int>? onClick;

    public int Index { get; set; }

    public void OnButtonClick() => onClick?.Invoke(Index);

    public void Unload()
    {
        foreach (DecorSeriesCircleView? circle in circles)
        {
            circle?.decorIcon?.Unload();
            circle?.chestInfo?.OnUnload();
        }
        costButton?.Unload();
        onClick = null;
    }
}

/// <summary>Shows one item of a step in a series of furniture offers.</summary>
public class DecorSeriesCircleView : Component
{
    public UIHouseDecorInfoIcon? decorIcon;
    public UIChestInfo? chestInfo;
}
