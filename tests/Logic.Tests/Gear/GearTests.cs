/*
 * Checks what gear, clothes, streaks, presents and invited neighbours do to the player's items,
 * the income and the walking speed. The constructor loads the rules and the game data and then a
 * new player without any views, and the tests act on that game directly or through its
 * sub-controllers. GardenIncome keeps its results, so tests that change something behind its back
 * call Invalidate or FollowWearables before they read it again.
 */
using Lantern;
using Tolvane;
using Tolvane.Merrowdale.AI;
using Tolvane.Merrowdale.Core;
using Tolvane.Merrowdale.Income;
using Tolvane.Merrowdale.Loot;
using Tolvane.Merrowdale.Model;
using Tolvane.Merrowdale.Renovation;
using Tolvane.Merrowdale.Streak;
using Tolvane.Merrowdale.Template;
using Tolvane.Merrowdale.View;

namespace Merrowdale.Tests.Gears;

public sealed class GearTests : IDisposable
{
    private readonly GameClock clock = new(new DateTimeOffset(2026, 3, 1, 9, 0, 0, TimeSpan.Zero));
    private readonly PlayerData player = new();
    private readonly GameModes modes;
    private readonly GardenGame game;

    /// <summary>
    /// The order matters: the module and the tables must be in place before the game is created and
    /// the player loaded. Both avatars are made here because the tests put gear on them by index.
    /// </summary>
    public GearTests()
    {
        LogicModule.Use(typeof(GardenIncome).Assembly);
        LoadedData.LoadFolder(Path.Combine(GameContent.FindFolder(), "gamedata"));
        modes = new GameModes();
        modes.Load(player);
        game = modes.gardenGame;
        game.avatarManager.you = Avatar.CreateRandom("YouAvatarUnitTemplate");
        game.avatarManager.partner = Avatar.CreateRandom("PartnerAvatarUnitTemplate");
    }

    public void Dispose() => clock.Dispose();

    [Fact]
    public void Only_gear_that_no_bear_wears_is_used_up_for_upgrades_and_crafting()
    {
        GearGardenAISubController feature = modes.gardenGameAI.GetAISubController<GearGardenAISubController>()!;
        Gear hat = game.CreateNewGear("StrawHatGearTemplate"), worn = game.CreateNewGear("StrawHatGearTemplate"),
            crown = game.CreateNewGear("FlowerCrownGearTemplate");
        game.EquipGear(1, worn.gid, GearSlot.Head);
        long pattern = game.CreateNewBlueprint("GoldenStrawHatGearTemplate").gid;
        Assert.True(game.IsCanCraftBlueprint(pattern));

        // Neither a worn piece nor the hat itself may be used up for the hat. The upgrade then
        // does nothing: the level stays 0 and all three pieces for the head still exist.
        feature.LvlUpGear(hat.gid, [worn.gid, hat.gid]);
        Assert.Equal((0, 3), (hat.lvl, game.gearManager.GetGidsBySlot(GearSlot.Head).Count(gid => game.gearManager.GetGear(gid) != null)));
        // The other way round it works: a worn piece may be improved, and the unworn hat is used
        // up. The gain may show as experience or as a level, so either is accepted.
        feature.LvlUpGear(worn.gid, [hat.gid]);
        Assert.True(worn.xp > IdleNum.zero || worn.lvl > 0);
        Assert.Null(game.gearManager.GetGear(hat.gid));

        // The pattern needs a straw hat, and the only one left is being worn.
        Assert.False(game.IsCanCraftBlueprint(pattern));
        // Refused as a whole while one ingredient is worn. That the crown was not lost either
        // shows below, where it is used again.
        Assert.Null(feature.CraftBlueprint(pattern, [worn.gid, crown.gid]));
        game.EquipGear(1, Avatar.NoGear, GearSlot.Head);
        // Both ingredients were made at the lowest level, so a crafted piece above level 0 shows
        // that the crown's levels are carried over.
        game.LevelUpGear(crown.gid, newLvl: 10, IdleNum.zero);
        Gear golden = feature.CraftBlueprint(pattern, [worn.gid, crown.gid])!;
        Assert.Equal("GoldenStrawHatGearTemplate", golden.templateId);
        Assert.True(golden.lvl > 0);
        // The crafted piece is the only one left for the head, so both ingredients are gone.
        Assert.Equal([golden.gid], game.gearManager.GetGidsBySlot(GearSlot.Head));
        Assert.Null(game.gearManager.GetGear(crown.gid));
        Assert.Equal(["GoldenStrawHatGearTemplate"], game.gearManager.unseenGearTemplateIds);
    }

