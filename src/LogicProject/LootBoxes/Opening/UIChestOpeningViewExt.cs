using System.Collections;
using Lantern;
using Tolvane.Audio;
using Tolvane.Merrowdale.Lootboxes;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>
/// The panel in which a loot box is opened. The box opens at a tap, each further tap shows the next item, and the last page shows all of
/// them.
/// </summary>
public static class UIChestOpeningViewExt
{
    private const string OpenTrigger = "Open", CloseTrigger = "Close";
    private const float PopSec = 0.35f;

    /// <summary>
    /// Seconds during which the last page ignores input: many players tap once too often, and opening the next box costs a key.
    /// </summary>
    private const double RestSec = 1.2;

    private static readonly TolAssetPrefab plainBox = new("loot/chest_mid");

    /// <summary>Shows the whole opening for a single box. For several boxes, only shows their contents.</summary>
    internal static void Open(GardenGame game, GardenGameView gameView, ModelEventLootBoxOpenedData data)
    {
        LootboxTemplate? box = data.keys.Count > 0 ? LootboxKeys.BoxOf(data.keys[0]) : null;
        if (data.keys.Count > 1 || data.keys.Exists(static k => k.dropCount > IdleNum.one))
            Panel.Open<LootBoxResultsView>("loot_boxes/results", panel => panel.Initialize(game, gameView, [.. data.rewards]));
        else
            Panel.Open<UIChestOpeningView>("loot_boxes/opening",
                panel => panel.Initialize(game, gameView, data.rewards, box?.name, false, LootboxKeys.CountAll(game) > 0,
                    box?.openCeremonyPrefab ?? plainBox));
    }

    /// <summary>Shows rewards as if they came from a box. The caller has already granted them.</summary>
    internal static void Present(BaseGame game, BaseGameView gameView, LootChest[] things, string title) =>
        Panel.Open<UIChestOpeningView>("loot_boxes/opening",
            panel => panel.Initialize(game, gameView, things, title, showItemListOnly: false, isCanOpenNextBox: false, plainBox));

    public static void OnInitialize(BaseGame game, BaseGameView gameView, UIChestOpeningView panel, IEnumerable<LootChest> chests,
        string? title, bool showItemListOnly, bool isCanOpenNextBox, TolAssetPrefab? chestPrefab)
    {
        panel.chests_ = [.. chests];
        (panel.ShowItemListOnly, panel.isCanOpenNextBox_, panel.CurChestIndex) = (showItemListOnly, isCanOpenNextBox, -1);
        panel.originalCounts_.AddRange(panel.chests_.Select(chest => CountBefore(game, chest)));
        panel.anchorIntroPage!.SetPrefab(chestPrefab);
        panel.itemTitleText!.Text = title ?? "";
        panel.itemListPage!.GameObject.SetActive(false);
        panel.tapToContinueText!.SetActive(false);
    }

    public static void OnOpen(BaseGame game, BaseGameView gameView, UIChestOpeningView panel)
    {
        panel.IsPlaying = true;
        panel.ceremonyCoroutine_ = panel.StartRoutine(Play(game, gameView, panel));
    }

    public static void OnUnload(BaseGame game, BaseGameView gameView, UIChestOpeningView panel)
    {
        panel.ceremonyCoroutine_?.Stop();
        LeavePage(panel);
        panel.listPool?.ReleaseAll();
        panel.anchorIntroPage?.Unload();
        panel.IsPlaying = false;
    }

    /// <summary>Speeds up the running animation or, if none is running, shows the next item.</summary>
    public static void OnScreenButtonClick(BaseGame game, BaseGameView gameView, UIChestOpeningView panel)
    {
        if (panel.CurPage is { } page && !page.IsCanGoToNextAnimation())
            page.SpeedUpAnimation(panel.pressedAnimSpeed);
        else
            panel.lastButtonClick_++;
        panel.CurPage?.OnScreenButtonClick();
    }

    /// <summary>While the opening is running, skips to the last page, which shows all items; after that, closes the panel.</summary>
    public static void OnCloseButtonClick(BaseGame game, BaseGameView gameView, UIChestOpeningView panel)
    {
        if (panel.IsPlaying)
        {
            panel.ceremonyCoroutine_?.Stop();
            if (panel is { CurChestIndex: < 0, chestPage_: { } box })
                OpenAtOnce(game, gameView, panel, box);
            else
                ShowAll(game, gameView, panel);
            return;
        }
        LootGain.FlyFrom(panel.itemListPage!, game, gameView, panel.chests_.Where(static chest => SpecTypeExt.IsResource(chest.specType)));
        panel.RequestClose();
    }

    /// <summary>Opens the best of the remaining boxes directly, without returning to the panel that lists them.</summary>
    public static void OnNextBoxButtonClick(GardenGame game, GardenGameView gameView, UIChestOpeningView panel)
    {
        if (LootBoxSelectViewExt.Best(game) is not { } key)
            return;
        LootGain.FlyFrom(panel.itemListPage!, game, gameView, panel.chests_.Where(static chest => SpecTypeExt.IsResource(chest.specType)));
        panel.RequestClose();
        LootBoxSelectViewExt.Request(gameView, [new LootChest(key.specType, IdleNum.one)]);
    }

    public static void OnChestOpen(BaseGame game, BaseGameView gameView, UIChestOpeningView panel) => AudioTrigger.PlaySound("chest_open");

