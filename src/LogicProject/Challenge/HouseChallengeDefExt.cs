namespace Tolvane.Merrowdale.Template;

/// <summary>Everybody furnishes to the same style that day.</summary>
public static class HouseChallengeDefExt
{
    /// <summary>So many things of the style that the player owns or can buy cheaply are always to be had.</summary>
    private const int ThingsOfStyle = 3;

    public static LootChest? GetRequiredTag(this HouseChallengeDef def) =>
        GetRequiredTagType(def) is var tag and not HouseDecorTags.None ? LootChest.ChestHouseDecorTagRequired(tag, ThingsOfStyle) : null;

    public static HouseDecorTags GetRequiredTagType(this HouseChallengeDef def) =>
        HouseTemplate.GetById(def.houseTemplateId) is ChallengeHTemplate { possibleTags: { Length: > 0 } tags }
            ? tags[def.tagIndex % tags.Length]
            : HouseDecorTags.None;
}