    [Fact]
    public void Gear_that_the_catalogue_no_longer_knows_is_kept_and_not_shown()
    {
        Gear hat = game.CreateNewGear("StrawHatGearTemplate"), gone = game.CreateNewGear("StrawHatGearTemplate");
        game.EquipGear(0, gone.gid, GearSlot.Head);
        // Renamed only after it was created and put on, since an id missing from the catalogue
        // could not take that way. This gives the state of a save whose gear has left the tables.
        gone.templateId = "LastYearsHatGearTemplate";
        Assert.Equal([hat.gid], Wearables.Known(game, GearSlot.Head));

        var place = new GameObject("Place").AddComponent<AvatarGearSlotView>();
        (place.gearSlot, place.unequippedPanel, place.equippedPanel) = (GearSlot.Head, new GameObject("Free"), new GameObject("Taken"));
        AvatarGearSlotViewExt.Initialize(game, null!, place, game.avatarManager.GetByIndex, 0);
        // The place looks free although the unknown hat is still worn there.
        Assert.Equal((true, false), (place.unequippedPanel.ActiveSelf, place.equippedPanel.ActiveSelf));
        game.EquipGear(0, hat.gid, GearSlot.Head);
        // Putting another hat in its place takes the unknown one off but must not delete it.
        Assert.NotNull(game.gearManager.GetGear(gone.gid));
    }

    [Fact]
    public void The_first_gear_and_clothes_are_given_once_also_to_players_who_have_opened_boxes_before()
    {
        // What the boxes contain is not fixed, so the pieces are counted afterwards and the gift
        // is measured as a difference of 5.
        game.GrantLoot(LootChest.ChestLootbox("MediumGearLootboxTemplate", 3), AnalyticsSource.Lootbox_Open);
        game.GrantLoot(LootChest.ChestOutfitShard("HdGardenerOutfitTemplate", 3), AnalyticsSource.Lootbox_Open);
        int found = game.gearManager.CountEquipment();
        GearCustomizeViewExt.GiveFirst(game);
        OutfitCustomizeViewExt.GiveFirst(game);
        Assert.Equal(found + 5, game.gearManager.CountEquipment());

        // Without any gear left, a second gift would show as a count above 0.
        game.RemoveEquipementByIds([.. Wearables.GearSlots.SelectMany(game.gearManager.GetGidsBySlot)]);
        var later = new GameModes();
        // Going through the serializer proves that the gift is remembered in the save and not only
        // in the running game.
        later.Load(SerializerUtil.Deserialize<PlayerData>(SerializerUtil.Serialize(player))!);
        GearCustomizeViewExt.GiveFirst(later.gardenGame);
        OutfitCustomizeViewExt.GiveFirst(later.gardenGame);
        Assert.Equal(0, later.gardenGame.gearManager.CountEquipment());
        // Of the three shards granted above, two remain beside level 0. The other two outfits come
        // from the gift alone and have no shards.
        Assert.Equal([("BdGardenerOutfitTemplate", 0, 0), ("HdGardenerOutfitTemplate", 0, 2), ("HnGardenerOutfitTemplate", 0, 0)],
            later.gardenGame.outfitManager.outfits.Values.Select(static o => (o.templateId, o.lvl, o.shards)).Order());
    }

    /// <summary>Every effect that the tables can give a hat works while the hat is worn, and only then.</summary>
    [Fact]
    public void Every_effect_of_a_hat_works_while_it_is_worn()
    {
        string crop = game.Template.cropFloorDefs[0].defId;
        Floor floor = game.floorManager.GetOrAddFloor(crop);
        (floor.lvl, floor.staffId, floor.staffCount) = (24, "MapleStaffUnitTemplate", 1);
        // Walking speeds are read from units, so a gardener and the partner have to stand in the
        // garden. The income is computed from the floor's level and staff.
        Unit gardener = game.GetUnit(modes.gardenGameAI.CreateNewStaff(crop, floor.staffId, "PlacementStaff0", ""))!;
        Unit partner = game.GetUnit(modes.gardenGameAI.CreateNewAvatar("PartnerAvatarUnitTemplate", "PlacementAvatar0"))!;
        Gear hat = game.CreateNewGear("StrawHatGearTemplate");
        GearTemplate template = GearTemplate.GetById(hat.templateId)!;

        double Income() => GardenIncome.Of(game).Rate.Standard();
        double Walk() => game.GetMoveSpeed(gardener);
        double Stroll() => game.GetMoveSpeed(partner);

        // Changing gear does not refresh the income by itself here, so it is told to follow. The
        // speeds are asked from the game each time.
        void Wear(long gid)
        {
            game.EquipGear(0, gid, GearSlot.Head);
            GardenIncome.Of(game).FollowWearables();
        }

        double bare = Income();
        Wear(hat.gid);
        Assert.True(Income() > bare);
        // Each row names an effect, whom it applies to (a crop, a type of worker, a gardener or
        // nobody in particular) and the value that must rise. The secondary speeds are measured by
        // the income, as they do not show in the walk.
        foreach ((SpecType kind, string? of, Func<double> felt) in new (SpecType, string?, Func<double>)[]
        {
            (SpecType.PlantProfitMul, crop, Income), (SpecType.WorkerTypeGoodTipChance, "Kind", Income),
            (SpecType.WorkerTypePerfectTipChance, "Kind", Income),
            (SpecType.WorkerTypeInstantChance, "Kind", Income), (SpecType.WorkerTypePrimaryMvSpd, "Kind", Walk),
            (SpecType.WorkerTypeSecondaryMvSpd, "Kind", Income),
            (SpecType.GardenerGoodTipChance, floor.staffId, Income), (SpecType.GardenerPrimaryMvSpd, floor.staffId, Walk),
            (SpecType.GardenerSecondaryMvSpd, floor.staffId, Income),
            (SpecType.AvatarPrimaryMvSpd, null, Stroll),
        })
        {
            // The hat raises all gold even without its secondary effects, so first measure the value without them.
            template.secondaryEfx = null;
            Wear(hat.gid);
            double plain = felt();
            // The effects are exchanged only while the hat is off, so that each Wear is a real
            // change for the income to follow.
            Wear(Avatar.NoGear);

            template.secondaryEfx = [new LootChest(kind, new IdleNum(0.5), of)];
            Wear(hat.gid);
            // Asks for more than 5 percent, so rounding cannot pass as an effect: a plain value of
            // 200 has to exceed 210.
            Assert.True(felt() > plain * 1.05, $"{kind}: {plain} stays {felt()}");
            Wear(Avatar.NoGear);
        }
        // The effects belong to the catalogue's template and not to this one hat, so the last
        // trial effect is removed.
        template.secondaryEfx = null;
    }

