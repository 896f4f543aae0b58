using System.Collections;
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>
/// Chests and boxes are opened here: the chest itself, a page for each thing in it, and all of them together at the end. The
/// ceremony is the rules'; the view keeps what they need from step to step.
/// </summary>
public class UIChestOpeningView : UIOverlay, IPointerDown
{
    /// <summary>The page for some kinds of things; without kinds it is for all the others.</summary>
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

    /// <summary>For rules that let a loading screen pass first.</summary>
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
        Hearing.Start(this, game, gameView);
        this.Hook("OnInitialize").Call(game, gameView, this, chests, title, showItemListOnly, isCanOpenNextBox, chestPrefab);
    }

    public void SetIsInteractable(bool isInteractable) => isInteractable_ = isInteractable;

    public void SetBonusChests(int chestIndex, IEnumerable<LootChest> bonusChests) =>
        this.Hook().Call(Game, GameView, this, chestIndex, bonusChests);

    /// <summary>A press beside the screen's button, on what lies over it.</summary>
    public void OnPointerDown(PointerEvent e) => this.Hook().Call(Game, GameView, this, e);

    /// <summary>Lasts until it is closed and everything has been shown.</summary>
    public IEnumerator WaitForLootGainDone()
    {
        while (IsOpen || IsPlaying)
            yield return null;
    }

    public virtual void OnChestOpen() => this.Hook().Call(Game, GameView, this);

    /// <summary>When it may close, the ceremony knows.</summary>
    public override void OnCloseButtonClick() => this.Hook().Call(Game, GameView, this);

    public override void OnOpen() => this.Hook().Call(Game, GameView, this);

    public override void OnUnload()
    {
        Hearing.Stop(this);
        this.Hook().Call(Game, GameView, this);
    }
}
