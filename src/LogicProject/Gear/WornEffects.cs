using System.Globalization;
using System.Runtime.CompilerServices;
using Tolvane.Merrowdale.Race;

namespace Tolvane.Merrowdale.Model;

/// <summary>
/// Effects of everything that the player's two bears wear, summed up by kind. Clothes that belong to the current race have additional
/// effects; in an event's garden, only these count. The sums are cached, because each walking unit reads them several times a second.
/// </summary>
internal sealed class WornEffects
{
    private static readonly ConditionalWeakTable<AvatarManager, WornEffects> all = [];

    private readonly Dictionary<(SpecType Kind, string Of), IdleNum> sums = [], ofRace = [];
    private int worn;

    /// <summary>
    /// Sum of all worn effects of a kind that have the same target: a crop, a gardener or a kind of gardener (dropType), or a chapter
    /// (dropLvl). Without a target, returns the sum of those that have none.
    /// </summary>
    internal static IdleNum Sum(BaseGame game, SpecType kind, string? dropType, long dropLvl) =>
        (Events.EventGarden.IsEventGarden(game) ? Of(game).ofRace : Of(game).sums).TryGetValue((kind, dropType ?? Chapter(dropLvl)),
            out IdleNum sum) ? sum : IdleNum.zero;

    internal static double Sum(BaseGame game, SpecType kind, string? dropType = null) => Sum(game, kind, dropType, -1).Standard();

    /// <summary>Text for an effect, with the crop, gardener or chapter to which it applies.</summary>
    internal static string Describe(LootChest effect)
    {
        int percent = (int)Math.Round(effect.dropCount.Standard() * 100);
        if (effect.specType == SpecType.PlantProfitMul)
            return new StringParamLoc("Outfit/CropGold", CropTemplate.GetCropById(effect.dropType)?.name ?? "", percent);
        string text = new StringParamLoc(TermOf(effect.specType), percent);
        object? of = effect switch
        {
            { dropType: { } gardenerId } => UnitTemplate.GetUnitById(gardenerId)!.name,
            { prop1: { } category } => CommonUtil.LString("StaffCategory/" + category),
            { dropLvl: >= 0 } => new StringParamLoc("Word/Chapter", effect.dropLvl + 1),
            _ => null,
        };
        return of == null ? text : new StringParamLoc("Word/Named", of, text);
    }

    private static string TermOf(SpecType kind) => kind switch
    {
        SpecType.AvatarGoodTipChance or SpecType.AvatarGoodTipChanceByChap => "Outfit/DoubleHoney",
        SpecType.AvatarPerfectTipChance => "Outfit/TripleHoney",
        SpecType.AvatarInstantChance => "Outfit/NoRest",
        SpecType.WorkerTypeGoodTipChance or SpecType.GardenerGoodTipChance => "Outfit/GoodTip",
        SpecType.WorkerTypePerfectTipChance => "Outfit/PerfectTip",
        SpecType.WorkerTypeInstantChance => "Outfit/AtOnce",
        SpecType.AvatarSecondaryMvSpd or SpecType.AvatarSecondaryMvSpdByChap or SpecType.WorkerTypeSecondaryMvSpd
            or SpecType.GardenerSecondaryMvSpd => "Outfit/Carry",
        _ => "Outfit/Speed",
    };

    /// <summary>Updates the sums if the worn pieces, their levels or the current race have changed; returns whether they have.</summary>
    internal static bool Follow(BaseGame game)
    {
        WornEffects effects = Of(game);
        int now = Fingerprint(game);
        if (now == effects.worn)
            return false;
        effects.worn = now;
        effects.sums.Clear();
        effects.ofRace.Clear();
        foreach (Avatar avatar in BearsOf(game))
            effects.AddAll(game, avatar);
        if (Races.Running(game) is { } race)
            foreach (LootChest effect in RacePerks.Effects(game, race))
            {
                Add(effects.sums, effect);
                Add(effects.ofRace, effect);
            }
        return true;
    }

    /// <summary>Returns the cached sums; creates them on first use.</summary>
    private static WornEffects Of(BaseGame game)
    {
        if (all.TryGetValue(game.avatarManager, out WornEffects? effects))
            return effects;
        all.Add(game.avatarManager, effects = new WornEffects());
        Follow(game);
        return effects;
    }

    private static Avatar[] BearsOf(BaseGame game) => [.. new[] { game.avatarManager.you, game.avatarManager.partner }.OfType<Avatar>()];

    private static int Fingerprint(BaseGame game) =>
        HashCode.Combine(Fingerprint(game, game.avatarManager.you), Fingerprint(game, game.avatarManager.partner), Races.Running(game));

    private static int Fingerprint(BaseGame game, Avatar? avatar)
    {
        if (avatar == null)
            return 0;
        var hash = new HashCode();
        foreach (GearSlot slot in Wearables.GearSlots)
            if (avatar.GetGearBySlot(game, slot) is { } gear)
                hash.Add((gear.gid, gear.lvl));
        foreach (GearSlot slot in Wearables.OutfitSlots)
            if (avatar.GetOutfitInstanceBySlot(game, slot) is { } outfit)
                hash.Add((outfit.templateId, outfit.lvl));
        return hash.ToHashCode();
    }

    private void AddAll(BaseGame game, Avatar avatar)
    {
        foreach (GearSlot slot in Wearables.GearSlots)
            if (avatar.GetGearBySlot(game, slot) is { } gear && GearTemplate.GetById(gear.templateId) is { } template)
            {
                Add(sums, template.GetPrimaryEfx(gear.lvl));
                foreach (LootChest effect in template.secondaryEfx ?? [])
                    Add(sums, effect);
            }
        foreach (GearSlot slot in Wearables.OutfitSlots)
            if (avatar.GetOutfitInstanceBySlot(game, slot) is { } outfit && OutfitTemplate.GetById(outfit.templateId) is { } template)
            {
                Add(sums, template.GetPrimaryEfx(outfit.lvl));
                foreach (LootChest effect in OutfitTemplateExt.GetSecondaryEfx(template, outfit.lvl))
                    Add(sums, effect);
            }
    }

    private static void Add(Dictionary<(SpecType, string), IdleNum> sums, LootChest effect)
    {
        (SpecType, string) key = (effect.specType, effect.dropType ?? effect.prop1 ?? Chapter(effect.dropLvl));
        sums[key] = sums.TryGetValue(key, out IdleNum sum) ? sum + effect.dropCount : effect.dropCount;
    }

    private static string Chapter(long index) => index < 0 ? "" : index.ToString(CultureInfo.InvariantCulture);
}
