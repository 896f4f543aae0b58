/*
 * Fills the item details panel from the templates of one item and its series. Open either starts
 * the panel or hands the item to the one already open, and a click on a listed item runs the same
 * filling again with the new item. OnInitialize rebuilds two pooled lists, the series and the row
 * of products or sources, then lets ShowNextLvl compare the generator with the next one in its
 * series. Both steps take their shares from Brings, and all cells are made in Add.
 */
namespace Tolvane.Merrowdale.View;

/// <summary>The panel with details of an item: its series, and which generators produce it or what it produces.</summary>
public static class UIMergeItemInfoViewExt
{
    internal static void Open(HouseGame game, MBItemTemplate item)
    {
        if (Core.GameModes.instance?.houseGameView is not { } view)
            return;
        if (UI.OverlaySubView.instance?.GetOpenedOverlay<UIMergeItemInfoView>() is { } open)
            open.OnItemClick(item);
        else
            Panel.Open<UIMergeItemInfoView>("merge/info", panel => panel.Initialize(game, view, item));
    }

    public static void OnInitialize(HouseGame game, HouseGameView gameView, UIMergeItemInfoView panel, MBItemTemplate item)
    {
        MBItemSeriesTemplate series = MBItemSeriesTemplate.GetById(item.mbSeriesId)!;
        panel.itemInfoList?.Initialize(game, gameView, item.templateId);
        // The pools still hold the cells of the previous item when the panel is filled again, so
        // they are emptied first.
        panel.itemsSeries!.ReleaseAll();
        panel.itemsBottom!.ReleaseAll();
        foreach (string id in series.mbItemIds)
            Add(game, gameView, panel.itemsSeries, id, id == item.templateId, 0);
        panel.bottomText?.Text = CommonUtil.LString(item is MBGenItemTemplate ? "Merge/Brings" : "Merge/ComesFrom");
        if (item is MBGenItemTemplate generator)
            foreach ((string brought, float share) in Brings(generator))
                Add(game, gameView, panel.itemsBottom, brought, isSelected: false, share);
        else
        {
            foreach (string source in MBItemSeriesTemplate.GetSources(series.templateId) ?? [])
                Add(game, gameView, panel.itemsBottom, source, isSelected: false, 0);
        }
        // Caption and row vanish together when nothing was added, for example for an item whose
        // series has no sources.
        panel.bottomText?.GameObject.SetActive(panel.itemsBottom.inUseCount > 0);
        panel.itemsBottom.GameObject.SetActive(panel.itemsBottom.inUseCount > 0);
        ShowNextLvl(game, gameView, panel, item as MBGenItemTemplate, series);
    }

    /// <summary>Shows what the generator would produce one level higher, and marks items that would be new or more frequent.</summary>
    private static void ShowNextLvl(HouseGame game, HouseGameView gameView, UIMergeItemInfoView panel, MBGenItemTemplate? now,
        MBItemSeriesTemplate series)
    {
        panel.itemsNextLvl!.ReleaseAll();
        // An item that isn't a generator gives -1, and the last of a series is stopped by the
        // length check: in a series of 5, index 4 gives next = 5, so the group stays hidden.
        int next = now == null ? -1 : series.GetItemIndex(now.templateId) + 1;
        var better = next > 0 && next < series.mbItemIds.Length
            ? MBItemTemplate.GetById(series.mbItemIds[next]) as MBGenItemTemplate
            : null;
        panel.nextLvlGroup!.SetActive(better != null);
        if (better == null)
            return;
        // ToDictionary throws on a repeated key, so the filler and the other items of a generator
        // must all have different ids.
        Dictionary<string, float> before = Brings(now!).ToDictionary(static b => b.Item, static b => b.Share);
        foreach ((string item, float share) in Brings(better))
        {
            bool isKnown = before.TryGetValue(item, out float old);
            Add(game, gameView, panel.itemsNextLvl, item, isSelected: false, share, isMore: isKnown && share > old, isNew: !isKnown);
        }
    }

    /// <summary>The items that a generator produces, each with its share of the total.</summary>
    internal static IEnumerable<(string Item, float Share)> Brings(MBGenItemTemplate generator)
    {
        // The filler takes what the others leave of a set. With 10 items in a set and expected
        // values of 2 and 1, the filler gets 1 - 3 / 10 = 0.7 and the others 0.2 and 0.1.
        yield return (generator.spawnFillerItemId,
            1 - generator.otherItemChances.Sum(static c => c.GetExpectedValue()) / generator.spawnItemsInSet);
        foreach (MBGenChanceDef other in generator.otherItemChances)
            yield return (other.itemTemplateId, other.GetExpectedValue() / generator.spawnItemsInSet);
    }

    public static void OnItemClick(this UIMergeItemInfoView panel, MBItemTemplate item) =>
        panel.Initialize(panel.Game!, panel.GameView!, item);

    /// <summary>
    /// An item that the player hasn't seen stays unrevealed, unless it is the one the panel is
    /// about.
    /// </summary>
    private static void Add(HouseGame game, HouseGameView gameView, UI.UIObjectPool pool, string id, bool isSelected, float chance,
        bool isMore = false, bool isNew = false) => pool.Get<UIMergeItemInfoItemView>()?.InitializeInfo(
        game, gameView, id, isRevealed: isSelected || game.mergeEventManager.IsSeen(id), isSelected, hasArrow: false, chance,
        hasChancesUpIcon: isMore, hasNewItemIcon: isNew);
}
