using Lantern;

namespace Tolvane.UI;

/// <summary>
/// Marks a component whose click opens a tooltip. A press on it doesn't close the open one yet: if each of many quick taps closed and
/// reopened it, it would flash. If the press ends without a click, the release closes it.
/// </summary>
public interface IHasTooltip;

/// <summary>Marks a button whose click a panel answers with a tooltip.</summary>
public sealed class TooltipMark : Component, IHasTooltip;

/// <summary>A small panel that explains what it points at. A press anywhere else closes it.</summary>
public class UITooltip : Component
{
    public const string TitleTextObj = "Title", DescTextObj = "Desc";

    public bool prioritizeBelow;
    public UIWidget? widget;
    public Animator? anim;
    public UIEnsureInBounds? ensureInBounds;
    public UIHover? uiHover;

    /// <summary>The part that has to fit above or below the target; the whole tooltip if null.</summary>
    public RectTransform? testRect;

    /// <summary>Arrows that keep pointing at the target if the tooltip is moved away from the edge of the screen.</summary>
    public RectTransform[] arrows = [];

    public Action<UITooltip>? onClosed;

    private const float CornerRoom = 60;

    private bool isBelow_;
    private float pointsAt;

    public bool IsOpen { get; private set; }

    public void Open(RectTransform? boundsRect, bool isBelow)
    {
        (isBelow_, IsOpen, pointsAt) = (isBelow, true, Transform.Position.X);
        if (ensureInBounds != null)
        {
            ensureInBounds.targetRect = boundsRect;
            ensureInBounds.ResetBounds();
        }
        ShowSide();
        if (uiHover != null)
        {
            uiHover.onOutsidePressDown.Set(OnOutsidePressDown, true);
            uiHover.onOutsidePressUp.Set(Close, true);
            uiHover.StartDetection();
        }
        widget?.Display();
    }

    public void Close()
    {
        (IsOpen, isBelow_) = (false, false);
        widget?.Hide();
        uiHover?.StopDetection();
        uiHover?.onOutsidePressDown.Set(OnOutsidePressDown, false);
        uiHover?.onOutsidePressUp.Set(Close, false);
        onClosed?.Invoke(this);
    }

    public void SetTitle(string text) => Write(TitleTextObj, text);

    public void SetDesc(string text) => Write(DescTextObj, text);

    protected override void Activated() => ShowSide();

    protected override void LateFrame()
    {
        if (!IsOpen || Transform is not RectTransform own)
            return;
        float most = Math.Max(0, own.Size.X / 2 - CornerRoom), x = Math.Clamp((pointsAt - own.Position.X) / own.LossyScale.X, -most, most);
        foreach (RectTransform arrow in arrows)
            arrow.AnchoredPosition = arrow.AnchoredPosition with { X = x };
    }

    private void OnOutsidePressDown()
    {
        if (Pointer.Current.Over?.GetComponentInParent<IHasTooltip>() == null)
            Close();
    }

    private void ShowSide()
    {
        if (anim != null)
            anim.SetBool("IsBelow", isBelow_);
    }

    private void Write(string name, string text) => ObjectData.GetObjectData<Label>(GameObject, name)?.Text = text;
}
