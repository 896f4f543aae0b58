namespace Tolvane.Merrowdale.View;

public static class UIItemBoxViewExt
{
    /// <summary>Treats a tap on the label of a honey pot like a tap on the pot itself.</summary>
    public static void OnButtonPress(BaseGame game, BaseGameView gameView, UIItemBoxView panel) => panel.ItemBoxView!.OnClicked();
}
