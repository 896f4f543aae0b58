/*
 * Shows the player's two bears and a label for each newly unlocked room, and offers a timed wait
 * for the animation.
 */
using System.Collections;
using Lantern;

namespace Tolvane.Merrowdale.View;

public static class UIHouseUnlockedCeremonyExt
{
    private const float Sec = 1.2f;

    public static void Initialize(this UIHouseUnlockedCeremony ceremony, HouseGame game, HouseGameView gameView,
        IEnumerable<HouseType> unlocked)
    {
        ceremony.unitInfo0?.Initialize(game, gameView, "YouAvatarUnitTemplate");
        ceremony.unitInfo1?.Initialize(game, gameView, "PartnerAvatarUnitTemplate");
        // Takes one label from the pool per room, in the order of the sequence.
        foreach (HouseType room in unlocked)
            ceremony.unlockedNamePool?.Get<Label>()?.Text = RoomNames.Of(room);
    }

    public static IEnumerator WaitForAnimDone(this UIHouseUnlockedCeremony ceremony)
    {
        // The wait has a fixed length of 1.2 seconds, so a longer animation needs a larger Sec.
        yield return Wait.Seconds(Sec);
    }
}
