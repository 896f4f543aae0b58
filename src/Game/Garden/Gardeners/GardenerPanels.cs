using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Three bears at the door of a floor: pick one.</summary>
public class GardenerLootChoiceSelectView : GamePanel<GardenGame, GardenGameView>
{
    public LootChoiceView[] lootChoiceViews = [];
    public UICostButton? rerollButton;

    public string? FloorId { get; private set; }

    public void Initialize(GardenGame game, GardenGameView gameView, string floorId, LootChoice[] choices)
    {
        FloorId = floorId;
        Bind(game, gameView);
        this.Hook().Call(game, gameView, this, floorId, choices);
    }

    protected override void Unloading()
    {
        foreach (LootChoiceView view in lootChoiceViews)
            view.Unload();
        rerollButton?.Unload();
    }
}

/// <summary>What there is to choose, with its prices.</summary>
public class LootChoiceView : Component, IUnloadable
{
    public UIObjectPool? rewardsPool, costButtonPool;

    /// <summary>Told the number of the choice and of the price.</summary>
    public Action<int, int>? onSelected;

    public BaseGame? Game { get; private set; }

    public BaseGameView? GameView { get; private set; }

    public LootChoice? LootChoice { get; private set; }

    public int ChoiceIndex { get; private set; } = -1;

    /// <summary>A button for each way to pay; a single one without a price for what is free.</summary>
    public List<UICostButton> CostButtons { get; } = [];

    public void Initialize(BaseGame game, BaseGameView gameView, LootChoice choice, int choiceIndex)
    {
        (Game, GameView, LootChoice, ChoiceIndex) = (game, gameView, choice, choiceIndex);
        Hook.For<LootChoiceView>().Call(game, gameView, this, choice, choiceIndex);
        OnInitialize();
    }

    public virtual void OnInitialize() { }

    public virtual void Unload()
    {
        foreach (UICostButton button in CostButtons)
            button.Unload();
        CostButtons.Clear();
        costButtonPool?.ReleaseAll();
        rewardsPool?.ReleaseAll();
        (Game, GameView, LootChoice, onSelected, ChoiceIndex) = (null, null, null, null, -1);
    }
}

/// <summary>A gardener who asks for work.</summary>
public class GardenerLootChoiceView : LootChoiceView
{
    public UIUnitInfo? unitInfo;

    public override void OnInitialize()
    {
        foreach (LootChest reward in LootChoice!.rewards ?? [])
            if (reward.specType == SpecType.Choose_Gardener)
            {
                unitInfo?.Initialize(Game!, GameView!, reward.dropType!);
                return;
            }
    }

    public override void Unload()
    {
        base.Unload();
        unitInfo?.Unload();
    }
}

/// <summary>The crate is open: one more gardener, for a price.</summary>
public class GetExtraGardenersView : GamePanel<GardenGame, GardenGameView>
{
    public UIUnitInfo? unitInfo;
    public Label? descText;
    public UICostButton[] costButtons = [];

    public Action<int>? AcceptCallback { get; private set; }

    /// <summary>Told when the panel closes without an answer.</summary>
    public Action? RejectCallback { get; set; }

    public void Initialize(GardenGame game, GardenGameView gameView, string unitTemplateId, int unitCount, Action<int> acceptCallback, Action rejectCallback)
    {
        (AcceptCallback, RejectCallback) = (acceptCallback, rejectCallback);
        Bind(game, gameView);
        this.Hook().Call(game, gameView, this, unitTemplateId, unitCount);
    }

    public override void OnClose()
    {
        base.OnClose();
        RejectCallback?.Invoke();
    }

    protected override void Unloading()
    {
        unitInfo?.Unload();
        foreach (UICostButton button in costButtons)
            button.Unload();
        (AcceptCallback, RejectCallback) = (null, null);
    }
}
