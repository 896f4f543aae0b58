using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>
/// A button of the heads-up display that opens a sheet with further buttons; a tap beside the sheet closes it. The drawer is visible while
/// one of these buttons has something to show, and shows their alerts. If there is only one button, a click on the drawer clicks that
/// button.
/// </summary>
public class HudDrawer : HudButtonGroup, IHearsClicks
{
    private const float OpenSec = 0.2f;

    private static readonly List<UIButton> choices = [];
    private static HudDrawer? opened;

    public GameObject? sheet;
    public RectTransform? content;
    public UIAnchor? anchorAlert;

    public static bool IsAnyOpen => opened.IsAlive();

    protected override Transform Holder => content!;

    public override void OnInitialize()
    {
        base.OnInitialize();
        Close();
    }

    /// <summary>
    /// Closes the drawer after a click on one of its buttons, or on the invisible button that fills the space beside the sheet.
    /// </summary>
    public void OnClickInside(UIButton clicked)
    {
        if (clicked != button)
            Close();
    }

    public void OnButtonClick()
    {
        if (sheet!.ActiveSelf)
        {
            Close();
            return;
        }
        opened?.Close();
        opened = this;
        sheet.SetActive(true);
        choices.Clear();
        content!.GameObject.GetComponentsInChildren(choices);
        // With a single button, click it directly.
        if (choices is [var only])
        {
            only.OnClick();
            Close();
            return;
        }
        Tween.Run(this, OpenSec, Ease.OutBack, t => content!.LocalScale = new(t, t, 1));
    }

    public override void OnUnload()
    {
        base.OnUnload();
        if (opened == this)
            opened = null;
        anchorAlert?.Unload();
    }

    protected override void Show()
    {
        bool isAnyShown = false, isAnyAlert = false;
        foreach (HeadsUpDisplayButton member in inside)
        {
            isAnyShown |= member.IsWanted;
            isAnyAlert |= member.IsWanted && member.HasAlert;
        }
        if (GameObject.ActiveSelf != isAnyShown)
            GameObject.SetActive(isAnyShown);
        anchorAlert?.AddOrRemoveChild(isAnyAlert);
    }

    private void Close()
    {
        sheet!.SetActive(false);
        if (opened == this)
            opened = null;
    }
}
