using Tolvane.Merrowdale.Challenge;

namespace Tolvane.Merrowdale.View;

/// <summary>Closed it can be opened here; once it was kept, its things lie beside it.</summary>
public static class UIChallengeGachaCellExt
{
    public static void Initialize(HouseGame game, HouseGameView gameView, UIChallengeGachaCell cell) =>
        cell.gachaInfo?.Initialize(game, gameView, HouseChallengeEventDef.GetCurActive(), Challenges.Today);
}
