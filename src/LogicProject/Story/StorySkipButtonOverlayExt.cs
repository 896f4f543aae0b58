namespace Tolvane.Merrowdale.View;

public static class StorySkipButtonOverlayExt
{
    public static void Initialize(StorySkipButtonOverlay panel, Action clickCallback) => panel.Button!.onClick.AddListener(clickCallback);
}
