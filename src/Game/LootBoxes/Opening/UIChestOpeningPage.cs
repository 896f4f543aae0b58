using System.Collections;
using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>
/// One page of the animation in which a chest is opened. The next page can follow once the page's animator is in a state with the tag
/// IsCanNext.
/// </summary>
public class UIChestOpeningPage : Component, IUnloadable
{
    public const string NEXT_ANIM_TAG = "IsCanNext";

    private const string SpeedParameter = "AnimSpeed";

    public Animator? anim;

    public virtual void Unload() => OnUnload();

    public virtual void SpeedUpAnimation(float pressedAnimSpeed) => anim?.SetFloat(SpeedParameter, pressedAnimSpeed);

    public virtual void OnUnload() { }

    public virtual bool IsCanGoToNextAnimation() => anim == null || anim.StateTag == NEXT_ANIM_TAG;

    public virtual void OnScreenButtonClick() { }

    public IEnumerator WaitForAnimation()
    {
        while (anim != null && !IsCanGoToNextAnimation())
            yield return null;
    }
}

/// <summary>The page with the chest itself. Its animation reports when the lid opens and closes.</summary>
public class UIChestOpeningPageLootbox : UIChestOpeningPage
{
    public GameObject? remainTextPanel;
    public Label? remainCountText;
    public Action? onAnimLootboxOpen, onAnimLootboxClose;

    public void AnimLootBoxOpen() => onAnimLootboxOpen?.Invoke();

    public void AnimLootBoxClose() => onAnimLootboxClose?.Invoke();
}

/// <summary>The page for one item from the chest.</summary>
public class UIChestOpeningItemPage : UIChestOpeningPage
{
    public UIChestInfo? chestInfo;

    public BaseGame? Game { get; private set; }

    public BaseGameView? GameView { get; private set; }

    public LootChest? Chest { get; private set; }

    public IdleNum LootStartCount { get; private set; }

    /// <summary>The types of items that the page can show. Not used by the shipped logic module.</summary>
    public SpecType[]? SupportedSpecTypes { get; set; }

    public void Initialize(BaseGame game, BaseGameView? gameView, LootChest chest, IdleNum lootStartCount)
    {
        (Game, GameView, Chest) = (game, gameView, chest);
        chestInfo?.Initialize(game, gameView, chest);
        OnInitialize();
        SetLootStartCount(lootStartCount);
    }

    public bool IsSpecTypeSupported(SpecType specType) => SupportedSpecTypes?.Contains(specType) == true;

    public void SetLootStartCount(IdleNum lootStartCount)
    {
        LootStartCount = lootStartCount;
        OnLootStartCountChanged();
    }

    public override void OnUnload()
    {
        chestInfo?.OnUnload();
        (Game, GameView) = (null, null);
    }

    public virtual void OnInitialize() { }

    public virtual void OnLootStartCountChanged() { }
}
