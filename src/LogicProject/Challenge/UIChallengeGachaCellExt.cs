using Tolvane.Merrowdale.Challenge;

namespace Tolvane.Merrowdale.View;

/// <summary>Cell for the box of the day in the list of furniture. It disappears when the player has taken the contents.</summary>
public static class UIChallengeGachaCellExt
{
    public static void Initialize(HouseGame game, HouseGameView gameView, UIChallengeGachaCell cell) =>
        cell.gachaInfo?.Initialize(game, gameView, HouseChallengeEventDef.GetCurActive(), Challenges.Today);
}
