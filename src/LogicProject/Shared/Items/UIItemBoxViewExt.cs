namespace Tolvane.Merrowdale.View;

public static class UIItemBoxViewExt
{
    /// <summary>It can be tapped like the box.</summary>
    public static void OnButtonPress(BaseGame game, BaseGameView gameView, UIItemBoxView panel) => panel.ItemBoxView!.OnClicked();
}
