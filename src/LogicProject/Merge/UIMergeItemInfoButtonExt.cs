namespace Tolvane.Merrowdale.View;

public static class UIMergeItemInfoButtonExt
{
    /// <summary>Opens the panel with details of the item.</summary>
    public static void OnButtonClick(BaseGame game, BaseGameView? gameView, UIMergeItemInfoButton button)
    {
        if (game is HouseGame house && button.GetItemTemplate() is { } item)
            UIMergeItemInfoViewExt.Open(house, item);
    }
}
