using System.Collections;
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>
/// Shows how a chest or loot box is opened: the chest, a page for each item, and a list of all items at the end. The rules run this
/// sequence and keep its state in this class.
/// </summary>
public class UIChestOpeningView : UIOverlay, IPointerDown
{
    /// <summary>A page prefab and the item types that it is for. The entry without types is for all other item types.</summary>
    public class PagePrefabData
    {
        public TolAssetPrefab pagePrefab = new();
        public SpecType[] specTypes = [];
    }

    public float pressedAnimSpeed = 1;
    public Transform? itemsContainer;
    public Label? itemTitleText;
    [Calls("OnScreenButtonClick", "onPress")] public UIButton? screenButton;
    public UIButton? nextBoxButton;
    public UIAnchor? anchorIntroPage;
    public PagePrefabData[] pagePrefabs = [];
    public UIChestOpeningPage? itemListPage;
    public float itemListGapTime;

    /// <summary>Seconds for which a loading screen is shown before the animation. Not used by the shipped logic module.</summary>
    public float loadingScreenWaitTime;

    public UIObjectPool? listPool;
    public GameObject? tapToContinueText;

    [RuntimeOnly] public List<IdleNum> originalCounts_ = [];

    public LootChest[] chests_ { get; set; } = [];

    public LootChest[] bonusChests_ { get; set; } = [];

    public string? title_ { get; set; }

    public bool isInitialized_ { get; set; }

    public bool isItemsInitialized_ { get; set; }

    public bool isLoadingScreenLoaded_ { get; set; }

    public bool isInteractable_ { get; set; }

    public int lastButtonClick_ { get; set; }

    public List<UIChestOpeningItemPage> itemPages_ { get; set; } = [];

    public List<UIChestOpeningItemPage> cacheItemPages_ { get; set; } = [];

    public Routine? ceremonyCoroutine_ { get; set; }

    public bool ShowItemListOnly { get; set; }

    public bool isCanOpenNextBox_ { get; set; }

    public UIChestOpeningPageLootbox? chestPage_ { get; set; }

    public BaseGame? Game { get; set; }

    public BaseGameView? GameView { get; set; }

    public bool IsPlaying { get; set; }

    public int CurChestIndex { get; set; }

    public UIChestOpeningPage? CurPage { get; set; }

    public virtual void Initialize(BaseGame game, BaseGameView? gameView, IEnumerable<LootChest> chests, string? title,
        bool showItemListOnly, bool isCanOpenNextBox, TolAssetPrefab? chestPrefab)
    {
        (Game, GameView) = (game, gameView);
        EventBinding.Start(this, game, gameView);
        this.Hook("OnInitialize").Call(game, gameView, this, chests, title, showItemListOnly, isCanOpenNextBox, chestPrefab);
    }

    public void SetIsInteractable(bool isInteractable) => isInteractable_ = isInteractable;

    public void SetBonusChests(int chestIndex, IEnumerable<LootChest> bonusChests) =>
        this.Hook().Call(Game, GameView, this, chestIndex, bonusChests);

    /// <summary>Called when the player presses a part of the view other than its buttons. Not used by the shipped logic module.</summary>
    public void OnPointerDown(PointerEvent e) => this.Hook().Call(Game, GameView, this, e);

    /// <summary>Coroutine that ends once the view is closed and all rewards have been shown.</summary>
    public IEnumerator WaitForLootGainDone()
    {
        while (IsOpen || IsPlaying)
            yield return null;
    }

    public virtual void OnChestOpen() => this.Hook().Call(Game, GameView, this);

    /// <summary>Lets the rules decide whether the view closes.</summary>
    public override void OnCloseButtonClick() => this.Hook().Call(Game, GameView, this);

    public override void OnOpen() => this.Hook().Call(Game, GameView, this);

    public override void OnUnload()
    {
        EventBinding.Stop(this);
        this.Hook().Call(Game, GameView, this);
    }
}
