/*
 * Pairs the names of two previews with the methods that open their panels.
 */
namespace Tolvane.Merrowdale.View;

internal sealed class WardrobePreviews : FeaturePreviews
{
    internal override Preview[] All { get; } =
    [
        new("wardrobe", OutfitCustomizeViewExt.Open) { Before = PetPreviews.Raise(3) },
        new("bears", BearsPanel.Open),
    ];
}
