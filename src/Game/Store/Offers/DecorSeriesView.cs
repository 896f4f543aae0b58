using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Furniture of one style in a few steps.</summary>
public class DecorSeriesView : RuledGardenOverlay
{
    public Label? titleText, timerText;
    public DecorSeriesCardView[] slots = [];

    protected override HookRef Rule(string method) => this.Hook(method);
}

/// <summary>One step of the series.</summary>
public class DecorSeriesCardView : Component, IUnloadable
{
    public Label? stepText;
    public DecorSeriesCircleView?[] circles = [];
    public UICostButton? costButton;
    [Calls("OnButtonClick")] public UIButton? cardButton;

    /// <summary>Of a step whose turn has not come yet it says the same as the card.</summary>
    [Calls("OnButtonClick", "onPress")] public UIButton? priceButton;

    /// <summary>Lets the button call for a tap.</summary>
    public Animator? animator;

    /// <summary>Takes the number of the card.</summary>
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

/// <summary>One thing of a step: a piece of furniture, or something else.</summary>
public class DecorSeriesCircleView : Component
{
    public UIHouseDecorInfoIcon? decorIcon;
    public UIChestInfo? chestInfo;
}
