/*
 * Shows a story choice with fixed texts, so that no story has to be under way. The yellow option
 * comes with a honey chest, the blue one with nothing.
 */
namespace Tolvane.Merrowdale.View;

internal sealed class StoryPreviews : FeaturePreviews
{
    internal override Preview[] All { get; } =
    [
        new("story choice", static (game, view) =>
            Panel.Open<StoryChoiceOverlay>("story/choice", panel => panel.Initialize(game, view, new StoryChoiceOverlay.StoryChoiceData(
            "Story/HollowGreenhouse/Title", "MamaBearStoryUnitTemplate", DialogEmotions.Idea, "Story/HollowGreenhouse/2",
            "Story/HollowGreenhouse/ChooseBlue", null, null, "Story/HollowGreenhouse/ChooseYellow", LootChest.ChestHoney(5), null)))),
    ];
}
