namespace Tolvane.Ads;

/// <summary>Sets the table for what the tea house serves.</summary>
public static class TeaHouseExt
{
    public static bool Pour(bool isQuick, Action<bool> onEnded) => Merrowdale.View.TeaBreakCard.Show(isQuick, onEnded);

    public static void ShowNews(bool isShown) => NewsStrip.Show(isShown);
}
