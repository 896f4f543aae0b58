/*
 * Fills the panel that describes the selected item. OnItemSelect does the work and may be called
 * again for the same item, as the event panel's Refresh does: it looks up the item and its
 * template, About picks the text, and IsOffered decides for each context button whether it is
 * shown. Initialize takes the same path with uuid 0, which stands for no selection.
 */
using Lantern;
using Tolvane.Merrowdale.Merge;

namespace Tolvane.Merrowdale.View;

/// <summary>Describes the selected item, and shows a button for each action that is possible with it.</summary>
public static class UIMergeItemDescriptionViewExt
{
    /// <summary>
    /// Margins of the texts: BesideIcon is for the left side, BesideDeeds and BesideShops are for
    /// the right, and Edge is for a side with nothing next to the texts.
    /// </summary>
    private const float BesideIcon = 190, BesideDeeds = 270, BesideShops = 540, Edge = 40;

    public static void Initialize(HouseGame game, HouseGameView gameView, UIMergeItemDescriptionView panel, MergeBoard board) =>
        OnItemSelect(game, gameView, panel, 0, board);

    public static void OnItemSelect(HouseGame game, HouseGameView gameView, UIMergeItemDescriptionView panel, uint uuid, MergeBoard board)
    {
        MergeItem? item = board.GetBoardItemByUuid(uuid);
        MBItemTemplate? template = MBItemTemplate.GetById(item?.templateId);
        panel.titleText?.Text = template?.name ?? new StringParamLoc("Merge/Title");
        panel.desciptionText?.Text = CommonUtil.LString(About(game, item, template));
        panel.itemInfoGroup?.SetActive(item != null);
        panel.nothingChosenGroup?.SetActive(item == null);
        if (item != null)
            panel.itemInfoList?.Initialize(game, gameView, item.templateId);
        bool hasDeeds = false;
        // Offered buttons are initialized at each call, so their prices follow the item's state.
        // The others are unloaded only if they still hold an item from an earlier selection.
        foreach (UIMergeItemContextButton button in panel.contextButtons)
        {
            bool isOffered = item != null && template != null && IsOffered(game, button, item, template);
            button.GameObject.SetActive(isOffered);
            hasDeeds |= isOffered;
            if (isOffered)
                button.Initialize(game, gameView, board, item!);
            else if (button.Item != null)
                button.Unload();
        }
        // Leave room beside the texts: for the shops' buttons if no item is selected, otherwise for the item's icon and the buttons for its
        // actions, if there are any.
        (float left, float right) = item == null ? (Edge, BesideShops) : (BesideIcon, hasDeeds ? BesideDeeds : Edge);
        // OffsetMax counts from the right anchor, so the right margin is negated. An item with
        // buttons gets 190 and -270, an item without them 190 and -40, and no selection 40 and
        // -540.
        foreach (Label? words in (ReadOnlySpan<Label?>)[panel.titleText, panel.desciptionText])
            if (words?.Transform is RectTransform place)
                (place.OffsetMin, place.OffsetMax) = (place.OffsetMin with { X = left }, place.OffsetMax with { X = -right });
    }

    public static void Unload(HouseGame game, HouseGameView gameView, UIMergeItemDescriptionView panel, MergeBoard board)
    {
        panel.itemInfoList?.Unload();
        foreach (UIMergeItemContextButton button in panel.contextButtons)
            button.Unload();
    }

    /// <summary>
    /// The first match wins, so the order matters. A wrapped or floating generator is described by
    /// its status, and one without charges is caught before the general generator case. A plain
    /// item that is both wanted and final shows Merge/Wanted.
    /// </summary>
    private static string About(HouseGame game, MergeItem? item, MBItemTemplate? template) => item switch
    {
        null => "Merge/Welcome",
        { status: MergeItemStatus.LockedVisible } => "Merge/Wrapped",
        { status: MergeItemStatus.Bubble } => "Merge/Floating",
        MergeGenItem { charges: 0 } => "Merge/Resting",
        MergeGenItem => template is MBGenItemTemplate { isConsumed: true } ? "Merge/Unpack" : "Merge/TapToBring",
        _ when template is MBEvolveItemTemplate => "Merge/Polish",
        _ when template is MBLootItemTemplate => IsFinal(item, template) ? "Merge/CoinsFinal" : "Merge/Coins",
        _ when game.mergeEventManager.orders.IsNeedItem(item.templateId) => "Merge/Wanted",
        _ => IsFinal(item, template) ? "Merge/Final" : "Merge/MergeInto",
    };

    /// <summary>
    /// A missing template or series counts as not final, because null is not true.
    /// </summary>
    private static bool IsFinal(MergeItem item, MBItemTemplate? template) =>
        MBItemSeriesTemplate.GetById(template?.mbSeriesId)?.IsFinalItem(item.templateId) == true;

    /// <summary>
    /// The order matters here too. The WatchAd case must precede the plain unlock case, or that
    /// button would show even when no tea break is available. Cases after the status check apply
    /// only to items with status None, so a bubble cannot be sold or claimed.
    /// </summary>
    private static bool IsOffered(HouseGame game, UIMergeItemContextButton button, MergeItem item, MBItemTemplate template) => button switch
    {
        // A bubble can always be opened for gems. A second button opens it for a tea break or, if none is available, deletes it.
        UIMergeItemContextButtonUnlock { costSpec: SpecType.WatchAd } =>
            item.status == MergeItemStatus.Bubble && TeaBreak.CanHave(game, MergeItemActions.BubbleTea),
        UIMergeItemContextButtonDelete => item.status == MergeItemStatus.Bubble && !TeaBreak.CanHave(game, MergeItemActions.BubbleTea),
        UIMergeItemContextButtonUnlock => item.status == MergeItemStatus.Bubble,
        _ when item.status != MergeItemStatus.None => false,
        UIMergeItemContextButtonClaim => template is MBLootItemTemplate,
        UIMergeItemContextButtonEvolve => template is MBEvolveItemTemplate && !IsFinal(item, template),
        UIMergeItemContextButtonResetCd => item is MergeGenItem { charges: 0 },
        UIMergeItemContextButtonSell => template is { orderValue: > 0, isCanDel: true },
        _ => false,
    };
}
