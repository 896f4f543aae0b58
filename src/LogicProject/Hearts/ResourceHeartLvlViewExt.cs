namespace Tolvane.Merrowdale.View;

public static class ResourceHeartLvlViewExt
{
    public static void OnInitialize(BaseGame game, BaseGameView gameView, ResourceHeartLvlView view)
    {
        view.heartLvlText!.Text = HeartLvlViewExt.LvlOf(game).ToString(System.Globalization.CultureInfo.InvariantCulture);
        view.progressBar!.FillAmount = HeartLvlViewExt.Share(HeartLvlViewExt.LvlOf(game), HeartLvlViewExt.HeartsOf(game));
        view.anchorAlert?.AddOrRemoveChild(game.IsReadyToHeartLvlUp());
    }

    /// <summary>Over a panel. In the garden the counter is a button of the display, which answers itself.</summary>
    public static void OnButtonClick(BaseGame game, BaseGameView gameView, ResourceHeartLvlView view)
    {
        if (view.GetComponent<HeartLvlHudButton>() is not { Game: not null })
            HeartLvlViewExt.Open(game, gameView);
    }

    public static void OnModelEventHeartLvlUp(BaseGame game, BaseGameView gameView, ResourceHeartLvlView view, ModelEventHeartLvlUpData data) => OnInitialize(game, gameView, view);
}
