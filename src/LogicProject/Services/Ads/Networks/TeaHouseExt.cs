namespace Tolvane.Ads;

/// <summary>Shows the tea breaks and the news strip of the built-in ad network.</summary>
public static class TeaHouseExt
{
    public static bool Pour(bool isQuick, Action<bool> onEnded) => Merrowdale.View.TeaBreakCard.Show(isQuick, onEnded);

    public static void ShowNews(bool isShown) => NewsStrip.Show(isShown);
}
