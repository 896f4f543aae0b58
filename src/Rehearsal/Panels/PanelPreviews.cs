using Lantern;
using Tolvane.Merrowdale.Core;
using Tolvane.Merrowdale.Events;

namespace Tolvane.Merrowdale.View;

/// <summary>Panels by name, opened with what the present game has to show: for pictures, while one is being made.</summary>
public static partial class PanelPreviews
{
    private static readonly Dictionary<string, Action<GardenGame, GardenGameView>> all = new()
    {
        ["store"] = static (game, view) => StoreViewExt.Open(game, view, null),
        ["store wished"] = static (game, view) =>
        {
            HouseGameAI homes = GameModes.instance!.houseGameAI;
            if (homes.GetOrGenHouseRequests() is [{ } wish, ..])
                homes.ChooseHouseRequest(wish);
            StoreViewExt.Open(game, view, "Greenhouse_4");
        },
        ["store details"] = static (game, view) =>
            OfferPurchase.ShowDetails(game, view, game.storeManager.tolStoreData!.GetOfferById("PermaX2Gold")!),
        ["store house"] = static (game, view) => StoreViewExt.Open(game, view, "MoonlightLoft"),
        ["store confirm"] = static (game, view) => OfferPurchase.Ask(game, view, game.storeManager.tolStoreData!.GetOfferById("KeyMid")!),
        ["store market"] = static (game, view) =>
            StoreOfferPopupViewExt.Open(game, view, game.storeManager.tolStoreData!.limitedTimeOffers![0].offers![1]),
        ["endless"] = static (game, view) =>
        {
            Store.OfferWeek.LookAheadTo(static () => Store.OfferWeek.Endless);
            EndlessOfferViewExt.Open(game, view);
        },
        ["series"] = static (game, view) =>
        {
            Store.OfferWeek.LookAheadTo(static () => Store.OfferWeek.Series);
            DecorSeriesViewExt.Open(game, view);
        },
        ["gear new"] = static (game, view) => Panel.Open<GearUnlockCeremony>("gear/unlock",
            panel => panel.Initialize(game, view, game.gearManager.GetGidsBySlot(GearSlot.Head).First())),
        ["cookies"] = static (game, view) => CookieGame.Open(game, view),
        ["bubbles"] = static (game, view) => Festival.BubbleGame.Open(game, view),
        ["festival guest"] = static (game, view) =>
        {
            LookAtLounge(view);
            StartFestival(game);
            game.festivalManager.bearCurrency.cdStartAt -= 12000;
            game.festivalManager.SetDataStoreValue("TokensLying", 5);
        },
        ["perks"] = static (game, view) => Panel.Open<UIGardenPerksView>("garden/perks", panel => panel.Initialize(game, view)),
        ["quest"] = OpenQuest,
        ["quest renovation"] = static (game, view) =>
        {
            FinishGarden(game);
            OpenQuest(game, view);
        },
        ["tip"] = static (game, _) =>
        {
            // All of the first floor may be on the ladder.
            if (game.floorManager.floors.Values.SelectMany(static floor => floor.unitsManager.units.Values).FirstOrDefault() is { } bear)
                Till.Shower(game, bear, 6);
        },
        ["fallen tips"] = static (game, _) =>
        {
            AI.GardenLogicContext context = GameModes.instance!.gardenGameAI.context;
            if (!game.IsFloorUnlocked(game.Template.cropFloorDefs[0].defId))
                GardenGameExt.RaiseLvl(game, game.Template.cropFloorDefs[0].defId, 0, []);
            Tips.Drop(context, game.Template.cropFloorDefs[0].defId);
            Item less = Tips.Drop(context, game.Template.cropFloorDefs.Last(d => game.IsFloorUnlocked(d.defId)).defId);
            less.originalChest = LootChest.ChestGold(less.chest!.dropCount * 2);
        },
        ["lounge"] = static (_, view) => LookAtLounge(view),
        ["till full"] = static (game, view) =>
        {
            LookAtLounge(view);
            while (!AI.Till.IsFull(game))
                AI.Till.Put(game, IdleNum.one, default);
        },
        ["guest served"] = static (game, _) =>
        {
            AI.GardenLogicContext context = GameModes.instance!.gardenGameAI.context;
            foreach (CropFloorDef def in game.Template.cropFloorDefs)
                AI.AIDispatchCoreGarden.Of(context).Guests.Serve(context, def.defId);
        },
        ["finished garden"] = static (game, _) => FinishGarden(game),
        ["map"] = static (game, view) => Panel.Open<GardenPrestigeView>("renovation/map", panel => panel.Initialize(game, view)),
        ["ceremony"] = static (game, view) =>
            Panel.Open<GardenPrestigeCeremonyView>("renovation/ceremony", panel => panel.Initialize(game, view, game.GetPrestigeRewards())),
        ["housewarming"] = static (game, view) =>
        {
            Renovation.Housewarming.Begin(game);
            HousewarmingPanel.Open(game, view);
        },
        ["flower guest"] = static (game, _) => Visit(game, "FloristStoryUnitTemplate"),
        ["balloon guest"] = static (game, _) => Visit(game, "HomelessBearStoryUnitTemplate"),
        ["tricycle guest"] = static (game, _) => Visit(game, "SheriffStoryUnitTemplate"),
        ["boat guest"] = static (game, _) => Visit(game, "DiaryStoryUnitTemplate"),
        ["streak"] = static (game, view) => Panel.Open<UIDailyStreakView>("streak/streak", panel => panel.Initialize(game, view)),
        ["streak broken"] = static (game, view) =>
        {
            (game.dailyStreakManager.curStreakDay, game.dailyStreakManager.lastOpenDayStart) = (5,
                Streak.DailyStreak.Today - 3 * Streak.DailyStreak.DaySec);
            Panel.Open<UIDailyStreakView>("streak/streak", panel => panel.Initialize(game, view));
        },
        ["away"] = static (game, view) =>
            Panel.Open<AfkRewardsClaimView>("away/afk", panel => panel.Initialize(game, view, 57600, Away.TimeAway.GoldFor(game, 57600))),
        ["tea"] = static (_, _) => TeaBreakCard.Show(isQuick: false, static _ => { }),
        ["tea sip"] = static (_, _) => TeaBreakCard.Show(isQuick: true, static _ => { }),
        ["gardenkey"] = static (_, _) => GardenKeyCard.Open(),
        ["settings"] = static (game, view) => Panel.Open<UISettingsView>("settings/settings", panel => panel.Initialize(game, view)),
        ["age"] = static (_, _) => Panel.Open<UI.UIPolicyAcceptDialog>("accounts/policy_accept", static _ => { }),
        ["notes"] = static (_, _) => Panel.Open<UI.UIOverlay>("settings/notes", static _ => { }),
        ["poster"] = static (_, _) => Panel.Open<CrossPromoAdView>("promo/poster", panel => panel.Initialize("Yard", null, null)),
        ["news"] = static (_, _) =>
        {
            TolAdsSubManager.instance!.InitBannerAd();
            TolAdsSubManager.instance.ShowBannerAd();
        },
        ["floor"] = static (game, view) => UIFloorLevelUpWidgetExt.Open(game, view, game.Template.cropFloorDefs[1].defId),
        ["floor closed"] = static (game, view) => UIFloorUnlockWidgetExt.Open(game, view, game.Template.cropFloorDefs[^1].defId),
        ["greenhouse crop"] = static (_, _) =>
        {
            GameLogicContext room = Greenhouse.Enter()!.Ai.context;
            room.Game.UnlockCrop(CropBeds.Defs(room.Game)[0].defId, default);
            CropLevelUpViewExt.Open(room.Game, room.View!, CropBeds.Defs(room.Game)[0].defId);
        },
        ["bear"] = static (game, view) =>
            GardenerCard.Open(game, view,
                game.floorManager.GetFloor(game.Template.cropFloorDefs[0].defId)!.unitsManager.units.Values.First()),
        ["hearts"] = HeartLvlViewExt.Open,
        ["hearts from"] = static (game, view) => HeartLvlViewExt.OnHowToPlayButtonClick(game, view, null!),
        ["hearts level"] = static (game, view) =>
        {
            game.GrantLoot(LootChest.ChestHeart(new IdleNum(14)), AnalyticsSource.Quest_Claim);
            HeartLvlViewExt.Open(game, view);
        },
        ["tower"] = static (game, view) => PetTower.Open(game, view),
        ["tower leave"] = static (game, view) =>
            Panel.Open<UITowerExitDialog>("pet_tower/leave",
                panel => panel.Initialize(game, view,
                    new PetTowerData
                    {
                        Loot = [.. TowerLine.All.SelectMany(static line => line.Loot)
                        .DistinctBy(static loot => loot.specType)]
                    }, TowerLine.BestFrom(0))),
        ["balloon"] = static (game, view) =>
        {
            (game.petEventManager.floorCrateRewards, game.petEventManager.floorCrateRewardsIndex) = ("3", 0);
            Pets.PetCrates.Drop(game, new System.Numerics.Vector2(0.2f, 0.5f));
            Pets.PetCrates.Send(GameModes.instance!.gardenGameAI.context);
        },
        ["rare find"] = static (game, view) => Pets.PetCrates.OfferMore(game, view, 25),
        ["crate"] = static (game, view) => OpenCrate(game, view, isFirst: false),
        ["crate first"] = static (game, view) => OpenCrate(game, view, isFirst: true),
        ["gardener"] = (game, view) =>
        {
            string floorId = game.Template.cropFloorDefs[1].defId;
            game.SetFloorStaffChoices(floorId, Floors.GardenerOffers.Draw(game, floorId, []));
            GardenerLootChoiceSelectViewExt.Open(game, view, floorId);
        },
        ["rate"] = RateUsViewExt.Open,
        ["bears"] = BearsPanel.Open,
        ["gear"] = GearCustomizeViewExt.Open,
        ["gear piece"] = static (game, view) => GearScrollerExt.OpenPiece(game, view, game.avatarManager.you!.gHeadId),
        ["gear practice"] = static (game, view) => Panel.Open<GearLevelUpView>("gear/levelup",
            panel => panel.Initialize(game, view, game.gearManager.GetGearListByType(GearSlot.Head).Keys.First())),
        ["gear pattern"] = static (game, view) => GearScrollerExt.OpenPiece(game, view, GearPreview.GivePattern(game)),
        ["wardrobe"] = OutfitCustomizeViewExt.Open,
        ["neighbours"] = NeighborPanels.Open,
        ["pet"] = static (game, view) => PetHudButtonExt.Open(game, view),
        ["pet first"] = static (game, view) => PetHudButtonExt.Open(game, view),
        ["pet last chance"] = static (game, view) => PetHudButtonExt.Open(game, view, isLastChance: true),
        ["pet friend"] = static (game, view) => UIPetInfoViewExt.Open(game, view, game.petManager.GetAllPets()[0]),
        ["pet coat"] = static (game, view) => PetHudButtonExt.Open(game, view),
        ["pet hat"] = static (game, view) => PetHudButtonExt.Open(game, view),
        ["pet grown"] = static (game, view) => PetHudButtonExt.Open(game, view),
        ["pet stays"] = UIPetAdoptAndEquipDialogExt.Open,
        ["season"] = BattlePassHudButtonExt.Open,
        ["season buy"] = static (game, view) => Panel.Open<BattlePassPurchaseDialog>("season/buy",
            panel => panel.Initialize(game, view, game.battlePassManager.battlePassId!)),
        ["season guest"] = static (game, _) => game.avatarManager.invBPGuestUntil = IdleTimer.Create(ServerTime.Unix - 1, 0),
        ["boxes"] = (game, view) => { GiveKeys(game); LootBoxSelectViewExt.Open(game, view); },
        ["box inside"] = static (game, view) => LootBoxInfoViewExt.Open(game, view, "BigGearLootboxTemplate"),
        ["box furniture inside"] = static (game, view) => LootBoxInfoViewExt.Open(game, view, "CozyFurnitureLootboxTemplate"),
        ["box featured"] = static (game, view) => LootBoxInfoViewExt.Open(game, view, "LanternOutfitLegendaryLootboxTemplate"),
        ["store dear"] = static (game, view) => OfferPurchase.Ask(game, view, ShelvesOfLater(game).GetOfferById("FurnitureBox")!),
        ["store many"] = static (game, view) => OfferPurchase.Ask(game, view, ShelvesOfLater(game).GetOfferById("MoonlightLoft")!),
        ["box chances"] = static (game, view) =>
            Panel.Open<LootBoxInfoDetailedView>("loot_boxes/chances", panel => panel.Initialize(game, view, "BigOutfitLootboxTemplate")),
        ["box opening"] = static (game, view) =>
            view.ViewEventLootBoxOpenRequested?.Invoke(EventDataPool.instance.GetViewEventLootBoxOpenRequestedData([GiveKeys(game)])),
        ["box furniture"] = static (game, _) =>
            Lootboxes.LootboxRolls.OpenLootboxOnly(game, LootboxTemplate.GetLootboxTemplateById("CozyFurnitureLootboxTemplate")!),
        ["box results"] = static (game, view) =>
        {
            LootChest key = GiveKeys(game);
            key.dropCount = 4;
            view.ViewEventLootBoxOpenRequested?.Invoke(EventDataPool.instance.GetViewEventLootBoxOpenRequestedData([key]));
        },
        ["race"] = (game, view) =>
            Panel.Open<UIRaceEventView>("race/race",
                panel => panel.Initialize(game, view, LiveEventDef.GetActive()!.id, RacePreview.Standing(game))),
        ["race points"] = static (game, _) => Race.RacePoints.Give(game, 500),
        ["race prize"] = (game, view) =>
            Panel.Open<UIRaceRewardClaimDialog>("race/prize",
                panel => panel.Initialize(game, view, LiveEventDef.GetActive()!.id, 1,
                    Race.Races.Prize(LiveEventDef.GetActive(), 1).GetRewards())),
        ["letters"] = (game, view) =>
        {
            AI.Letters.Send(game, new MailRaceResult
            {
                eventId = LiveEventDef.GetActive()!.id,
                leaderboardEntries = RacePreview.Standing(game),
                rank = 1
            });
            AI.Letters.Send(game, new MailPromoCode { promoCode = "HONEYCOMB" });
            AI.Letters.Send(game, new MailChallengeHouseResult
            {
                challengeHouseResult =
                new ChallengeHouseResult
                {
                    eventId = HouseChallengeEventDef.GetCurActive()?.id,
                    challengeHouseId = Challenge.Challenges.Today?.GetChallengeHouseId(),
                    normalizedRating = 1
                }
            });
            if (Challenge.Challenges.Today is { } today)
                AI.Letters.Note(game, new MailChallengeHouseSubmitted { challengeHouseDefId = today.GetChallengeHouseId() },
                    today.GetChallengeHouseId(), today);
            LettersPanel.Open(game, view);
        },
        ["secret word"] = static (_, _) => SecretWordCard.Open(),
        ["race stall"] = StoreItemRaceSetCellExt.Open,
        ["race result"] = (game, view) =>
            Panel.Open<UIRaceLeaderboardView>("race/result",
                panel => panel.Initialize(game, view, LiveEventDef.GetActive()!.id, RacePreview.Standing(game))),
        ["school"] = static (_, view) =>
            view.ViewEventMergeEventViewOpen?.Invoke(EventDataPool.instance.GetViewEventMergeEventViewOpenData()),
        ["story choice"] = static (game, view) =>
            Panel.Open<StoryChoiceOverlay>("story/choice", panel => panel.Initialize(game, view, new StoryChoiceOverlay.StoryChoiceData(
            "Story/HollowGreenhouse/Title", "MamaBearStoryUnitTemplate", DialogEmotions.Idea, "Story/HollowGreenhouse/2",
            "Story/HollowGreenhouse/ChooseBlue", null, null, "Story/HollowGreenhouse/ChooseYellow", LootChest.ChestHoney(5), null))),
        ["school busy"] = static (_, view) =>
            view.ViewEventMergeEventViewOpen?.Invoke(EventDataPool.instance.GetViewEventMergeEventViewOpenData()),
        ["school bubble"] = static (_, view) => OpenSchool(view, "Bowl", MergeItemStatus.Bubble),
        ["school bell"] = static (_, view) => OpenSchool(view, "Bell1"),
        ["school coins"] = static (_, view) => OpenSchool(view, "CoinChest"),
        ["school shop"] = static (_, _) => OpenSchoolShop(isLastChance: false),
        ["school shop last chance"] = static (_, _) => OpenSchoolShop(isLastChance: true),
        ["school spoons"] = static (game, _) => OpenSpoons(game),
        ["school cake"] = static (_, _) =>
            UIMergeItemInfoViewExt.Open(GameModes.instance!.houseGame, MBItemTemplate.GetById("FlourMBItemTemplate")!),
        ["school crate"] = static (_, _) =>
            UIMergeItemInfoViewExt.Open(GameModes.instance!.houseGame, MBItemTemplate.GetById("CrateMBItemTemplate")!),
        ["event garden"] = static (game, view) => EventGardenPanel.Open(game, view),
        ["event prizes"] = static (game, view) =>
            EventPrizePanel.Open(game, view, LiveEventDef.GetActive(), ScriptLocalization.EventGarden.Over,
                EventGoals.In(LiveEventDef.GetActive())),
        ["event garden inside"] = static (game, _) => EventGarden.Enter(game),
        ["greenhouse"] = static (_, _) => Greenhouse.Enter(),
        ["greenhouse later"] = static (_, _) =>
        {
            CoreGameAI ai = Greenhouse.Enter()!.Ai;
            ai.context.Game.GrantLoot(LootChest.ChestGold(new IdleNum(4e6)), AnalyticsSource.StartGrant);
            foreach (CropFloorDef crop in CropBeds.Defs(ai.context.Game))
            {
                ai.GetAISubController<CropAISubController>()!.ConsumeCostAndUnlockCrop(crop.defId);
                for (int lvl = 0; lvl < 12; lvl++)
                    ai.GetAISubController<CropAISubController>()!.ConsumeCostToLvlUpCrop(crop.defId);
            }
            for (int table = 1; table < 3; table++)
                ai.GetAISubController<TableAISubController>()!.ConsumeCostAndUnlockTable(table);
        },
        ["mama"] = static (_, _) => Greenhouse.Enter()!.OpenPresents(),
        ["yard"] = static (_, view) => GoTo(view, GameViewState.YardGame),
        ["yard full"] = static (_, view) => GoTo(view, GameViewState.YardGame),
        ["yard next"] = static (_, view) =>
        {
            GoTo(view, GameViewState.YardGame);
            GameModes.instance!.yardGameView!.ViewEventYardPrestigeRequested?.Invoke(
                EventDataPool.instance.GetViewEventYardPrestigeRequestedData());
        },
        ["houses"] = static (_, view) => GoTo(view, GameViewState.HouseGame),
        ["new rooms"] = static (_, view) =>
        {
            GameModes.instance!.houseGame.SetPlayerStat(PlayerStat.GardenMainChapter, 1);
            GameModes.instance.houseGameView!.SetDisplayHouseCategory(HouseCategory.Ours, ignoreLock: true);
            GoTo(view, GameViewState.HouseGame);
        },
        ["pet at home"] = static (game, view) =>
        {
            GoToOwnRoom(view);
            HouseGameView houses = GameModes.instance!.houseGameView!;
            houses.ViewEventHouseUnitInstanceCreateRequested?.Invoke(
                EventDataPool.instance.GetViewEventHouseUnitInstanceCreateRequestedData(
                houses.GetHouseType(), game.petManager.GetAllPets()[0].templateId, Houses.RoomSpace.Start(HouseDecorType.FloorItem),
                System.Numerics.Vector2.One));
        },
        ["bath"] = static (_, view) =>
            Furnish(view, ("BathtubFItem", 1.1f, -2.9f), ("BedBerryFItem", 2.7f, -2.9f), ("LittleTreeFItem", 1.9f, -2.9f)),
        ["tables"] = static (_, view) =>
            Furnish(view, ("DresserFItem", 0.5f, -2.3f), ("PianoFItem", 1.6f, -2.3f), ("SewingTableFItem", 2.65f, -2.3f),
                ("TrunkSunFItem", 3.4f, -2.5f), ("TeaTableFItem", 1.1f, -3f),
            ("TulipsAcc", 0.5f, -1.25f), ("CandleAcc", 1.6f, -1.42f), ("CakeAcc", 2.8f, -1.88f), ("BooksAcc", 3.4f, -2.1f),
            ("TeapotAcc", 1.2f, -2.73f), ("RadioAcc", 2.3f, -1.2f)),
        ["challenge"] = static (_, view) =>
        {
            GoTo(view, GameViewState.HouseGame);
            GameModes.instance!.houseGameView!.SetDisplayHouseCategory(HouseCategory.Event, ignoreLock: true);
        },
        ["challenge room"] = static (_, view) =>
        {
            GoTo(view, GameViewState.HouseGame);
            GameModes.instance!.houseGameView!.SetDisplayHouseCategory(HouseCategory.Event, ignoreLock: true);
        },
        ["challenge result"] = static (_, _) =>
        {
            HouseChallengeDef today = Challenge.Challenges.Today!;
            Panel.Open<UIChallengeResultView>("challenge/result",
                panel => panel.Initialize(GameModes.instance!.houseGame, GameModes.instance.houseGameView!, new ChallengeHouseResult
                {
                    eventId = HouseChallengeEventDef.GetCurActive()!.id,
                    challengeHouseId = today.GetChallengeHouseId(),
                    house = Challenge.RoomsOfOthers.Furnish(today, "bear-7"),
                    normalizedRating = 0.92f,
                }));
        },
        ["challenge box"] = static (_, _) =>
            GameModes.instance!.houseGameView!.ViewEventChallengeGachaRoll?.Invoke(
                EventDataPool.instance.GetViewEventChallengeGachaRollData()),
        ["challenge box list"] = static (_, _) =>
            UIChallengeGachaInfoViewExt.Open(GameModes.instance!.houseGame!, GameModes.instance.houseGameView!),
        ["festival"] = static (_, view) =>
            view.ViewEventFestivalEventViewOpen?.Invoke(EventDataPool.instance.GetViewEventFestivalEventViewOpenData(isLastChance: false)),
        ["festival last chance"] = static (_, view) =>
            view.ViewEventFestivalEventViewOpen?.Invoke(EventDataPool.instance.GetViewEventFestivalEventViewOpenData(isLastChance: true)),
        ["decor_shop"] = static (_, view) => OpenDecorShop(view),
        ["decor_shop floor"] = static (_, view) => OpenDecorShop(view, "PlanksWalnutFloorHDecorTemplate"),
        ["decor_shop wall"] = static (_, view) => OpenDecorShop(view, "HeartsLilacWallHDecorTemplate"),
    };

    /// <summary>Back to the garden, from wherever a preview has led.</summary>
    public static void GoHome() => GameModes.instance?.Show(GameViewState.GardenGame);

    public static string[] Names() => [.. all.Keys.Order()];

    /// <summary>Lets happen what the panel is about.</summary>
    public static void Prepare(string name)
    {
        if (GameModes.instance is { gardenGameView: not null } modes && before.TryGetValue(name, out Action<GardenGame>? prepare))
            prepare(modes.gardenGame);
    }

    public static void Open(string name)
    {
        Prepare(name);
        OpenPrepared(name);
    }

    /// <summary>As a player opens it, for measurements.</summary>
    public static void OpenPrepared(string name)
    {
        if (GameModes.instance is not { gardenGameView: { } view } modes)
            Log.Error("[PanelPreviews] There is no garden to open it over.");
        else if (all.TryGetValue(name, out Action<GardenGame, GardenGameView>? open))
            open(modes.gardenGame, view);
        else
            Log.Error($"[PanelPreviews] There is no \"{name}\", only {string.Join(", ", Names())}.");
    }
}
