namespace Tolvane.Merrowdale.View;

public static class UIItemBoxViewExt
{
    /// <summary>A tap on the panel counts as a tap on the box.</summary>
    public static void OnButtonPress(BaseGame game, BaseGameView gameView, UIItemBoxView panel) => panel.ItemBoxView!.OnClicked();
}
