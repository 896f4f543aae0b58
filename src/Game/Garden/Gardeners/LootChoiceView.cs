using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Shows one of the options that the player can choose from: its rewards, and the alternative prices for them.</summary>
public class LootChoiceView : Component, IUnloadable
{
    public UIObjectPool? rewardsPool, costButtonPool;

    /// <summary>Button for a choice that costs nothing; null in templates in which every choice has a price.</summary>
    [MayBeMissing] public UIButton? freeButton;

    /// <summary>Called when the player takes the choice, with its index and that of the chosen price.</summary>
    public Action<int, int>? onSelected;

    public BaseGame? Game { get; private set; }

    public BaseGameView? GameView { get; private set; }

    public LootChoice? LootChoice { get; private set; }

    public int ChoiceIndex { get; private set; } = -1;

    /// <summary>A button for each way to pay.</summary>
    public List<UICostButton> CostButtons { get; set; } = [];

    public void Initialize(BaseGame game, BaseGameView gameView, LootChoice choice, int choiceIndex)
    {
        (Game, GameView, LootChoice, ChoiceIndex) = (game, gameView, choice, choiceIndex);
        Hook.For<LootChoiceView>().Call(game, gameView, this, choice, choiceIndex);
        OnInitialize();
    }

    public virtual void OnInitialize() { }

    public void OnCostButtonClick(UIButton button) => Hook.For<LootChoiceView>().Call(Game, this, button);

    public virtual void Unload()
    {
        if (Game != null)
            Hook.For<LootChoiceView>().Call(Game, GameView, this);
        OnUnload();
        foreach (UICostButton button in CostButtons)
            button.Unload();
        CostButtons = [];
        costButtonPool?.ReleaseAll();
        rewardsPool?.ReleaseAll();
        (Game, GameView, LootChoice, onSelected, ChoiceIndex) = (null, null, null, null, -1);
    }

    public virtual void OnUnload() { }
}
