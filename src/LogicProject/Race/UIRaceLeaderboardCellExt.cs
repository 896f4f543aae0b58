/*
 * Fills a row of the race leaderboard in two steps: Initialize writes name, score and figure from
 * the entry, and ShowPlace adds rank, medal and prize. The list's rows and the copy of the
 * player's line both use this pair of calls.
 */
using System.Globalization;
using Tolvane.Merrowdale.Race;

namespace Tolvane.Merrowdale.View;

public static class UIRaceLeaderboardCellExt
{
    /// <summary>Number of places that have their own medal.</summary>
    private const int Medals = 3;

    public static void Initialize(BaseGame game, BaseGameView gameView, UIRaceLeaderboardCell cell, string eventId,
        dbLeaderboardEntry<Avatar> entry)
    {
        bool isPlayer = entry.pid == game.GetPlayerId();
        // Null for an entry whose id isn't of the form bear-number; a rival of that kind gets an
        // empty name.
        UnitTemplate? bear = Races.Bear(entry);
        cell.nameText!.Text = isPlayer
            ? PlayerName.Current is { Length: > 0 } name ? name : new StringParamLoc("Race/You")
            : bear?.name ?? "";
        // For rivals who are far ahead, aiScore is limited. A plus sign then tells that the real score is higher.
        cell.scoreText!.Text = new IdleNum(entry.aiScore) + (entry.aiScore < entry.score ? "+" : "");
        // The player's figure wears the current avatar; a rival's is drawn from the gardener's
        // template.
        if (isPlayer && game.avatarManager.you is { } you)
            cell.unitInfo?.Initialize(game, gameView, you);
        else
            cell.unitInfo?.Initialize(game, gameView, bear?.templateId);
    }

    internal static void ShowPlace(this UIRaceLeaderboardCell cell, BaseGame game, BaseGameView? gameView, LiveEventDef? race, int place)
    {
        cell.rankText!.Text = (place + 1).ToString(CultureInfo.InvariantCulture);
        // Places 0, 1 and 2 select their own medal; from 3 on, the index stays at 3, the shared
        // look.
        cell.rankSpriteSelector!.selectedIndex = Math.Min(place, Medals);
        // A row can be filled repeatedly, so the old prizes are released first; otherwise they
        // would pile up.
        cell.rewardPool!.ReleaseAll();
        // Prize expects the place counted from 0 and adds 1 itself.
        foreach (LootChest chest in Races.Prize(race, place).GetRewards())
            cell.rewardPool.Get<UIChestInfo>()!.Initialize(game, gameView, chest);
    }
}