    [Fact]
    public void Clothes_and_daily_streaks_and_presents_raise_the_gold_income()
    {
        const string Hat = "HdGardenerOutfitTemplate";
        // The hat itself raises the value of carrots, so the income of another floor is measured.
        string floor = game.Template.cropFloorDefs[1].defId;
        game.floorManager.GetOrAddFloor(floor).lvl = 24;
        game.outfitManager.GetOrCreate(Hat).lvl = 0;
        // The bonuses add up: each row is measured against the income with the earlier ones still
        // active, so every one must raise it further.
        foreach ((string promise, Action keep) in new (string, Action)[]
        {
            ("clothes", () => game.EquipOutfit(0, GearSlot.Head, Hat)), ("days in a row", () => DailyStreak.Visit(game)),
            ("a present", () => SharedPerks.Begin(game, PerkTemplate.GetTemplateById("PaintSharedPerkTemplate")!)),
        })
        {
            // Drops the remembered result before each reading. Without this, the second reading
            // could repeat the first and hide the bonus.
            GardenIncome.Of(game).Invalidate();
            IdleNum before = GardenIncome.Of(game).Delivery(floor);
            keep();
            GardenIncome.Of(game).Invalidate();
            Assert.True(GardenIncome.Of(game).Delivery(floor) > before, promise);
        }
    }

    [Fact]
    public void Invited_neighbours_raise_the_income_for_half_an_hour_and_then_need_a_rest()
    {
        AvatarGardenAISubController feature = modes.gardenGameAI.GetAISubController<AvatarGardenAISubController>()!;
        string floor = game.Template.cropFloorDefs[0].defId;
        // At a high level the floor earns enough for a neighbour's bonus of a few percent to show despite rounding.
        game.floorManager.GetOrAddFloor(floor).lvl = 24;
        GardenIncome.Of(game).Invalidate();
        IdleNum alone = GardenIncome.Of(game).Delivery(floor);

        feature.GeneratePossibleNeighbors();
        Neighbor[] pairs = game.avatarManager.neighborChoices!.choices!;
        Assert.Equal(3, pairs.Length);
        // Starts as an empty text and not as null, so that the check for null fails if the
        // callback is never called.
        string? error = "";
        feature.InviteNeighbor(pairs[0].neighborId, e => error = e);
        Assert.Null(error);
        Assert.True(GardenIncome.Of(game).Delivery(floor) > alone);
        // A second invitation must fail while the first neighbour is still there.
        feature.InviteNeighbor(pairs[0].neighborId, e => error = e);
        Assert.NotNull(error);

        // Half an hour is 1800 seconds: at 1799 the neighbour is still there, and 2 seconds later,
        // at 1801, gone. The clock and the elapsed time passed to the update move together, so the
        // test holds whichever of them the feature uses.
        clock.Now = clock.Now.AddSeconds(1799);
        feature.OnUpdateFourFPS(1799);
        Assert.NotNull(game.avatarManager.invNeighbor);
        clock.Now = clock.Now.AddSeconds(2);
        feature.OnUpdateFourFPS(2);
        Assert.Null(game.avatarManager.invNeighbor);
        // Read without Invalidate, so the end of the visit must itself refresh the income.
        Assert.Equal(alone, GardenIncome.Of(game).Delivery(floor));
        // The choices are still listed during the rest, but inviting one of them is refused with
        // this text key.
        feature.InviteNeighbor(game.avatarManager.neighborChoices!.choices![0].neighborId, e => error = e);
        Assert.Equal("Neighbor/NotNow", error);
    }
}
