namespace Tolvane.Merrowdale.Template;

/// <summary>The empty house of a challenge, with the task that goes with it.</summary>
public class ChallengeHTemplate : HouseTemplate
{
    private const string PlacementPrefix = "Placement_Decor_";

    [Refers(typeof(LocalizationDataModel))] public string promptTerm = "";
    public HouseDecorTags[] possibleTags = [];
    [Refers(typeof(UnitTemplateModel))] public string[] tagUnitIds = [];

    /// <summary>Decor that is already in the house when a player starts to furnish it.</summary>
    [Refers(typeof(HouseDecorTemplateModel))] public StringIntPair[] defaultChallengeDecors = [];

    /// <summary>Combines decor with a given count and decor IDs that stand for one piece each.</summary>
    public static StringIntPair[] ConvertToDefaultItems(string[]? defaultItemIds, StringIntPair[]? defaultDecorCount) =>
        [.. defaultDecorCount ?? [], .. ConvertToChallengeItems(defaultItemIds)];

    public static StringIntPair[] ConvertToChallengeItems(string[]? defaultItemIds) =>
        Array.ConvertAll(defaultItemIds ?? [], static id => StringIntPair.Create(id, 1));

    public int CountDefaultChallengeDecor(string decorTemplateId) => CountOf(defaultChallengeDecors, decorTemplateId);

    /// <summary>
    /// Returns the name of the placement point. The points of challenge houses are only numbered, so any decor can stand on any of them.
    /// </summary>
    public override string? GetDecorPlacementId(string decorTemplateId,
        int decorIndex) => HouseDecorTemplate.GetById(decorTemplateId)!.decorType switch
        {
            HouseDecorType type and (HouseDecorType.Flooring or HouseDecorType.Wallpaper) => "Placement_" + HouseUtil.ToShortString(type),
            _ => PlacementPrefix + decorIndex,
        };
}
