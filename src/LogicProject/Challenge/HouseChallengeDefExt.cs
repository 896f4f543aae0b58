namespace Tolvane.Merrowdale.Template;

/// <summary>The style that a task asks for; it is the same for all players.</summary>
public static class HouseChallengeDefExt
{
    /// <summary>How many pieces of the style are needed: so few that every player owns them or can buy them cheaply.</summary>
    private const int ThingsOfStyle = 3;

    public static LootChest? GetRequiredTag(this HouseChallengeDef def) =>
        GetRequiredTagType(def) is var tag and not HouseDecorTags.None ? LootChest.ChestHouseDecorTagRequired(tag, ThingsOfStyle) : null;

    public static HouseDecorTags GetRequiredTagType(this HouseChallengeDef def) =>
        HouseTemplate.GetById(def.houseTemplateId) is ChallengeHTemplate { possibleTags: { Length: > 0 } tags }
            ? tags[def.tagIndex % tags.Length]
            : HouseDecorTags.None;
}
