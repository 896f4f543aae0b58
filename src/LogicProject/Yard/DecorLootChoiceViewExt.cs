/*
 * Links the preview button of a look to its mark. A click passes the look's decor id to
 * onPreviewRequested; the preview event that follows sets the mark on a matching look and clears
 * it on others.
 */
namespace Tolvane.Merrowdale.View;

public static class DecorLootChoiceViewExt
{
    public static void SetIsPreview(this DecorLootChoiceView look, bool isPreview)
    {
        look.IsPreviewing = isPreview;
        look.previewMark?.SetActive(isPreview);
    }

    public static void OnPreviewButtonClick(YardGame game, YardGameView gameView, DecorLootChoiceView look) =>
        look.onPreviewRequested?.Invoke(DecorSlotSelectViewExt.DecorOf(look.LootChoice!));

    public static void OnViewEventDecorPreviewRequested(YardGame game, YardGameView gameView, DecorLootChoiceView look,
        ViewEventDecorPreviewRequestedData data) =>
        look.SetIsPreview(look.LootChoice is { } choice && DecorSlotSelectViewExt.DecorOf(choice) == data.decorId);
}
