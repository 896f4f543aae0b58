using Lantern;
using Tolvane.Merrowdale.Core;
using Tolvane.Merrowdale.Income;
using Tolvane.Merrowdale.View;
using Tolvane.UI;

namespace Tolvane.Merrowdale.AI;

/// <summary>
/// One step of the guide: its goal, and the targets to point at. A led step blocks all other input for a while. A remark has no target; its
/// text is shown when its goal is reached.
/// </summary>
internal sealed record GuideStep(string Id, Func<GardenLogicContext, bool> IsReached,
    Action<GardenLogicContext, List<Component>>? Find = null, bool IsLed = false, bool IsRemark = false)
{
    /// <summary>Whether a tap on the target completes the step, whatever the tap does.</summary>
    internal bool EndsWithTap { get; init; }

    /// <summary>
    /// ID of the step for picking up a tip, a coin that lies on a floor. The code that picks up tips completes the step, so that a tip
    /// fetched by a little bear counts, too.
    /// </summary>
    internal const string Tips = "GardenTips";

    /// <summary>All steps, in the order in which a new garden reaches them.</summary>
    internal static readonly GuideStep[] All =
    [
        new("GardenOpenFloor", c => LvlOf(c, 0) >= 0, static (c, found) => AddPlate(c, 0, found), IsLed: true),
        new("GardenChooseBear", IsAnybodyAtWork, AddChoices, IsLed: true),
        new("GardenFirstCoin", c => c.Game.GetResourceCount(SpecType.Gold) >= FirstCoin || LvlOf(c, 0) >= 1),
        new("GardenLevelUp", c => LvlOf(c, 0) >= 1, AddLevelButton, IsLed: true),
        new("GardenAutoUpgrade", static _ => false, AddAutoUpgrade) { EndsWithTap = true },
        new("GardenSecondFloor", c => LvlOf(c, 1) >= 0, static (c, found) => AddPlate(c, 1, found)),
        new("GardenStar", c => LvlOf(c, 0) + 1 >= Star.All[0].CropLvl, IsRemark: true),
        new(Tips, static c => c.Game.guideManager.completedGuideIds.Contains(Tips), AddTip),
        new("GardenYard", static _ => GameModes.instance is { } modes && Yards.Places.IsAnyBuilt(modes.yardGame), AddYardDoor)
        {
            EndsWithTap = true,
        },
        new("GardenTeaBreak", static c => c.Game.playerStatsManager.GetPlayerStat(PlayerStat.AdViews, 0) > 0,
            AddHudButton<AdBoostHudButton>) { EndsWithTap = true },
        new("GardenMap", static _ => false, AddHudButton<GardenPrestigeHudButton>) { EndsWithTap = true },
        new("GardenRenovate", static c => GardenProgress.GardensFinished(c.Game) > 0, static (c, found) =>
        {
            if (c.Game.IsHaveEnough(c.Game.GetPretigeRequirement()))
                AddHudButton<GardenPrestigeHudButton>(c, found);
        }),
    ];

    /// <summary>
    /// Amount of gold that shows that the first harvest has been paid: right after opening the first floor, the player has less.
    /// </summary>
    private const int FirstCoin = 10;

    /// <summary>Level of a crop floor, -1 while it is locked. 0 if the garden has no such floor, so that its steps count as done.</summary>
    private static int LvlOf(GardenLogicContext context, int cropFloor) =>
        context.Game.Template.cropFloorDefs.ElementAtOrDefault(cropFloor) is { } def
            ? context.Game.floorManager.GetFloor(def.defId)?.lvl ?? -1
            : 0;

    /// <summary>
    /// Whether the player has chosen the first gardener. Saves written by another logic module may lack the number of chosen gardeners, so
    /// a gardener on the first floor counts, too.
    /// </summary>
    private static bool IsAnybodyAtWork(GardenLogicContext context) =>
        context.Game.playerStatsManager.GetPlayerStat(PlayerStat.GardenersPicked, 0) > 0
        || LvlOf(context, 0) >= 0 && !NextPurchase.IsVacant(context.Game, context.Game.Template.cropFloorDefs[0].defId);

    private static CropFloorSubView? FloorView(GardenLogicContext context, int cropFloor) =>
        context.View!.GetSubView<GardenSubView>()?.GardenView is { } garden && garden.CropFloorViews.Count > cropFloor
            ? garden.CropFloorViews[cropFloor].subView as CropFloorSubView
            : null;

    private static void AddPlate(GardenLogicContext context, int cropFloor, List<Component> found)
    {
        if (FloorView(context, cropFloor) is { } floor && floor.anchorFloorLocked?.GetChild<FloorLockedPlate>() is { } plate
            && context.Game.GetResourceCount(SpecType.Gold) >= context.Game.GetFloorUnlockCost(floor.FloorId!))
            found.Add(plate.button!);
    }

    /// <summary>
    /// Adds the targets for choosing a gardener: the buttons in the panel or, if it was closed, the floor that needs the gardener.
    /// </summary>
    private static void AddChoices(GardenLogicContext context, List<Component> found)
    {
        if (OverlaySubView.instance?.GetOpenedOverlay<GardenerLootChoiceSelectView>() is { } panel)
            found.AddRange(panel.lootChoiceViews.Select(v => v.CostButtons[0].button!));
        else if (FloorView(context, 0)?.FloorView?.selectableObj is { } floor)
            found.Add(floor);
    }

    private static void AddLevelButton(GardenLogicContext context, List<Component> found)
    {
        if (FloorView(context, 0) is { LevelButton.button: { } button } floor
            && FloorPrices.Level(context.Game, context.Game.Template.GetFloorDefById(floor.FloorId!)!, 1)
            <= context.Game.GetResourceCount(SpecType.Gold))
            found.Add(button);
    }

    private static void AddAutoUpgrade(GardenLogicContext context, List<Component> found)
    {
        if (NextPurchase.Of(context.Game) is { IsNothing: false, Vacant: null } next && next.IsPayable(context.Game))
            AddHudButton<AutoUpgradeHudButton>(context, found);
    }

    /// <summary>Adds the door to the yard as a target, once the player can pay for something there.</summary>
    private static void AddYardDoor(GardenLogicContext context, List<Component> found)
    {
        if (context.Game.GetNumYardUpgradesReady?.Invoke() > 0
            && context.View!.GetSubView<GardenSubView>()?.GameObject.GetComponentInChildren<YardDoor>() is { sign.IsActive: true } door)
            found.Add(door.button!);
    }

    private static void AddHudButton<T>(GardenLogicContext context, List<Component> found) where T : HeadsUpDisplayButton
    {
        if (context.View!.GetSubView<HeadsUpDisplaySubView>()?.GetButton<T>() is { IsActiveAndEnabled: true } button)
            found.Add(button.GetComponentInChildren<UIButton>()!);
    }

    private static void AddTip(GardenLogicContext context, List<Component> found)
    {
        foreach (Floor floor in context.Game.floorManager.floors.Values)
            foreach (long item in floor.itemsManager.items.Keys)
                if (found.Count == 0 && context.View!.GetSubView<ItemsSubView>()?.GetItemView(item) is { IsActiveAndEnabled: true } view)
                    found.Add(view.selectableObj!);
    }
}
