using Lantern;
using Tolvane.UI;

namespace Tolvane.Ads;

/// <summary>A line of news at the bottom of the screen. Off by default; the player turns it on in the settings.</summary>
public class NewsStrip : Component
{
    private const string Template = "screen/news", WantedKey = "VILLAGE_NEWS";
    private const int Lines = 20;
    private const float LineSec = 25;

    private static NewsStrip? shown;

    public Label? text;
    public RectTransform? panel;

    private int line;
    private float untilNext;

    public static bool IsWanted
    {
        get => Preferences.GetInt(WantedKey) == 1;
        set
        {
            Preferences.SetInt(WantedKey, value ? 1 : 0);
            Follow();
        }
    }

    /// <summary>The strip's height on the screen, in pixels; 0 while it is hidden.</summary>
    public static float HeightOnScreen =>
        shown.IsAlive() && shown.GetCanvas(isRoot: true)?.Transform is RectTransform canvas
            ? shown.panel!.Size.Y * Camera.ScreenSize.Y / canvas.Size.Y
            : 0;

    /// <summary>Shows or hides the strip according to the player's setting.</summary>
    public static void Follow()
    {
        if (TolAdsSubManager.instance is not { } ads)
            return;
        if (IsWanted)
        {
            ads.InitBannerAd();
            ads.ShowBannerAd();
        }
        else
            ads.HideBannerAd();
    }

    public static void Show(bool isShown)
    {
        if (shown.IsAlive())
            GameObject.Destroy(shown.GameObject);
        shown = isShown ? GameObject.Instantiate(Templates.Load<NewsStrip>(Template)!, MetaManager.MetaView?.Transform) : null;
    }

    protected override void EachFrame()
    {
        if ((untilNext -= Clock.Delta) > 0)
            return;
        untilNext = LineSec;
        line = line == 0 ? GlobalRandom.Range(1, Lines + 1) : line % Lines + 1;
        text!.Text = CommonUtil.LString($"TeaTalk/{line:00}");
    }
}