    private static IEnumerator Play(BaseGame game, BaseGameView gameView, UIChestOpeningView panel)
    {
        if (panel.anchorIntroPage!.AddOrGetChild<UIChestOpeningPageLootbox>() is { } box)
        {
            panel.CurPage = panel.chestPage_ = box;
            box.onAnimLootboxOpen = panel.OnChestOpen;
            box.onAnimLootboxClose = () => CallForNext(panel);
            box.remainTextPanel?.SetActive(panel.isCanOpenNextBox_);
            box.remainCountText?.Text = $"{LootboxKeys.CountAll(game)}";
            yield return box.WaitForAnimation();
            yield return Tap(panel);
            panel.CurChestIndex = 0;
            box.anim?.SetTrigger(OpenTrigger);
            yield return null;
            yield return box.WaitForAnimation();
        }
        for (panel.CurChestIndex = 0; !panel.ShowItemListOnly && panel.CurChestIndex < panel.chests_.Length; panel.CurChestIndex++)
        {
            UIChestOpeningItemPage? page = MakePage(panel, panel.chests_[panel.CurChestIndex].specType);
            if (page == null)
                continue;
            LeavePage(panel);
            panel.itemPages_.Add(page);
            panel.CurPage = page;
            page.Initialize(game, gameView, panel.chests_[panel.CurChestIndex], panel.originalCounts_[panel.CurChestIndex]);
            if (IsLegendary(panel.chests_[panel.CurChestIndex]))
                AudioTrigger.PlaySound("unlock_floor");
            yield return page.WaitForAnimation();
            yield return Tap(panel);
        }
        Pointer.HoldBack(RestSec);
        ShowAll(game, gameView, panel);
    }

    /// <summary>Opens the box and then shows all its contents at once, instead of one item after the other.</summary>
    private static void OpenAtOnce(BaseGame game, BaseGameView gameView, UIChestOpeningView panel, UIChestOpeningPageLootbox box)
    {
        panel.CurChestIndex = 0;
        panel.tapToContinueText!.SetActive(false);
        box.onAnimLootboxOpen = () =>
        {
            panel.OnChestOpen();
            if (panel.IsPlaying)
                ShowAll(game, gameView, panel);
        };
        box.anim?.SetTrigger(OpenTrigger);
    }

    private static bool IsLegendary(LootChest chest) =>
        chest.specType.IsEquipment()
            && (OutfitTemplate.GetById(chest.dropType)?.rarity ?? GearTemplate.GetById(chest.dropType)?.rarity) is GearRarity.Legendary
            or GearRarity.FeaturedLegendary;

    private static IEnumerator Tap(UIChestOpeningView panel)
    {
        panel.lastButtonClick_ = 0;
        panel.tapToContinueText!.SetActive(true);
        while (panel.lastButtonClick_ == 0)
            yield return null;
        panel.tapToContinueText.SetActive(false);
    }

    private static UIChestOpeningItemPage? MakePage(UIChestOpeningView panel, SpecType kind)
    {
        UIChestOpeningView.PagePrefabData? data = Array.Find(panel.pagePrefabs, p => p.specTypes.Contains(kind))
            ?? Array.Find(panel.pagePrefabs, static p => p.specTypes.Length == 0);
        return UIUtil.CreateUI<UIChestOpeningItemPage>(data?.pagePrefab, panel.itemsContainer);
    }

    private static void LeavePage(UIChestOpeningView panel)
    {
        foreach (UIChestOpeningItemPage page in panel.itemPages_.Where(static p => p.IsAlive()))
        {
            page.Unload();
            GameObject.Destroy(page.GameObject);
        }
        panel.itemPages_.Clear();
    }

    internal static void ShowAll(BaseGame game, BaseGameView gameView, UIChestOpeningView panel)
    {
        LeavePage(panel);
        (panel.IsPlaying, panel.CurPage) = (false, panel.itemListPage);
        panel.tapToContinueText!.SetActive(false);
        panel.itemListPage!.GameObject.SetActive(true);
        panel.nextBoxButton?.GameObject.SetActive(panel.isCanOpenNextBox_ && LootboxKeys.CountAll(game) > 0);
        panel.chestPage_?.anim?.SetTrigger(CloseTrigger);
        panel.listPool!.ReleaseAll();
        int number = 0;
        foreach (LootChest chest in panel.chests_)
            if (panel.listPool.Get<UIChestInfo>() is { } entry)
            {
                entry.Initialize(game, gameView, chest);
                entry.Transform.LocalScale = System.Numerics.Vector3.Zero;
                Tween.Scale(entry.Transform, 1, PopSec, delay: panel.itemListGapTime * number++);
            }
    }

    /// <summary>Animates the button for the next box, once the empty box has disappeared.</summary>
    private static void CallForNext(UIChestOpeningView panel)
    {
        if (panel.nextBoxButton is { GameObject.IsActive: true } next)
            Tween.Punch(next.Transform);
    }

    /// <summary>
    /// How many shards of these clothes the player had before this box, so that the bar can fill up from there. Zero for all other items.
    /// </summary>
    private static IdleNum CountBefore(BaseGame game, LootChest chest) =>
        chest.specType == SpecType.OutfitShard
            ? new IdleNum(Math.Max(0, game.outfitManager.GetShardCount(chest.dropType!) - IdleNumUtil.RoundToInt(chest.dropCount)))
            : IdleNum.zero;
}
