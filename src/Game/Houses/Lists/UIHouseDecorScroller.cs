using System.Numerics;
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Lists the decor of one type to choose from. In the shop the list has sections with headers.</summary>
public class UIHouseDecorScroller : DecorGridScroller
{
    public CanvasGroup? scrollerCanvasGroup;

    /// <summary>For logic modules to show while the list is empty. The shipped one always lists something.</summary>
    public GameObject? noDecorPanel;
    public EnhancedGridCell? headerPrefab, getMorePrefab;
    public UIHouseDecorCell? decorCellPrefab, decorCellWithCostPrefab;
    public Action<string>? onDecorClick;

    public new HouseGame? Game => base.Game as HouseGame;

    public new HouseGameView? GameView => base.GameView as HouseGameView;

    public HouseCategory HouseCategory { get; private set; }

    public HouseDecorType DecorType { get; private set; }

    public List<string> DecorIds { get; } = [];

    public List<string> BonusDecorIds { get; } = [];

    public HashSet<string> SeenDecorIds { get; } = [];

    /// <summary>The decor ID of each cell in the shop; null for the header of a section.</summary>
    public List<string?> DecorShopRowIds { get; } = [];

    public List<string> DecorShopHeaderTerms { get; } = [];

    protected override string CellRule => "UpdateChildCell";

    public void PreInitialize(HouseCategory houseCategory)
    {
        HouseCategory = houseCategory;
        this.Hook().Call(Game, GameView, this, houseCategory);
    }

    public void Initialize(HouseGame game, HouseGameView gameView, HouseCategory houseCategory, HouseDecorType decorType, bool isDelayLoad,
        bool isKeepPosition)
    {
        Bind(game, gameView);
        (HouseCategory, DecorType) = (houseCategory, decorType);
        InitializeData();
        OnInitialize(isDelayLoad, isKeepPosition);
    }

    public override void OnGridScrolled(VirtualGrid grid, Vector2 scrollPosition, Vector2 normalizedScrollPosition) =>
        this.Hook().Call(Game, GameView, this, scrollPosition, normalizedScrollPosition);

    public override GridCellProperties GetCellProperties(VirtualGrid grid, int dataIndex)
    {
        GridCellProperties cell = base.GetCellProperties(grid, dataIndex);
        if (!ArrayUtil.IsValidIndex(dataIndex, DecorShopRowIds.Count))
            return cell;
        float available = Math.Max(1, ((RectTransform)grid.Transform).Size.X - grid.padding.Left - grid.padding.Right);
        return DecorShopRowIds[dataIndex] == null
            ? cell with { MinimumSize = cell.MinimumSize with { X = available } }
            : cell with { MinimumSize = cell.MinimumSize * FillFactor(cell.MinimumSize.X, available, grid.spacing.X) };
    }

    public override void OnUnload()
    {
        (HouseCategory, DecorType, onDecorClick) = (HouseCategory.Request, HouseDecorType.None, null);
        DecorIds.Clear();
        BonusDecorIds.Clear();
        SeenDecorIds.Clear();
        DecorShopRowIds.Clear();
        DecorShopHeaderTerms.Clear();
        base.OnUnload();
    }

    protected override HookRef Rule(string method) => Hook.For<UIHouseDecorScroller>(method);

    /// <summary>Returns the factor by which cells must be enlarged to leave no gap at the end of a row.</summary>
    internal static float FillFactor(float width, float available, float spacing)
    {
        width = Math.Max(width, 1);
        int columns = Math.Max(1, (int)((available + spacing) / (width + spacing)));
        return Math.Max(1, (available - spacing * (columns - 1)) / columns - 0.01f) / width;
    }
}
