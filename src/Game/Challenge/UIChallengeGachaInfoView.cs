using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Everything that can lie in the box of the day.</summary>
public class UIChallengeGachaInfoView : UIOverlay
{
    public UIChallengeInfoGacha? challengeInfo;
    public UIChallengeGachaDecorScroller? scroller;

    public void Initialize(HouseGame game, HouseGameView gameView) => this.Hook().Call(game, gameView, this);

    public override void OnUnload()
    {
        challengeInfo?.Unload();
        scroller?.Unload();
        base.OnUnload();
    }
}

public class UIChallengeGachaDecorScroller : ShortRuledGridScroller
{
    public EnhancedGridCell? cellPrefab;

    public string? LootboxTemplateId { get; private set; }

    public void Initialize(HouseGame game, HouseGameView gameView, string? lootboxTemplateId, bool isDelayLoad, bool isKeepPosition)
    {
        Bind(game, gameView);
        LootboxTemplateId = lootboxTemplateId;
        InitializeData();
        OnInitialize(isDelayLoad, isKeepPosition);
    }

    public override void OnUnload()
    {
        LootboxTemplateId = null;
        base.OnUnload();
    }

    protected override HookRef Rule(string method) => this.Hook(method);
}

/// <summary>The box of the day among the things for the room.</summary>
public class UIChallengeGachaCell : EnhancedGridCell
{
    public UIChallengeInfoGacha? gachaInfo;

    public HouseGame? Game { get; private set; }

    public HouseGameView? GameView { get; private set; }

    public void Initialize(HouseGame game, HouseGameView gameView)
    {
        (Game, GameView) = (game, gameView);
        game.ModelEventChallengeGachaItemsUpdated.Set(OnModelEventChallengeGachaItemsUpdated, true);
        this.Hook().Call(game, gameView, this);
    }

    public override void OnUnload()
    {
        gachaInfo?.Unload();
        Game?.ModelEventChallengeGachaItemsUpdated.Set(OnModelEventChallengeGachaItemsUpdated, false);
        (Game, GameView) = (null, null);
        base.OnUnload();
    }

    private void OnModelEventChallengeGachaItemsUpdated(ModelEventChallengeGachaItemsUpdatedData data) => this.Hook().Call(Game, GameView, this, data);
}
