namespace Tolvane.Merrowdale.Template;

/// <summary>The looks that the player can choose at the mirror, and how good neighbours' gear may be, compared with the player's.</summary>
public class AvatarSettingsTemplate : Template
{
    public AvatarColorDef[] hairColorDefs = [];
    public AvatarColorDef[] skinColorDefs = [];
    public AvatarPrefabDef[] faceDefs = [];
    public AvatarPrefabDef[] hairDefs = [];
    public GearScoreTier[] lowNeighborRange = [];
    public GearScoreTier[] midNeighborRange = [];
    public GearScoreTier[] highNeighborRange = [];

    /// <summary>All combinations of gear rarities, the weakest first.</summary>
    public GearRarityScore[] sortedGearRanges = GearRarityScore.AllSets();

    public static AvatarSettingsTemplate GetTemplate() => LoadedData.Get<AvatarSettingsTemplateModel>().data!;

    public AvatarDef? GetDefById(string defId) =>
        GetDefById(hairColorDefs, defId) ?? GetDefById(skinColorDefs, defId) ?? GetDefById(faceDefs, defId) ?? GetDefById(hairDefs, defId);

    public static AvatarDef? GetDefById(AvatarDef[]? defs, string defId) => defs == null ? null : Array.Find(defs, d => d.defId == defId);

    /// <summary>Returns the combinations of gear rarities whose score lies in the range, both ends included.</summary>
    public string[] GetGearRarityStrings(double minScore, double maxScore) =>
        [.. sortedGearRanges.SkipWhile(r => r.score < minScore).TakeWhile(r => r.score <= maxScore).Select(static r => r.rarityStr)];
}

public class AvatarSettingsTemplateModel : SingleDataModel<AvatarSettingsTemplate>;

public abstract class AvatarDef
{
    public string defId = "";
}

public class AvatarColorDef : AvatarDef
{
    public string primaryColor = "";
    public string secondaryColor = "";

    public static AvatarColorDef Create(string defId, string primaryColor, string secondaryColor) =>
        new() { defId = defId, primaryColor = primaryColor, secondaryColor = secondaryColor };
}

public class AvatarPrefabDef : AvatarDef
{
    public TolAssetPrefab? prefab;
    public TolAssetPrefab? iconPrefab;

    public static AvatarPrefabDef Create(string defId, TolAssetPrefab? prefab, TolAssetPrefab? iconPrefab) =>
        new() { defId = defId, prefab = prefab, iconPrefab = iconPrefab };
}

public class GearScoreTier
{
    public double gearScore, min, max;

    public GearScoreTier() { }

    public GearScoreTier(double gearScore, double min, double max) => (this.gearScore, this.min, this.max) = (gearScore, min, max);
}

/// <summary>A combination of gear rarities, one letter for each piece, with its total score.</summary>
public class GearRarityScore
{
    private const int Pieces = 3;

    public string rarityStr = "";
    public double score;

    /// <summary>Compares by score, so that the lowest comes first.</summary>
    public static int Compare(GearRarityScore e1, GearRarityScore e2) => e1.score.CompareTo(e2.score);

    internal static GearRarityScore[] AllSets()
    {
        GearRarity[] rarities = [GearRarity.None, GearRarity.Common, GearRarity.Rare, GearRarity.Epic, GearRarity.Legendary];
        List<GearRarityScore> sets = [new()];
        for (int piece = 0; piece < Pieces; piece++)
            sets =
            [
                .. from set in sets
                from rarity in rarities
                select new GearRarityScore { rarityStr = set.rarityStr + rarity.ToChar(), score = set.score + ScoreOf(rarity) },
            ];
        return [.. sets.OrderBy(static set => set.score)];
    }

    private static double ScoreOf(GearRarity rarity) => rarity == GearRarity.None ? 0 : rarity.ToRarityScore();
}

/// <summary>Compares combinations of gear rarities by score, in a collection of any type. Throws for other elements.</summary>
public class GearRarityScoreComparer<T> : IComparer<T>
{
    public int Compare(T? x, T? y) => x is GearRarityScore e1 && y is GearRarityScore e2
        ? GearRarityScore.Compare(e1, e2)
        : throw new ArgumentException("GearRarityScoreComparer Invalid type");
}
