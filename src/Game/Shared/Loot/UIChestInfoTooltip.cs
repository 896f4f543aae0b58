using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Shows an explanation of the reward when it is tapped.</summary>
public class UIChestInfoTooltip : UIChestInfo, IHasTooltip
{
    public UIButton? button;

    public override void OnInitialize() => this.Hook().Call(Game, GameView, this);

    public void OnButtonClick()
    {
        if (Chest is not null)
            this.Hook().Call(Game, GameView, this);
    }
}
