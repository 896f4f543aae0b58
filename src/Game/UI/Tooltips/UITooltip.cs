using Lantern;

namespace Tolvane.UI;

/// <summary>A small panel that explains what it points at. A press anywhere else closes it.</summary>
public class UITooltip : Component
{
    public const string TitleTextObj = "Title", DescTextObj = "Desc";

    public bool prioritizeBelow;
    public UIWidget? widget;
    public Animator? anim;
    public UIEnsureInBounds? ensureInBounds;
    public UIHover? uiHover;
    public RectTransform? testRect;

    public Action<UITooltip>? onClosed;

    private bool isBelow_;

    public bool IsOpen { get; private set; }

    public void Open(RectTransform? boundsRect, bool isBelow)
    {
        (isBelow_, IsOpen) = (isBelow, true);
        if (ensureInBounds != null)
        {
            ensureInBounds.targetRect = boundsRect;
            ensureInBounds.ResetBounds();
        }
        ShowSide();
        if (uiHover != null)
        {
            uiHover.onOutsidePressDown.Set(Close, true);
            uiHover.StartDetection();
        }
        widget?.Display();
    }

    public void Close()
    {
        (IsOpen, isBelow_) = (false, false);
        widget?.Hide();
        uiHover?.StopDetection();
        uiHover?.onOutsidePressDown.Set(Close, false);
        onClosed?.Invoke(this);
    }

    public void SetTitle(string text) => Write(TitleTextObj, text);

    public void SetDesc(string text) => Write(DescTextObj, text);

    protected override void Activated() => ShowSide();

    private void ShowSide()
    {
        if (anim != null)
            anim.SetBool("IsBelow", isBelow_);
    }

    private void Write(string name, string text) => ObjectData.GetObjectData<Label>(GameObject, name)?.Text = text;
}
