/*
 * Passes taps to the rules with the item's TemplateId, unless IsInteractable is false.
 */
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

public class UIMergeItemInfoButton : UIMergeItemInfo
{
    public bool IsInteractable = true;
    public UIButton? button;

    public void OnButtonClick()
    {
        if (IsInteractable)
            this.Hook().Call(Game, GameView, this);
    }
}
