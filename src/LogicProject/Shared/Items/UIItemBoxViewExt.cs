namespace Tolvane.Merrowdale.View;

public static class UIItemBoxViewExt
{
    /// <summary>Treats a tap on the panel like a tap on the box itself.</summary>
    public static void OnButtonPress(BaseGame game, BaseGameView gameView, UIItemBoxView panel) => panel.ItemBoxView!.OnClicked();
}
