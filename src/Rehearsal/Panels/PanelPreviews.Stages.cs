/*
 * Prepares the running game for previews that would otherwise have nothing to show. The table
 * named before maps a preview's name to the step that fills the game, while the helpers below it
 * open panels or change progress, rooms, the yard and the festival. GoHomeFor leaves an event's
 * garden when a preview needs the home. Nearly everything reaches the house, yard and garden games
 * through GameModes.instance, and the changes stay in those games.
 */
using Tolvane.Merrowdale.Core;
using Tolvane.Merrowdale.Events;

namespace Tolvane.Merrowdale.View;

/// <summary>What has to have happened before some panels have anything to show.</summary>
public static partial class PanelPreviews
{
    /// <summary>
    /// Beginnings of preview names, not whole names: "festival" also covers "festival last chance",
    /// and "school" covers "school busy". A new name that starts with one of these is sent home
    /// too.
    /// </summary>
    private static readonly string[] besideHome =
    [
        "yard", "houses", "new rooms", "tables", "bath", "pet at home", "challenge", "festival", "bubbles", "school", "store wished"
    ];

    /// <summary>
    /// Keys are whole preview names, so each variant needs its own entry: "pet" does not cover "pet
    /// hat".
    /// </summary>
    private static readonly Dictionary<string, Action<GardenGame>> before = new()
    {
        ["gear new"] = GearPreview.Fill,
        ["gear"] = GearPreview.Fill,
        ["gear piece"] = GearPreview.Fill,
        ["gear practice"] = GearPreview.Fill,
        ["gear pattern"] = GearPreview.Fill,
        ["bear"] = static game =>
        {
            // After a move nobody works there yet.
            string floor = game.Template.cropFloorDefs[0].defId;
            // Goes by the units on the floor. If there is one, the floor and its gardener stay as
            // they are.
            if (game.floorManager.GetOrAddFloor(floor).unitsManager.units.Count > 0)
                return;
            // The floor has to be open and the choices stored on it before ChooseGardener can take
            // one.
            game.UnlockFloorOnly(floor);
            game.SetFloorStaffChoices(floor, Floors.GardenerOffers.Draw(game, floor, []));
            GameModes.instance!.gardenGameAI.GetAISubController<AI.FloorAISubController>()!.ChooseGardener(floor, 0, 0, null);
        },
        ["wardrobe"] = static game => PetPreview.Fill(game, 3),
        ["tower"] = static game => PetPreview.Fill(game, 3),
        ["balloon"] = static game => PetPreview.Fill(game, 3),
        ["pet"] = static game => PetPreview.Fill(game, 3),
        ["pet first"] = static game => PetPreview.Fill(game, 0, isFirst: true),
        ["pet last chance"] = static game => PetPreview.Fill(game, 3),
        ["pet friend"] = static game => PetPreview.Fill(game, 3),
        ["pet at home"] = static game => PetPreview.Fill(game, 3),
        ["pet coat"] = static game => PetPreview.Fill(game, 2),
        ["pet hat"] = static game => PetPreview.Fill(game, 5),
        ["pet stays"] = static game => PetPreview.Fill(game, 9),
        ["pet grown"] = static game =>
        {
            PetPreview.Fill(game, 12);
            // Needs the pets from the step above. The shop is generated last, when the pets are in
            // place.
            Pets.PetGrowth.Choose(game, 0);
            ShelvesOfLater(game);
        },
        ["season"] = SeasonPreview.Fill,
        ["season buy"] = SeasonPreview.Fill,
        ["school busy"] = static _ => Merge.MergePreview.Fill(GameModes.instance!.houseGame),
        ["yard full"] = static _ => FillYard(),
        ["yard next"] = static _ => FillYard(),
        ["challenge room"] = static _ => Challenge.ChallengePreview.Fill(GameModes.instance!.houseGameAI),
        ["bubbles"] = static game => StartFestival(game),
        ["festival"] = static game =>
        {
            FestivalDef festival = StartFestival(game);
            // The currency depends on the type of the active festival, so the festival has to be
            // started first. The tokens then pay for the furniture below.
            game.ModifyResourceCount(festival.eventType.ToFestivalCurrency(), new IdleNum(1200), AnalyticsSource.Festival_BearClaim);
            // Buys the first four pieces in the order of the room's list. The range throws if
            // there are fewer.
            foreach (StringIntPair piece in HouseTemplate.GetById(Festival.Festivals.RoomOf(festival))!.decorCount![..4])
                GameModes.instance!.houseGameAI!.ConsumeCostToUnlockAndPlaceHouseDecor(HouseType.Festival, piece.key, static (_, _) => { });
        },
        ["festival last chance"] = static game => game.ModifyResourceCount(StartFestival(game).eventType.ToFestivalCurrency(),
            new IdleNum(750), AnalyticsSource.Festival_BearClaim),
    };

