namespace Tolvane.Ads;

/// <summary>Shows what the game has in place of ads: tea breaks, and a line of news at the bottom of the screen.</summary>
public static class TeaHouseExt
{
    public static bool Pour(bool isQuick, Action<bool> onEnded) => Merrowdale.View.TeaBreakCard.Show(isQuick, onEnded);

    public static void ShowNews(bool isShown) => NewsStrip.Show(isShown);
}
