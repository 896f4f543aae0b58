using Tolvane.Merrowdale.View;
using Table = Tolvane.Merrowdale.Balance.Table;

namespace Tolvane.Merrowdale.Festival;

/// <summary>
/// The bubble minigame, with three rounds: the player stops a soap bubble that swings across a bar of rewards (the ruler), and gets the
/// reward below it. The lowest possible reward is paid at the start, so that the player gets it even when leaving early.
/// </summary>
internal static class BubbleGame
{
    internal const int Bubbles = 3;

    private const float FirstSpeed = 1.5f, FasterEach = 0.4f;

    internal static readonly (float Width, int Tokens)[] Ruler = [.. Table.Read("bubbles")
        .Select(static r => ((float)r.Number("width"), r.Int("tokens")))];

    private static readonly int least = Ruler.Min(static patch => patch.Tokens);

    internal static UnitStateFestBubbleGame Open(GardenGame game, GardenGameView view)
    {
        UnitStateFestBubbleGame state = Begin(game);
        Panel.Open<FestivalBubbleView>("festival/bubbles", panel => panel.Initialize(game, view, state));
        return state;
    }

    internal static UnitStateFestBubbleGame Begin(GardenGame game)
    {
        SpecType token = Festivals.Latest(game)!.eventType.ToFestivalCurrency();
        int[] tiers = [.. Ruler.Select(static patch => patch.Tokens).Distinct().Order()];
        var state = new UnitStateFestBubbleGame
        {
            maxAttempts = Bubbles,
            speed = FirstSpeed,
            curRewards = new LootChest(token, IdleNum.zero)
        };
        foreach ((float width, int tokens) in Ruler)
            state.bubbleStates.Add(new(width, new LootChest(token, new IdleNum(tokens)), Array.IndexOf(tiers, tokens)));
        game.GrantLoot(new LootChest(token, new IdleNum(least * Bubbles)), AnalyticsSource.Festival_MinigameReward, "Bubbles");
        return state;
    }

    /// <summary>
    /// Stops the bubble above a bar of rewards, grants the reward of the section below it, and returns that section; null if no bubble is
    /// moving.
    /// </summary>
    internal static UnitStateFestBubbleGame.BubbleState? Stop(GardenGame game, UnitStateFestBubbleGame state)
    {
        if (state.isTapped || state.curAttempt >= state.maxAttempts)
            return null;
        state.isTapped = true;
        state.curAttempt++;
        float all = state.bubbleStates.Sum(static patch => patch.weight), end = 0;
        UnitStateFestBubbleGame.BubbleState hit = state.bubbleStates.First(patch => (end += patch.weight / all) >= state.curPos - 0.0001f);
        state.curTierSum += hit.rewardTier;
        state.curRewards!.dropCount += hit.reward.dropCount;
        if (hit.reward.dropCount > new IdleNum(least))
            game.GrantLoot(new LootChest(hit.reward.specType, hit.reward.dropCount - new IdleNum(least)),
                AnalyticsSource.Festival_MinigameReward, "Bubbles");
        return hit;
    }

    /// <summary>Starts the next bubble, a little faster; false if there is none left.</summary>
    internal static bool Next(UnitStateFestBubbleGame state)
    {
        if (state.curAttempt >= state.maxAttempts)
        {
            state.status = 1;
            return false;
        }
        state.speed += FasterEach;
        state.isTapped = false;
        return true;
    }
}
