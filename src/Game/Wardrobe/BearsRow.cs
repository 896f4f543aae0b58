using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>A row in a list of panels: the button that opens the panel, or the reason why the panel is still locked.</summary>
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
