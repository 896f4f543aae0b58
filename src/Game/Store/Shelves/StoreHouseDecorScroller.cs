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

    /// <summary>The pieces, and where a new part begins the term of its header.</summary>
    [RuntimeOnly] public readonly List<string> DecorIds = [];

    public void Initialize(BaseGame game, BaseGameView gameView, string houseTemplateId, HouseDecorType decorType, bool isDelayLoad, bool isKeepPosition)
    {
        (HouseTemplateId, DecorType) = (houseTemplateId, decorType);
        Fill(game, gameView, isDelayLoad, isKeepPosition);
    }

    public override void OnUnload()
    {
        base.OnUnload();
        (HouseTemplateId, DecorType, onDecorClick) = (null, HouseDecorType.None, null);
        DecorIds.Clear();
    }

    protected override HookRef Rule(string method) => Hook.For<StoreHouseDecorScroller>(method);
}
