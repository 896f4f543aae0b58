using Tolvane.Merrowdale.Income;

namespace Tolvane.Merrowdale.Floors;

/// <summary>The three gardeners offered for a new floor: two are free, the third costs a tea break or gems.</summary>
internal static class GardenerOffers
{
    private const string NewFaces = "GardenerReroll", NewFacesCount = "RerollCount";
    private const double LegendaryChance = 0.06;
    private const int LegendaryGems = 60, AtTheDoor = 3;

    /// <summary>
    /// Why a gardener isn't offered for a floor. If this concerns all gardeners of a rarity, those with the lowest value are offered.
    /// </summary>
    private const int IsElsewhere = 1, ShownBefore = 2, IsHere = 3;

    internal static readonly string[] First = ["MapleStaffUnitTemplate", "JuniperStaffUnitTemplate", "CloverStaffUnitTemplate"];

    internal static LootChoice[] Draw(GardenGame game, string floorId, IReadOnlyCollection<string> notThese)
    {
        if (game.Template.GetFloorIndex(floorId) == 1 && game.playerStatsManager.GetPlayerStat(PlayerStat.GardenersPicked, 0) == 0)
            return [.. First.Select(id => Free(floorId, id))];
        Dictionary<string, int> taken = Taken(game, floorId, notThese);
        StaffUnitTemplate one = Pick(game, taken, game.rng.Range(0f, 1f) < Rules.RareChance, null);
        StaffUnitTemplate two = Pick(game, taken, game.rng.Range(0f, 1f) < Rules.RareChance, one);
        return [Free(floorId, one.templateId), Free(floorId, two.templateId), Treat(game, floorId, taken)];
    }

    /// <summary>
    /// Called when the season pass has brought a gardener: opens the choice of gardeners for the floor that earns most. If the player
    /// doesn't choose the new gardener there, it is offered again for each later floor.
    /// </summary>
    internal static void Introduce(GardenLogicContext context, string staffId)
    {
        GardenGame game = context.Game;
        if (context.View is not { } view || BestFloor(game) is not { } floorId || IsAtWork(game, staffId))
            return;
        game.SetFloorStaffChoices(floorId, Draw(game, floorId, []));
        View.GardenerLootChoiceSelectViewExt.Open(game, view, floorId);
    }

    /// <summary>
    /// Called when a floor has got a gardener. The season's gardener is offered for each floor until then: replaces it in the offers that
    /// still wait at other floors, so that it works on one floor only.
    /// </summary>
    internal static void Withdraw(GardenGame game, string staffId)
    {
        if (UnitTemplate.GetUnitById(staffId) is not LegendaryStaffUnitTemplate)
            return;
        foreach (Floor floor in game.floorManager.floors.Values)
            if (floor.staffChoice is [var one, var two, var treat] && treat.GetCostCount() == 0 && Who(treat) == staffId)
                game.SetFloorStaffChoices(floor.floorId, [one, two, Treat(game, floor.floorId, Taken(game, floor.floorId, []))]);
    }

    /// <summary>The gardener whom a card offers.</summary>
    internal static string Who(LootChoice card) => card.GetReward(0)?.dropType ?? "";

    /// <summary>All gardeners who work on a floor, wait to be chosen for one, or were shown last.</summary>
    private static Dictionary<string, int> Taken(GardenGame game, string floorId, IReadOnlyCollection<string> notThese)
    {
        var taken = new Dictionary<string, int>();
        foreach (Floor floor in game.floorManager.floors.Values)
            foreach (string gardener in (floor.staffChoice ?? []).Select(Who).Append(floor.staffId ?? ""))
                taken[gardener] = IsElsewhere;
        foreach (string shown in notThese)
            taken[shown] = ShownBefore;
        taken[game.floorManager.GetFloor(floorId)?.staffId ?? ""] = IsHere;
        return taken;
    }

    private static bool IsAtWork(GardenGame game, string staffId) => game.floorManager.floors.Values.Any(floor => floor.staffId == staffId);

    private static string? BestFloor(GardenGame game)
    {
        (string? best, IdleNum most) = (null, IdleNum.zero);
        foreach (ref readonly FloorWork work in GardenIncome.Of(game).Works)
            if (work.IsOpen && work.Value * (work.Staff / work.RoundSec) is var brings && brings > most)
                (best, most) = (work.Def.defId, brings);
        return best;
    }

