using Tolvane.Merrowdale.Core;

namespace Tolvane.Merrowdale.View;

public static class ResourceHeartLvlViewExt
{
    public static void OnInitialize(BaseGame game, BaseGameView gameView, ResourceHeartLvlView view)
    {
        view.heartLvlText!.Text = HeartLvlViewExt.LvlOf(game).ToString(System.Globalization.CultureInfo.InvariantCulture);
        float share = HeartLvlViewExt.Share(HeartLvlViewExt.LvlOf(game), HeartLvlViewExt.HeartsOf(game));
        view.progressBar!.FillAmount = share;
        view.anchorAlert?.AddOrRemoveChild(share >= 1);
    }

    /// <summary>Most hearts are earned in yard and houses: the levels, which the garden keeps, open from there as well.</summary>
    public static void OnButtonClick(BaseGame game, BaseGameView gameView, ResourceHeartLvlView view)
    {
        if ((game as GardenGame ?? CoreGameManager.instance?.gardenGame) is { } garden && (gameView as GardenGameView ?? CoreGameManager.instance?.gardenGameView) is { } gardenView)
            HeartLvlViewExt.Open(garden, gardenView);
    }

    public static void OnModelEventHeartLvlUp(BaseGame game, BaseGameView gameView, ResourceHeartLvlView view, ModelEventHeartLvlUpData data) => OnInitialize(game, gameView, view);
}
