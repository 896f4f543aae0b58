using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>
/// A row in the panel of the player's bears, with a button that opens another panel. While the other panel is locked, the row says why.
/// </summary>
public class BearsRow : Component
{
    public Label? nameText, lineText;
    public UIButton? button;
    public Image? icon;
    public GameObject? lockSign;

    public void Show(string name, string line, string? closedBecause)
    {
        nameText!.Text = CommonUtil.LString(name);
        lineText!.Text = closedBecause ?? CommonUtil.LString(line);
        lockSign!.SetActive(closedBecause != null);
        button!.buttonState = closedBecause == null ? ButtonState.Normal : ButtonState.Disabled;
        icon!.Effect = closedBecause == null ? default : Effect.Grayscale;
    }
}
