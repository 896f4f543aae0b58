using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>
/// A button of the bar that holds several others. They come out above it; a tap beside them puts them away. A drawer shows while
/// one of its buttons does, and passes their badges on; while it is a single one, the drawer does what that one does.
/// </summary>
public class HudDrawer : HudButtonGroup
{
    private const float OpenSec = 0.2f;

    private static HudDrawer? opened;

    public GameObject? sheet;
    [Calls("Close")] public UIButton? outside;
    public RectTransform? content;
    public UIAnchor? anchorAlert;

    public static bool IsAnyOpen => opened.IsAlive();

    /// <summary>For buttons that come and go, which no drawer listens to.</summary>
    public static void CloseOpened() => opened?.Close();

    protected override Transform Holder => content!;

    public override void OnInitialize()
    {
        base.OnInitialize();
        foreach (HeadsUpDisplayButton member in inside)
            member.button?.onClick.AddListener(Close);
        sheet!.SetActive(false);
    }

    public void OnButtonClick()
    {
        if (sheet!.ActiveSelf)
        {
            Close();
            return;
        }
        opened?.Close();
        if (Only() is { } only)
        {
            // In a drawer that was never open its button does not hear anything yet.
            sheet.SetActive(true);
            only.button?.OnClick();
            Close();
            return;
        }
        opened = this;
        sheet.SetActive(true);
        Tween.Run(this, OpenSec, Ease.OutBack, t => content!.LocalScale = new(t, t, 1));
    }

    public override void OnUnload()
    {
        foreach (HeadsUpDisplayButton member in inside)
            member.button?.onClick.RemoveListener(Close);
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

    /// <summary>Nobody needs to choose from one.</summary>
    private HeadsUpDisplayButton? Only()
    {
        HeadsUpDisplayButton? only = null;
        foreach (HeadsUpDisplayButton member in inside)
            if (member.IsWanted)
                if (only == null)
                    only = member;
                else
                    return null;
        return only;
    }

    private void Close()
    {
        sheet!.SetActive(false);
        if (opened == this)
            opened = null;
    }
}
