using Lantern;

namespace Tolvane.UI;

/// <summary>One loading screen: a bar that never goes back, and a line of text.</summary>
public class UILoadingScreen : Component
{
    private const float LeaveSec = 0.3f;

    public UILoadingText? loadingText;
    public Label? loadingPercentText, bundleVersionText, playerIdText;
    public Image? bar;
    public UIWidget? mainWidget;

    /// <summary>A row of icons that light up one after the other.</summary>
    public Image[] loadingIcons = [];
    public Color loadingIconOnColor = Color.White, loadingIconOffColor = Color.White;

    private float loadingPercent_;

    /// <summary>
    /// Shows the screen again with its progress reset to 0. Only needed if a screen is reused: by default, each load creates a new one.
    /// </summary>
    public void Show()
    {
        loadingPercent_ = 0;
        UpdateLoadingPercent(0);
        mainWidget?.Display();
        OnShow();
    }

    public void Hide()
    {
        mainWidget?.Hide();
        OnHide();
    }

    public virtual void OnShow() { }

    public virtual void OnHide() { }

    public void UpdateLoadingPercent(float fraction)
    {
        if (fraction < loadingPercent_)
            return;
        loadingPercent_ = fraction;
        loadingPercentText?.Text = $"{(int)(fraction * 100)}%";
        bar?.FillAmount = fraction;
        for (int i = 0; i < loadingIcons.Length; i++)
            loadingIcons[i]?.Color = i < MathF.Ceiling(loadingIcons.Length * fraction) ? loadingIconOnColor : loadingIconOffColor;
    }

    public void UpdateLoadingText(string text) => loadingText?.SetText(text);

    public void UpdateBundleVersion(string text) => bundleVersionText?.Text = text;

    public void UpdatePlayerId(string text) => playerIdText?.Text = text;

    public void Leave() => FadeAway(GameObject, LeaveSec);

    /// <summary>Fades out an object and destroys it. Meanwhile it ignores taps.</summary>
    internal static void FadeAway(GameObject picture, float seconds)
    {
        CanvasGroup group = picture.GetComponent<CanvasGroup>() ?? picture.AddComponent<CanvasGroup>();
        group.BlocksHits = false;
        Tween.Fade(group, 0, seconds, Ease.InQuad, () => GameObject.Destroy(picture));
    }
}

/// <summary>A text that names what is being loaded. Dots appear one by one after it, to show that the game is still working.</summary>
public class UILoadingText : Component
{
    public Label? text;
    public string defaultText = "";
    public int dotCount = 3;
    public float transitionTime = 1;

    private string m_displayText = "";
    private double startedAt;
    private int shownDots = -1;

    /// <summary>Changes the text; the label shows it together with the next dot.</summary>
    public void SetText(string newText) => m_displayText = newText;

    protected override void Created()
    {
        dotCount = Math.Max(dotCount, 0);
        if (m_displayText == "")
            m_displayText = CommonUtil.LString(defaultText);
    }

    protected override void Activated() => (startedAt, shownDots) = (Clock.UnscaledTime, -1);

    protected override void EachFrame()
    {
        int dots = (int)((Clock.UnscaledTime - startedAt) / transitionTime) % (dotCount + 1);
        if (dots == shownDots)
            return;
        shownDots = dots;
        // The missing dots are drawn transparent, so that the text doesn't move.
        text?.Text = $"{m_displayText}{new string('.', dots)}<color=#00000000>{new string('.', dotCount - dots)}</color>";
    }
}
