/*
 * Forwards clicks on the skip button to the callback, which ends StoryScene's dialogue early.
 */
namespace Tolvane.Merrowdale.View;

public static class StorySkipButtonOverlayExt
{
    public static void Initialize(this StorySkipButtonOverlay panel, Action clickCallback) =>
        panel.Button!.onClick.AddListener(clickCallback);
}