    /// <summary>
    /// Replaces gardeners that are no longer in the catalogue, whether they work on the floor or are offered for it. An open floor without
    /// a gardener always gets three offers, even if another version of the logic module saved it without any.
    /// </summary>
    internal static void ReplaceMissing(GardenGame game, Floor floor)
    {
        if (!string.IsNullOrEmpty(floor.staffId) && IsMissing(floor.staffId))
            floor.staffId = null;
        bool isAsked = floor.staffChoice != null || View.NextPurchase.IsVacant(game, floor.floorId);
        if (isAsked && (floor.staffChoice is not { Length: AtTheDoor } choices
            || choices.Any(static choice => IsMissing(choice.GetReward(0)?.dropType))))
            game.SetFloorStaffChoices(floor.floorId, Draw(game, floor.floorId, []));

        static bool IsMissing(string? staffId) => UnitTemplate.GetUnitById(staffId) is not StaffUnitTemplate;
    }

    /// <summary>Price in gems for replacing the three offers by new ones. It rises with each purchase in the same garden.</summary>
    internal static LootChest NewFacesGems(GardenGame game) =>
        LootChest.ChestGems(BoostRow.All[NewFaces].GemCost * (1 + game.persistVarsManager.GetVar(NewFacesCount, 0)));

    internal static bool AreNewFacesTea(GardenGame game) => TeaBreak.CanHave(game, NewFaces);

    /// <summary>Whether the player has not yet paid gems for new offers in this garden.</summary>
    internal static bool AreFirstGems(GardenGame game) => game.persistVarsManager.GetVar(NewFacesCount, 0) == 0;

    /// <summary>Pays for new offers: with a tea break if one is available, otherwise with gems.</summary>
    internal static void PayNewFaces(GardenLogicContext context, string floorId, Action<bool> done)
    {
        GardenGame game = context.Game;
        bool isTea = AreNewFacesTea(game);
        Payment.Pay(context, isTea ? TeaBreak.Price(NewFaces) : NewFacesGems(game), AnalyticsSource.Floor_ChooseGardener, floorId, error =>
        {
            if (error == null && !isTea)
                game.persistVarsManager.SetVar(NewFacesCount, game.persistVarsManager.GetVar(NewFacesCount, 0) + 1);
            done(error == null);
        });
    }

    private static StaffUnitTemplate Pick(GardenGame game, Dictionary<string, int> taken, bool isRare, StaffUnitTemplate? other)
    {
        // Avoid offering the same gardener twice, or two rare gardeners with the same kind of bonus: the player should have a real choice.
        StaffUnitTemplate picked = Graduates.AtTheDoor(game, taken) ?? (isRare
            ? Any<RareStaffUnitTemplate>(game, taken, t => t != other,
                t => other is not RareStaffUnitTemplate || t.GetType() != other.GetType())
            : Any<CommonStaffUnitTemplate>(game, taken, t => t != other));
        taken[picked.templateId] = IsHere;
        return picked;
    }

    private static LootChoice Treat(GardenGame game, string floorId, Dictionary<string, int> taken)
    {
        if (BattlePassGardenAISubControllerExt.GetAvailableLegendaryGardeners(game) is { } company && !IsAtWork(game, company))
            return Free(floorId, company);
        bool isLegendary = game.gardenLvl >= 1 && game.rng.Range(0f, 1f) < LegendaryChance;
        StaffUnitTemplate guest = isLegendary
            ? Any<LegendaryStaffUnitTemplate>(game, taken, static _ => true)
            : Any<EpicStaffUnitTemplate>(game, taken, t => HiddenGems.MayAsk(game, t));
        HiddenGems.Asks(game, guest);
        LootChest gems = LootChest.ChestGems(isLegendary ? LegendaryGems : BoostRow.All["GardenerTreat"].GemCost);
        return new LootChoice([LootChest.ChestChooseGardener(floorId, guest.templateId)],
            isLegendary ? [gems] : [TeaBreak.Price("GardenerTreat"), gems]);
    }

    /// <summary>
    /// Picks a random gardener who passes <paramref name="mayCome"/>. Prefers those who are least taken and pass
    /// <paramref name="isLiked"/>.
    /// </summary>
    private static StaffUnitTemplate Any<T>(GardenGame game, Dictionary<string, int> taken, Func<T, bool> mayCome,
        Func<T, bool>? isLiked = null)
        where T : StaffUnitTemplate
    {
        List<T> all = [.. UnitTemplate.GetStaffUnitTemplateIds().Select(UnitTemplate.GetUnitById).OfType<T>()
            .Where(t => t.fromMainChapter <= game.gardenLvl && mayCome(t))];
        int least = all.Min(t => taken.GetValueOrDefault(t.templateId));
        List<T> free = [.. all.Where(t => taken.GetValueOrDefault(t.templateId) == least)],
            liked = [.. free.Where(t => isLiked?.Invoke(t) != false)];
        List<T> asked = liked.Count > 0 ? liked : free;
        return asked[game.rng.Range(0, asked.Count)];
    }

    private static LootChoice Free(string floorId, string staffId) => new(LootChest.ChestChooseGardener(floorId, staffId));
}
