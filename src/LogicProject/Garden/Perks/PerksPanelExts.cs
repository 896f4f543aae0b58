/*
 * Runs the panel that sells floor perks for gold and shows which keepsakes the player has. The
 * scroller's rows are drawn from Options, a static list sorted by cost, and a row's index into it
 * travels from the cell through the scroller to Buy. Buy only raises a request; when the model
 * reports the new perk level, the floor is noted for the closing effect and the scroller is
 * initialized again. A change of gold leaves the list alone and refreshes just the buttons and
 * badges.
 */
using Lantern;
using Tolvane.UI;
using Tolvane.Merrowdale.Income;

namespace Tolvane.Merrowdale.View;

public static class UIGardenPerksViewExt
{
    public static void Initialize(GardenGame game, GardenGameView gameView, UIGardenPerksView view)
    {
        view.PerkLvledUpFloorIds ??= [];
        // Cells from an earlier opening go back first, or the loop below would add a second set
        // beside them.
        view.keepsakes!.ReleaseAll();
        foreach (PerkTemplate keepsake in Renovation.Keepsakes.All)
            view.keepsakes.Get<KeepsakeCell>()!.Initialize(keepsake, Renovation.Keepsakes.Has(game, keepsake.templateId));
        view.scroller!.onPerkBuyRequested = index => Buy(game, gameView, view, index);
        view.scroller.Initialize(game, gameView, isDelayLoad: true, isKeepPosition: true);
    }

    /// <summary>What was bought is seen on its floor when the panel is gone.</summary>
    public static void OnClose(GardenGame game, GardenGameView gameView, UIGardenPerksView view)
    {
        // A floor where three perks were bought is listed three times, and Distinct gives it one
        // effect. Floors without a view are skipped.
        foreach (string floorId in view.PerkLvledUpFloorIds!.Distinct())
            if (gameView.GetSubView<GardenSubView>()?.GardenView?.GetFloorView(floorId) is { } floor)
                GardenEffects.Play(gameView, GardenEffects.LevelUp, new(floor.GetBounds().Center, 0));
    }

    public static void OnModelEventFloorPerkLvlUp(GardenGame game, GardenGameView gameView, UIGardenPerksView view, ModelEventFloorPerkLvlUpData data)
    {
        view.PerkLvledUpFloorIds!.Add(data.floorId);
        // The next perk of the same kind has its own cost and may belong at another place in the
        // order, so refreshing the bought row would not be enough.
        view.scroller!.Initialize(game, gameView, isDelayLoad: false, isKeepPosition: true);
    }

    public static void OnModelEventResourceUpdated(GardenGame game, GardenGameView gameView, UIGardenPerksView view, ModelEventResourceUpdatedData data)
    {
        if (data.specType == SpecType.Gold)
            view.scroller!.RefreshAlerts();
    }

    private static void Buy(GardenGame game, GardenGameView gameView, UIGardenPerksView view, int index)
    {
        // The index counts only for the present order of Options, so it is checked and resolved at
        // the moment of the click.
        if (ArrayUtil.IsValidIndex(index, UIGardenPerksScrollerExt.Options.Count))
            gameView.ViewEventManualPerkPurchaseRequested?.Invoke(EventDataPool.instance.GetViewEventManualPerkPurchaseRequestedData(UIGardenPerksScrollerExt.Options[index]));
    }
}

/// <summary>The list is drawn up anew with every purchase: the next perk of each kind, the cheapest first.</summary>
public static class UIGardenPerksScrollerExt
{
    internal static readonly List<AutoUpgradeOption> Options = [];

    public static void InitializeData(GardenGame game, GardenGameView gameView, UIGardenPerksScroller scroller)
    {
        Options.Clear();
        PerkOptions.Add(game, Options);
        // Costs of 500, 80 and 200 become 80, 200 and 500, so index 0 is the cheapest. The sort
        // isn't stable: perks of equal cost may come in either order.
        Options.Sort(static (a, b) => a.cost.CompareTo(b.cost));
    }

    public static void Refresh(GardenGame game, GardenGameView gameView, UIGardenPerksScroller scroller) => RefreshAlerts(game, gameView, scroller);

    public static void RefreshAlerts(GardenGame game, GardenGameView gameView, UIGardenPerksScroller scroller)
    {
        // Rows out of sight need no refresh, since UpdateCell initializes a cell, badge included,
        // when it is given a perk.
        foreach (GridCell cell in scroller.GetActiveCells())
            if (cell is UIGardenPerkCell perk)
            {
                perk.buyButton!.Refresh(game, gameView);
                UIGardenPerkCellExt.ShowAlert(game, perk);
            }
    }

    public static EnhancedGridCell? GetCellPrefab(GardenGame game, GardenGameView gameView, UIGardenPerksScroller scroller, int dataIndex) =>
        scroller.cellPrefab.GetPrefab()?.GetComponent<EnhancedGridCell>();

    public static int GetCellCount(GardenGame game, GardenGameView gameView, UIGardenPerksScroller scroller, VirtualGrid grid) => Options.Count;

    public static void UpdateCell(GardenGame game, GardenGameView gameView, UIGardenPerksScroller scroller, VirtualGrid grid, GridCell cell, int dataIndex, int repeatIndex, GridCellLayout cellLayout, GridGroupLayout groupLayout)
    {
        var perkCell = (UIGardenPerkCell)cell;
        perkCell.Initialize(game, gameView, Options[dataIndex]);
        // Assigned rather than added, so that a reused cell reports its current index and not also
        // the earlier ones.
        perkCell.onBuyRequested = () => scroller.onPerkBuyRequested?.Invoke(dataIndex);
    }
}

public static class UIGardenPerkCellExt
{
    public static void Initialize(GardenGame game, GardenGameView gameView, UIGardenPerkCell cell, AutoUpgradeOption perk)
    {
        // There must be a next perk for this floor and kind; a null here would fail on the
        // following line.
        PerkDef def = FloorPerks.Next(game, perk.floorId!, perk.perkType)!;
        cell.nameText!.Text = def.GetName();
        cell.descText!.Text = def.GetDescription();
        cell.anchorIcon!.SetPrefab(def.GetIconPrefab());
        cell.anchorIcon.AddChild();
        cell.cropIcon!.Sprite = Icons.OfCrop(perk.floorId);
        cell.cropIcon.GameObject.SetActive(cell.cropIcon.Sprite != null);
        cell.buyButton!.Initialize(game, gameView, LootChest.ChestGold(perk.cost));
        // The badge takes its cost from cell.Perk, not from the parameter, so cell.Perk must be
        // set by now.
        ShowAlert(game, cell);
    }

    /// <summary>It can be bought now.</summary>
    internal static void ShowAlert(GardenGame game, UIGardenPerkCell cell) => cell.anchorAlert!.AddOrRemoveChild(game.IsHaveEnough(LootChest.ChestGold(cell.Perk.cost)));
}
