/*
 * Feeds the grid from which the player picks pieces for a challenge house. Initialize stores the
 * game, view, challenge and house type, then starts the base class's set-up. Each call of
 * InitializeGrid prepares the data again before the base class builds the grid. SortDecorIds
 * orders a list of IDs in place through Compare.
 */
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Lists the decor and pets that the player can place in the challenge's room.</summary>
public class UIChallengeDecorScroller : DecorGridScroller
{
    public UIAnchor? anchorFilterView;
    public EnhancedGridCell? headerPrefab, emptyPrefab;
    public UIHousePetCell? petCellPrefab;
    public UIHouseDecorCell? decorCellPrefab, decorCellWithCostPrefab;
    public UIChallengeGachaCell? gachaPrefab;

    public Action<string>? onDecorClick, onBuyDecorClick, onPetClick;

    /// <summary>
    /// Hides the base property to give the narrower type; null if the base class holds no game or
    /// one of another type.
    /// </summary>
    public new HouseGame? Game => base.Game as HouseGame;

    public new HouseGameView? GameView => base.GameView as HouseGameView;

    /// <summary>One data object for each cell; the rules define its type.</summary>
    public List<object> CellDatas { get; set; } = [];

    public UIHouseDecorFilterView? FilterView { get; set; }

    public HouseChallengeDef? ChallengeDef { get; private set; }

    public HouseType HouseType { get; private set; }

    protected override string CellRule => "UpdateChildCell";

    public void Initialize(HouseGame game, HouseGameView gameView, HouseChallengeDef? challengeDef, HouseType houseType, bool isDelayLoad,
        bool isKeepPosition)
    {
        Bind(game, gameView);
        (ChallengeDef, HouseType) = (challengeDef, houseType);
        // Comes last, so that code run by the set-up already finds the challenge and the house
        // type.
        OnInitialize(isDelayLoad, isKeepPosition);
    }

    public override float InitializeGrid(bool isKeepPosition)
    {
        InitializeData();
        return base.InitializeGrid(isKeepPosition);
    }

    /// <summary>
    /// Sorts decor by type, then by price (highest first) if <paramref name="isCompareCost"/> is set, then by style and ID.
    /// </summary>
    public void SortDecorIds(HouseGame game, List<string?>? decorIds, bool isCompareCost) =>
        decorIds?.Sort((a, b) => Compare(game, a, b, isCompareCost));

    public override void OnUnload()
    {
        anchorFilterView?.Unload();
        (FilterView, onDecorClick, onBuyDecorClick, onPetClick) = (null, null, null, null);
        // Empties the list itself, so any other holder of this list sees it emptied too.
        CellDatas.Clear();
        base.OnUnload();
    }

    protected override HookRef Rule(string method) => Hook.For<UIChallengeDecorScroller>(method);

    private static int Compare(HouseGame game, string? decorId1, string? decorId2, bool isCompareCost)
    {
        HouseDecorTemplate? a = HouseDecorTemplate.GetById(decorId1), b = HouseDecorTemplate.GetById(decorId2);
        // Price decides only between two known pieces of the same decorSubType that both have a
        // cost. Other pairs, and pairs with equal costs, go to the general comparison below.
        if (isCompareCost && a != null && b != null && a.decorSubType == b.decorSubType && a.GetCost(game.houseManager) is { } costA
            && b.GetCost(game.houseManager) is { } costB)
        {
            // Amounts are compared only within one specType; otherwise the specType sets the
            // order. The operands are swapped to put the highest first: for 300 and 100, comparing
            // 100 with 300 is negative, so 300 comes first.
            int order = costA.specType != costB.specType
                ? costA.specType.CompareTo(costB.specType)
                : costB.dropCount.CompareTo(costA.dropCount);
            if (order != 0)
                return order;
        }
        return UIHouseOursDecorScroller.DecorSortCompare(game, decorId1, decorId2);
    }
}
