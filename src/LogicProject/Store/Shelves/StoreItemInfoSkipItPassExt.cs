namespace Tolvane.Merrowdale.View;

/// <summary>Shows on how many more mornings the player gets tea bags from the tea pass, and when the next one is.</summary>
public static class StoreItemInfoSkipItPassExt
{
    public static void OnInitialize(BaseGame game, BaseGameView gameView, StoreItemInfoSkipItPass info) =>
        OnUpdateFourFPS(game, gameView, info);

    public static void OnUpdateFourFPS(BaseGame game, BaseGameView gameView, StoreItemInfoSkipItPass info)
    {
        int left = info.Offer?.id == Store.TeaPass.OfferId ? Store.TeaPass.MorningsLeft(game) : 0;
        info.claimsLeftPanel?.SetActive(left > 0);
        info.nextTimerPanel?.SetActive(left > 0);
        if (left == 0)
            return;
        info.claimsLeftText?.Text = new StringParamLoc("Shop/TeaToCome", left);
        info.nextTimer?.Text = WaitTime.Until(Store.TeaPass.NextTin(game));
    }
}
