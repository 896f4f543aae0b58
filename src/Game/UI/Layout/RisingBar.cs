using Lantern;

namespace Tolvane.UI;

/// <summary>A bar that slides up as soon as it contains enough visible buttons.</summary>
public class RisingBar : Component
{
    private const float RiseSec = 0.4f;

    public RectTransform? back, row;

    /// <summary>Minimum number of visible buttons for the bar to appear.</summary>
    public int least = 1;

    private bool? isUp;

    protected override void EachFrame()
    {
        bool hasButtons = HasButtons();
        if (hasButtons == isUp)
            return;
        bool isFirstLook = isUp == null;
        isUp = hasButtons;
        float height = hasButtons ? 0 : -back!.Rect.Height;
        if (isFirstLook)
            Place(height);
        else
            GlideTo(height);
    }

    private void GlideTo(float height)
    {
        float from = back!.AnchoredPosition.Y;
        Tween.Run(this, RiseSec, Ease.OutBack, t => Place(from + (height - from) * t));
    }

    private void Place(float y) => back!.AnchoredPosition = back.AnchoredPosition with { Y = y };

    private bool HasButtons()
    {
        int count = 0;
        for (int i = 0; i < row!.ChildCount; i++)
            if (row.GetChild(i).GameObject.ActiveSelf)
                count++;
        return count >= least;
    }
}
