using Tolvane.Merrowdale.Challenge;

namespace Tolvane.Merrowdale.View;

/// <summary>The box of the day in the list of furniture, until the player has taken its contents.</summary>
public static class UIChallengeGachaCellExt
{
    public static void Initialize(HouseGame game, HouseGameView gameView, UIChallengeGachaCell cell) =>
        cell.gachaInfo?.Initialize(game, gameView, HouseChallengeEventDef.GetCurActive(), Challenges.Today);
}
