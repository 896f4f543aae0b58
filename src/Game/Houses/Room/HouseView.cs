using System.Numerics;
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>
/// The view of a house and everything that stands in it. Stores the data that the rules use to place the objects and to calculate their
/// drawing order.
/// </summary>
public class HouseView : BaseRoomView
{
    /// <summary>An object in the room, with the data for calculating the drawing order.</summary>
    public struct SortableItem
    {
        public Transform t;
        public long instanceId;
        public float y;
        public int sortingLayerId;
        public SortingGroup? sortingGroup;
        public IHouseObjectView houseObj;
    }

    public struct DecorPlacement
    {
        public HouseDecorType decorType;
        public Transform? parent;
    }

    public GameObjectPool? vfxDecorCreatePool;
    public DecorPlacement[] decorPlacements = [];

    public Action<long>? onEditStartRequested, onObjectClicked;
    public Action? onEditEndRequested;

    public List<SortableItem> SortBuffer { get; } = new(256);

    public Dictionary<int, List<SortableItem>> SortLayerBuckets { get; } = [];

    public Dictionary<long, int> OwnYRankByInstance { get; } = [];

    /// <summary>For each object that stands on another one: the ID of that other object.</summary>
    public Dictionary<long, long> SurfaceParentByInstance { get; } = [];

    public Dictionary<long, List<long>> SurfaceChildrenByInstance { get; } = [];

    public Collider?[] SortRaycastHits { get; } = new Collider?[8];

    public HouseType HouseType { get; set; }

    public List<Transform> Items { get; set; } = [];

    public Dictionary<long, IHouseObjectView> HouseObjects { get; set; } = [];

    public Camera? Camera { get; set; }

    public Vector2 BigItemDragBounds { get; set; }

    public float ScreenSizeScale { get; set; }

    public IHouseObjectView? EditingObj { get; set; }

    public UIHouseView? houseUIView { get; set; }

    public bool IsEditingObjMoved { get; set; }

    public Vector2 EditingObjOffsetFromPointer { get; set; }

    public new HouseGame? Game { get; private set; }

    public new HouseGameView? GameView { get; private set; }

    public void Initialize(BaseGame game, BaseGameView gameView, string templateId, HouseType houseType)
    {
        (Game, GameView, HouseType) = (game as HouseGame, gameView as HouseGameView, houseType);
        Initialize(game, gameView, templateId);
    }

    public void OnViewDisplayChanged(bool isDisplay) => this.Hook().Call(Game, GameView, this, isDisplay);

    public void OnViewEventHouseDisplayCategoryChanged(ViewEventHouseDisplayCategoryChangedData data) =>
        this.Hook().Call(Game, GameView, this, data);

    public override void OnInitialize()
    {
        base.OnInitialize();
        this.Hook().Call(Game, GameView, this);
    }

    public override void OnUnload()
    {
        this.Hook().Call(Game, GameView, this);
        (Game, GameView, Camera, onObjectClicked, EditingObj, HouseType) = (null, null, null, null, null, HouseType.Request);
        // Drop the objects of the previous house, since the view may be reused for another one.
        (Items, HouseObjects) = ([], []);
        SortBuffer.Clear();
        SortLayerBuckets.Clear();
        OwnYRankByInstance.Clear();
        SurfaceParentByInstance.Clear();
        SurfaceChildrenByInstance.Clear();
        Array.Clear(SortRaycastHits);
        base.OnUnload();
    }
}
