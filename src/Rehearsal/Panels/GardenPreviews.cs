/*
 * Builds the previews of the garden: floors, crates, perks, gardeners, tips, the lounge, the till
 * and guests. Some prepare the game in a Before step and others change it in the opening action;
 * those with HasNoPanel show their result in the garden itself. Floors are picked by their
 * position in cropFloorDefs, where 0 is the first, 1 the second and ^1 the last.
 */
using Tolvane.Merrowdale.Core;
using Tolvane.Merrowdale.Floors;

namespace Tolvane.Merrowdale.View;

internal sealed class GardenPreviews : FeaturePreviews
{
    internal override Preview[] All { get; } =
    [
        new("floor", static (game, view) => UIFloorLevelUpWidgetExt.Open(game, view, game.Template.cropFloorDefs[1].defId))
        { Before = AwaitStar },
        new("floor closed", static (game, view) => UIFloorUnlockWidgetExt.Open(game, view, game.Template.cropFloorDefs[^1].defId)),
        new("crate", static (game, view) => OpenCrate(game, view, isFirst: false)),
        new("crate first", static (game, view) => OpenCrate(game, view, isFirst: true)),
        new("perks", static (game, view) => Panel.Open<UIGardenPerksView>("garden/perks", panel => panel.Initialize(game, view))),
        new("gardener", static (game, view) =>
        {
            string floorId = game.Template.cropFloorDefs[1].defId;
            // The view is given only the floor, so the choices have to be stored there before it
            // opens.
            game.SetFloorStaffChoices(floorId, GardenerOffers.Draw(game, floorId, []));
            GardenerLootChoiceSelectViewExt.Open(game, view, floorId);
        }),
        new("bear", static (game, view) => GardenerCard.Open(game, view, game.Template.cropFloorDefs[0].defId)) { Before = Hire },
        new("tip", static (game, _) =>
        {
            // Take a gardener of any floor: the first floor may have none, as after a move to a new garden.
            if (game.floorManager.floors.Values.SelectMany(static floor => floor.unitsManager.units.Values).FirstOrDefault() is { } bear)
                Till.Shower(game, bear, 6);
        }) { HasNoPanel = true },
        new("fallen tips", static (game, _) =>
        {
            GardenLogicContext context = GameModes.instance!.gardenGameAI.context;
            // Opens the first floor if it is locked. Without an unlocked floor, the Last call
            // below would throw.
            if (!game.IsFloorUnlocked(game.Template.cropFloorDefs[0].defId))
                GardenGameExt.RaiseLvl(game, game.Template.cropFloorDefs[0].defId, 0, []);
            Tips.Drop(context, game.Template.cropFloorDefs[0].defId);
            // Takes the last unlocked floor in template order. If only the first floor is open,
            // both tips fall there.
            Item less = Tips.Drop(context, game.Template.cropFloorDefs.Last(d => game.IsFloorUnlocked(d.defId)).defId);
            // Records twice the dropped amount as the original, so a tip of 50 has an original
            // chest of 100.
            less.originalChest = LootChest.ChestGold(less.chest!.dropCount * 2);
        }) { HasNoPanel = true },
        new("lounge", static (_, view) => LookAtLounge(view)) { HasNoPanel = true },
        new("till full", static (game, view) =>
        {
            LookAtLounge(view);
            // The loop ends only when IsFull turns true, so each Put has to bring the till closer
            // to that.
            while (!AI.Till.IsFull(game))
                AI.Till.Put(game, IdleNum.one, default);
        }) { HasNoPanel = true },
        new("guest served", static (game, _) =>
        {
            GardenLogicContext context = GameModes.instance!.gardenGameAI.context;
            foreach (CropFloorDef def in game.Template.cropFloorDefs)
                AIDispatchCoreGarden.Of(context).Guests.Serve(context, def.defId);
        }) { HasNoPanel = true },
    ];

    /// <summary>Takes levels away from the second floor, or opens it, so that its panel names the level of the next star.</summary>
    private static void AwaitStar(GardenGame game)
    {
        // The level is set outright: a floor at 30 drops to 11, and one at 3 rises to 11.
        game.floorManager.GetOrAddFloor(game.Template.cropFloorDefs[1].defId).lvl = 11;
        // The level was written directly, so the income has to be told that its value is out of
        // date.
        Income.GardenIncome.Of(game).Invalidate();
    }

    /// <summary>Hires a gardener for the first floor if it has none, as after a move to a new garden.</summary>
    private static void Hire(GardenGame game)
    {
        string floor = game.Template.cropFloorDefs[0].defId;
        if (!string.IsNullOrEmpty(game.floorManager.GetOrAddFloor(floor).staffId))
            return;
        // The order matters: the floor is opened, the choices are stored on it, and only then does
        // ChooseGardener take one.
        game.UnlockFloorOnly(floor);
        game.SetFloorStaffChoices(floor, GardenerOffers.Draw(game, floor, []));
        GameModes.instance!.gardenGameAI.GetAISubController<FloorAISubController>()!.ChooseGardener(floor, 0, 0, null);
    }

    /// <summary>Opens a crate. The first one in a garden is free and has another text.</summary>
    private static void OpenCrate(GardenGame game, GardenGameView view, bool isFirst)
    {
        // The variables have to be set before Restore makes the crate. 0 stands for the free first
        // crate and 1 for a later one, on each floor alike.
        foreach (CropFloorDef def in game.Template.cropFloorDefs)
            game.persistVarsManager.SetVar($"CrateExtra-{def.defId}", isFirst ? 0 : 1);
        game.persistVarsManager.SetVar("CrateFloor", game.Template.cropFloorDefs[0].defId);
        Crates.Restore(GameModes.instance!.gardenGameAI.context);
        // Looks through the items of all floors, and First throws if Restore has left no crate on
        // any of them.
        Item crate = game.floorManager.floors.Values.SelectMany(static floor => floor.itemsManager.items.Values)
            .First(static item => item.templateId == ItemTemplate.Crate);
        view.ViewEventItemPressed?.Invoke(EventDataPool.instance.GetViewEventItemPressedData(crate.instanceId));
    }
}
