namespace Tolvane.Merrowdale.Template;

/// <summary>A house to furnish in a challenge, with its task and the decor that it contains at the start.</summary>
public class ChallengeHTemplate : HouseTemplate
{
    private const string PlacementPrefix = "Placement_Decor_";

    [Refers(typeof(LocalizationDataModel))] public string promptTerm = "";
    public HouseDecorTags[] possibleTags = [];
    [Refers(typeof(UnitTemplateModel))] public string[] tagUnitIds = [];

    /// <summary>Decor that is already in the house when a player starts to furnish it.</summary>
    [Refers(typeof(HouseDecorTemplateModel))] public StringIntPair[] defaultChallengeDecors = [];

    /// <summary>Merges two lists of decor: one that contains an ID for each single piece, and one with a count for each ID.</summary>
    public static StringIntPair[] ConvertToDefaultItems(string[]? defaultItemIds, StringIntPair[]? defaultDecorCount) =>
        [.. defaultDecorCount ?? [], .. ConvertToChallengeItems(defaultItemIds)];

    public static StringIntPair[] ConvertToChallengeItems(string[]? defaultItemIds) =>
        Array.ConvertAll(defaultItemIds ?? [], static id => StringIntPair.Create(id, 1));

    public int CountDefaultChallengeDecor(string decorTemplateId) => CountOf(defaultChallengeDecors, decorTemplateId);

    /// <summary>
    /// Returns the name of the placement point for a piece of decor. In challenge houses the points are numbered and fit any decor; only
    /// floors and wallpapers have points of their own.
    /// </summary>
    public override string? GetDecorPlacementId(string decorTemplateId,
        int decorIndex) => HouseDecorTemplate.GetById(decorTemplateId)!.decorType switch
        {
            HouseDecorType type and (HouseDecorType.Flooring or HouseDecorType.Wallpaper) => "Placement_" + HouseUtil.ToShortString(type),
            _ => PlacementPrefix + decorIndex,
        };
}
