using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

public class StoreHouseDecorScroller : DecorGridScroller
{
    public GameObject? noDecorPanel;
    public EnhancedGridCell? headerPrefab;
    public StoreHouseDecorCell? decorCellWithCostPrefab;
    public Action<string>? onDecorClick;

    public string? HouseTemplateId { get; private set; }

    public HouseDecorType DecorType { get; private set; }

    /// <summary>The decor IDs in the list. Each section starts with an additional entry: the text ID of its header.</summary>
    [RuntimeOnly] public readonly List<string> DecorIds = [];

    /// <summary>IDs of the decor that the player owns already. Not used by the shipped logic module.</summary>
    [RuntimeOnly] public readonly List<string> OwnedDecorIds = [];

    /// <summary>Sets the house before the list is filled; <c>Game</c> may still be null.</summary>
    public void PreInitialize(string houseTemplateId)
    {
        HouseTemplateId = houseTemplateId;
        this.Hook().Call(Game, GameView, this, houseTemplateId);
    }

    public void Initialize(BaseGame game, BaseGameView gameView, string houseTemplateId, HouseDecorType decorType, bool isDelayLoad,
        bool isKeepPosition)
    {
        (HouseTemplateId, DecorType) = (houseTemplateId, decorType);
        Fill(game, gameView, isDelayLoad, isKeepPosition);
    }

    public override void OnUnload()
    {
        base.OnUnload();
        (HouseTemplateId, DecorType, onDecorClick) = (null, HouseDecorType.None, null);
        DecorIds.Clear();
        OwnedDecorIds.Clear();
    }

    protected override void InitializedByRule(bool isDelayLoad, bool isKeepPosition) =>
        Rule("OnInitialize").Call(Game, GameView, this, isDelayLoad, isKeepPosition);

    protected override HookRef Rule(string method) => Hook.For<StoreHouseDecorScroller>(method);
}
