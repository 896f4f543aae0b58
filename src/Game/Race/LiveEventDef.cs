namespace Tolvane.Merrowdale.Template;

public enum LiveEventType
{
    RacePublicService = 0, RaceMermaid = 1, RaceAlice = 2, RaceWedding = 3, RaceMagicGirl = 4, RaceMasquerade = 5, RacePunk = 6,
    RaceFairy = 7, RaceSchool = 8,
    RaceFantasy = 9, RaceKpop = 10, RaceBeautyBeast = 11, RaceJapanOld = 12, RaceSherlock = 13, RaceThirties = 14, RaceAngel = 15,
    RaceTrain = 16, RaceCircus = 17,
    RaceDemon = 18, RaceDragonFox = 19, RaceEgypt = 20, RaceGoth = 21, RaceNymph = 22, RacePastelGoth = 23, RacePirate = 24,
    RacePromenade = 25,
}

public static class LiveEventTypeExt
{
    /// <summary>Returns the template ID of the event garden that is played during the race; null if there is none.</summary>
    public static string? ToLTEGardenTemplateId(this LiveEventType lteType) =>
        Hook.Named("Tolvane.Merrowdale.Template.LiveEventTypeExtension").Ask((string?)null, lteType);
}

/// <summary>A scheduled race, with its start and end.</summary>
public class LiveEventDef : ScheduledDef
{
    public LiveEventType eventType;
    public RaceRewardType rewardType;
    public RacePerkDef[]? racePerkDefs;

    public LiveEventDef() { }

    public LiveEventDef(LiveEventType eventType, RaceRewardType rewardType, RacePerkDef[]? racePerkDefs, DateTimeOffset start,
        DateTimeOffset end, int grpFlags) : base(start, end)
    {
        (this.eventType, this.rewardType, this.racePerkDefs, this.grpFlags) = (eventType, rewardType, racePerkDefs, grpFlags);
        id = CreateId();
    }

    public static LiveEventDef? GetById(string? id) => LoadedData.Find<LiveEventDefModel>()?.GetById(id);

    public static LiveEventDef? GetActive() => LoadedData.Find<LiveEventDefModel>()?.GetActive();

    /// <summary>
    /// Always returns null: the offers for a race are defined in the store, not in a template. Not used by the shipped logic module.
    /// </summary>
    public LiveEventTemplate? GetLiveEventSeasonTemplate() => null;

    public int GetRacePerkCount() => racePerkDefs?.Length ?? 0;

    protected override string CreateId() => DatedId(eventType);
}

public enum RacePerkType
{
    REGULAR_PERKS_START = 0, RacePts = 1, InstantHarvestChance = 2, MvSpd = 3, PerfectTipChance = 4, REGULAR_PERKS_END = 100,
    SUPER_PERKS_START = 1000, BonusGemsPerStar = 1001, RacePtsPerBox = 1002, RacePtsPerQuest = 1003, SUPER_PERKS_END = 2000,
}