    /// <summary>What somebody finds in the shop who has finished some gardens.</summary>
    private static TolStore.TolStoreData ShelvesOfLater(GardenGame game)
    {
        // Gardens and quests are raised before the store is generated, so that the offers are
        // drawn for the later player.
        HaveFinished(game, Merge.School.FromGarden);
        // Adds only what is missing. If FromQuest were 10, a player with 7 quests would get 3
        // more, and one with 12 would get 0.
        game.ModifyPlayerStatInt(PlayerStat.QuestCompleted,
            Math.Max(0, Houses.HouseGate.FromQuest - game.playerStatsManager.GetPlayerStat(PlayerStat.QuestCompleted, 0)));
        // Generates the offers now, so that the data returned below belongs to the raised
        // progress.
        GameModes.instance!.gardenGameAI.GetAISubController<AI.TolStoreGardenAISubController>()!.ForceGenerateStore();
        return game.storeManager.tolStoreData!;
    }

    /// <summary>Much is only there for whoever has finished some gardens.</summary>
    internal static void HaveFinished(GardenGame game, int gardens)
    {
        Perk renown = game.metaPerksManager.GetOrAddPerk(Income.Renown.PerkId);
        // Only ever raises the level: asking for 3 leaves a player with 5 at 5.
        renown.lvl = Math.Max(renown.lvl, gardens);
    }

    /// <summary>Between two quests there is a moment without one.</summary>
    private static void OpenQuest(GardenGame game, GardenGameView view)
    {
        // Without a quest, no panel opens and nothing else happens.
        if (game.questManager.quest is { } quest)
            Panel.Open<QuestRewardsView>("quests/quest", panel => panel.Initialize(game, view, quest));
    }

    /// <summary>The first of a garden is free, and says so.</summary>
    private static void OpenCrate(GardenGame game, GardenGameView view, bool isFirst)
    {
        // Restore reads the state set here, so the variables come first. 0 makes the crate count
        // as the first of its floor, and 1 as a later one.
        foreach (CropFloorDef def in game.Template.cropFloorDefs)
            game.persistVarsManager.SetVar($"CrateExtra-{def.defId}", isFirst ? 0 : 1);
        game.persistVarsManager.SetVar("CrateFloor", game.Template.cropFloorDefs[0].defId);
        AI.Crates.Restore(GameModes.instance!.gardenGameAI.context);
        // Searches all floors for the restored crate. First throws if there is none.
        Item crate = game.floorManager.floors.Values.SelectMany(static floor => floor.itemsManager.items.Values)
            .First(static item => item.templateId == ItemTemplate.Crate);
        view.ViewEventItemPressed?.Invoke(EventDataPool.instance.GetViewEventItemPressedData(crate.instanceId));
    }

    /// <summary>With a piece already tapped, if one is named.</summary>
    private static void OpenDecorShop(BaseGameView view, string? piece = null)
    {
        view.ViewEventDecorShopOverlayOpen?.Invoke(
            EventDataPool.instance.GetViewEventDecorShopOverlayOpenData(AnalyticsSource.DecorShopGuest_Open));
        // The shop is opened first, because the piece is selected inside it, through the house
        // view.
        if (piece != null)
            Houses.DecorShopRoom.Show(GameModes.instance!.houseGameView!, piece);
    }

    /// <summary>
    /// Opens the table and then puts the chosen item on it, already selected. The order matters,
    /// since Choose expects an open school. On a full table, the item is left out.
    /// </summary>
    private static void OpenSchool(BaseGameView view, string chosen, MergeItemStatus status = MergeItemStatus.None)
    {
        view.ViewEventMergeEventViewOpen?.Invoke(EventDataPool.instance.GetViewEventMergeEventViewOpenData());
        Merge.MergePreview.Choose(GameModes.instance!.houseGame, chosen, status);
    }

    /// <summary>
    /// Creates the guest, finds the new unit by the returned id, and has it wait for a click
    /// straight away.
    /// </summary>
    private static void Visit(GardenGame game, string guest) =>
        game.GetUnit(GameModes.instance!.gardenGameAI.CreateNewStoryUnit(guest))!.SetUnitState(new UnitStateStoryWaitForClick());

    /// <summary>Grows every floor as far as a renovation asks.</summary>
    private static void FinishGarden(GardenGame game)
    {
        // The target is one below prestigeAllFloorLvl: if that were 25, a floor at 10 would go to
        // 24, and floors at 24 or above would stay as they are.
        foreach (CropFloorDef def in game.Template.cropFloorDefs)
            if (game.floorManager.GetOrAddFloor(def.defId).lvl < game.Template.prestigeAllFloorLvl - 1)
                GardenGameExt.RaiseLvl(game, def.defId, game.Template.prestigeAllFloorLvl - 1, []);
    }

    /// <summary>
    /// Needs an active school, whose id the panel takes. The offers are generated before the panel
    /// opens.
    /// </summary>
    private static void OpenSchoolShop(bool isLastChance)
    {
        ShelvesOfLater(GameModes.instance!.gardenGame);
        Panel.Open<UIMergeEventStoreView>("merge/store",
            panel => panel.Initialize(GameModes.instance.houseGame, GameModes.instance.houseGameView!, MergeEventDef.GetActive()!.id,
                isLastChance));
    }

