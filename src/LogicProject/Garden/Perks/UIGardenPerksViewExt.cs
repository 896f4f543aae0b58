using System.Numerics;
using Lantern;
using Tolvane.Merrowdale.Income;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

public static class UIGardenPerksViewExt
{
    /// <summary>
    /// Heights in canvas units: a row with its gap, the frame around the list, the panel with an empty list, the tallest panel, and the
    /// part with the keepsakes. `Empty` must differ from every height that is possible with a list: in a wide window, a panel with a long
    /// list is wider, and it gets narrow again only when its height changes.
    /// </summary>
    private const float Row = 190, Around = 398, Empty = 990, Most = 1440, Kept = 242;

    public static void Initialize(GardenGame game, GardenGameView gameView, UIGardenPerksView view)
    {
        view.PerkLvledUpFloorIds ??= [];
        view.keepsakes!.ReleaseAll();
        if (Events.EventGarden.IsEventGarden(game))
            LeaveOutKeepsakes(view);
        else
            foreach (PerkTemplate keepsake in Renovation.Keepsakes.All)
                view.keepsakes.Get<KeepsakeCell>()!.Initialize(keepsake, Renovation.Keepsakes.Has(game, keepsake.templateId));
        view.emptyText?.Text = CommonUtil.LString(GardenProgress.OpenFloors(game) == 0 ? "Perk/NoFloor" : "Perk/Empty");
        view.scroller!.onPerkBuyRequested = index => Buy(game, gameView, view, index);
        view.scroller.Initialize(game, gameView, isDelayLoad: true, isKeepPosition: true);
        UIGardenPerksScrollerExt.InitializeData(game, gameView, view.scroller);
        Fit(view);
    }

    /// <summary>Keepsakes have no effect in an event's garden, so they are not shown there.</summary>
    private static void LeaveOutKeepsakes(UIGardenPerksView view)
    {
        PartOfKeepsakes(view).SetActive(false);
        ((RectTransform)view.scroller!.emptyPanel!.Transform).OffsetMin -= new Vector2(0, Kept);
    }

    private static GameObject PartOfKeepsakes(UIGardenPerksView view) => view.keepsakes!.Transform.Parent!.GameObject;

    private static void Fit(UIGardenPerksView view)
    {
        float less = PartOfKeepsakes(view).ActiveSelf ? 0 : Kept;
        // Two columns of so few perks would leave half of a wide panel empty: keep it narrow, with all of its height.
        if (UIGardenPerksScrollerExt.Options.Count <= (less == 0 ? 4 : 6))
            view.GetComponent<PanelEntrance>()?.shortHeight = Most;
        Panel.SetHeight(view.scroller!.enhancedGrid!,
            UIGardenPerksScrollerExt.Options.Count is > 0 and var count ? Math.Min(Around - less + count * Row, Most) : Empty - less);
    }

    /// <summary>
    /// Plays an effect on each floor that got a perk. It waits for the panel to close, since the panel covers the garden.
    /// </summary>
    public static void OnClose(GardenGame game, GardenGameView gameView, UIGardenPerksView view)
    {
        foreach (string floorId in view.PerkLvledUpFloorIds!.Distinct())
            if (gameView.GetSubView<GardenSubView>()?.GardenView?.GetFloorView(floorId) is { } floor)
                GardenEffects.Play(gameView, GardenEffects.LevelUp, new(floor.GetBounds().Center, 0));
    }

    public static void OnModelEventFloorPerkLvlUp(GardenGame game, GardenGameView gameView, UIGardenPerksView view,
        ModelEventFloorPerkLvlUpData data)
    {
        view.PerkLvledUpFloorIds!.Add(data.floorId);
        view.scroller!.Initialize(game, gameView, isDelayLoad: false, isKeepPosition: true);
        // Change the height only when nothing is left to buy; otherwise buttons would move under the finger.
        if (UIGardenPerksScrollerExt.Options.Count == 0)
            Fit(view);
    }

    public static void OnModelEventResourceUpdated(GardenGame game, GardenGameView gameView, UIGardenPerksView view,
        ModelEventResourceUpdatedData data)
    {
        if (data.specType == SpecType.Gold)
            view.scroller!.RefreshAlerts();
    }

    private static void Buy(GardenGame game, GardenGameView gameView, UIGardenPerksView view, int index)
    {
        if (ArrayUtil.IsValidIndex(index, UIGardenPerksScrollerExt.Options.Count))
            gameView.ViewEventManualPerkPurchaseRequested?.Invoke(
                EventDataPool.instance.GetViewEventManualPerkPurchaseRequestedData(UIGardenPerksScrollerExt.Options[index]));
    }
}