    /// <summary>
    /// The dialog belongs to the house game, but the offers are generated from the garden game that
    /// is passed in.
    /// </summary>
    private static void OpenSpoons(GardenGame game)
    {
        ShelvesOfLater(game);
        UIMergeEnergyBuyDialogExt.Open(GameModes.instance!.houseGame);
    }

    /// <summary>With everybody who comes along.</summary>
    private static FestivalDef StartFestival(GardenGame game)
    {
        // The finished gardens are raised to the festival's threshold before it begins. An active
        // festival is required, both here and for the result.
        HaveFinished(game, Festival.Festivals.FromGarden);
        Festival.Festivals.Begin(GameModes.instance!.houseGame!, FestivalDef.GetActive()!);
        return FestivalDef.GetActive()!;
    }

    /// <summary>
    /// The returned chest names one large outfit key to spend and is not itself granted. Each call
    /// adds five more keys of each kind.
    /// </summary>
    private static LootChest GiveKeys(GardenGame game)
    {
        foreach (SpecType key in Lootboxes.LootboxKeys.All)
            game.GrantLoot(new LootChest(key, 5), AnalyticsSource.Lootbox_Open);
        return new LootChest(SpecType.OutfitLootKeyLarge, 1);
    }

    /// <summary>Buys every step of the yard, with the look that costs nothing.</summary>
    private static void FillYard()
    {
        YardGame yard = GameModes.instance!.yardGame!;
        DecorSlotAISubController places = GameModes.instance.yardGameAI.GetAISubController<DecorSlotAISubController>()!;
        // The honey is granted to the yard's own game, and it has to be there before the loop
        // starts to buy.
        yard.ModifyResourceCount(SpecType.Honey, new IdleNum(100000), AnalyticsSource.Decor_Purchase, "");
        // Goes on while there is a next step and its purchase returns null. Any other result ends
        // the loop, so a refused purchase can't repeat forever. Each bought step that has a place
        // and a choice of looks gets the first look, at a price of 0.
        while (places.GetOrGenNextDecorUnlocks() is [var step, ..] && places.PurchaseDecorUnlock(step) == null)
            if (step.GetReward(0)!.dropType is { } place && places.GetSecondaryChoices(place) is [var look, ..])
                places.ChooseDecor(place, look, 0, static (_, _) => { });
    }

    /// <summary>
    /// With a tween time of 0 the camera jumps there at once, so a picture doesn't catch it on the
    /// way.
    /// </summary>
    private static void LookAtLounge(GardenGameView view) =>
        view.GetSubView<CameraSubView>()!.GetComponentInChildren<GardenCameraControl>()!
            .MakeVisible(view.GetSubView<GardenSubView>()!.GardenView!.LoungeFloorView!.GetBounds(), tweenTime: 0);

    /// <summary>Leaves the event's garden for what is only there beside the one at home.</summary>
    public static bool GoHomeFor(string name)
    {
        // Goes on only if there is a GameModes instance without a house view, as in an event's
        // garden, and the name starts with an entry of besideHome. There, "school shop" leaves the
        // event and returns true, while "gear" returns false and changes nothing.
        if (GameModes.instance is not { houseGameView: null } || !Array.Exists(besideHome, name.StartsWith))
            return false;
        EventGarden.Leave();
        return true;
    }

    /// <summary>
    /// Only asks for the change of place. Overlays that open on arrival are left open, and without
    /// a listener nothing happens.
    /// </summary>
    private static void GoTo(GardenGameView view, GameViewState mode) =>
        view.ViewEventGameViewStateChangeRequested?.Invoke(EventDataPool.instance.GetViewEventGameViewStateChangeRequestedData(mode));

    private static void GoToOwnRoom(GardenGameView view)
    {
        // The houses have to be on display before their category is set. With ignoreLock, the
        // player's own rooms appear even while locked.
        GoTo(view, GameViewState.HouseGame);
        GameModes.instance!.houseGameView!.SetDisplayHouseCategory(HouseCategory.Ours, ignoreLock: true);
    }

    /// <summary>The player's first room, with these pieces in these places.</summary>
    private static void Furnish(GardenGameView view, params (string Piece, float X, float Y)[] pieces)
    {
        HouseGameAI ai = GameModes.instance!.houseGameAI;
        // Goes to the room before placing anything, so the pieces appear in the room on display.
        GoToOwnRoom(view);
        foreach ((string piece, float x, float y) in pieces)
        {
            // The piece must be owned before it can be placed from the inventory, so each one adds
            // 1 to the count. The names passed in lack the suffix: "BathtubFItem" becomes
            // "BathtubFItemHDecorTemplate".
            ai.context.Game.ModifyHouseDecorOwnedCount(piece + "HDecorTemplate", 1);
            ai.PlaceHouseDecorFromInventory(piece + "HDecorTemplate", HouseType.Ours(0), new System.Numerics.Vector2(x, y),
                System.Numerics.Vector2.One);
        }
    }
}
