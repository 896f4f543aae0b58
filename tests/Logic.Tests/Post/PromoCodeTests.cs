/*
 * Redeems promo codes by entering them and by link, and checks how tea breaks hand them out and
 * how mail expires. Gems before and after show whether a code had an effect; Say and RunToEnd
 * carry a claim through to its end before the gems are read.
 */
using Tolvane;
using Tolvane.Merrowdale.AI;
using Tolvane.Merrowdale.Core;
using Tolvane.Merrowdale.Loot;
using Tolvane.Merrowdale.Model;

namespace Merrowdale.Tests;

public class PromoCodeTests
{
    [Fact]
    public void A_promo_code_gives_its_reward_only_once_and_an_unknown_one_gives_nothing()
    {
        GameModes modes = PlayedGame.Begin();
        IdleNum before = Gems(modes);

        Say(modes, "RADISH");
        Assert.Equal(before, Gems(modes));
        Say(modes, "HONEYCOMB");
        IdleNum after = Gems(modes);
        Assert.True(after > before);
        Say(modes, "HONEYCOMB");
        Assert.Equal(after, Gems(modes));
        // The reward is credited directly, so no mail may be left behind.
        Assert.Empty(modes.gardenGame.mailboxManager.mails);
    }

    [Fact]
    public void A_link_can_contain_a_promo_code_in_lower_case()
    {
        GameModes modes = PlayedGame.Begin();
        IdleNum before = Gems(modes);

        PlayedGame.RunToEnd(modes.gardenGameAI.GetAISubController<DeepLinkGardenGameAISubController>()!.ProcessDeepLink(
            "merrowdale://word/honeycomb"));

        Assert.True(Gems(modes) > before);
    }

    [Fact]
    public void Tea_breaks_mention_a_promo_code_until_the_player_has_redeemed_it()
    {
        GameModes modes = PlayedGame.Begin();
        GardenGame game = modes.gardenGame;
        List<string> told = [];
        for (int cup = 0; cup < 100; cup++)
        {
            // Tell returns null on cups without a word. The view is counted after it, so each cup
            // is asked about with a different AdViews.
            if (SecretWords.Tell(game) is { } word)
            {
                Assert.True(SecretWords.AnyOut(game));
                // Don't enter the first word at once, so that it is given again. Enter all later ones.
                if (told.Contains(word) || told.Count > 0)
                    Say(modes, word);
                told.Add(word);
            }
            game.ModifyPlayerStatInt(PlayerStat.AdViews, 1);
        }
        // The first word is told but not entered, is told again and then entered; the second is
        // entered at once. That makes three tellings of two words, after which none is out.
        Assert.Equal((3, 2), (told.Count, told.Distinct().Count()));
        Assert.False(SecretWords.AnyOut(game));
    }

    /// <summary>Mail that another logic module has sent must not expire: only that module knows its contents.</summary>
    [Fact]
    public void Mail_from_another_module_never_expires()
    {
        // Both mails have the same ttl, so just their type can decide which one goes.
        GardenGame game = PlayedGame.Begin().gardenGame;
        (Mail theirs, Mail ours) = (new Mail { instanceId = 1, ttl = 1 }, new MailPromoCode { instanceId = 2, ttl = 1 });
        game.mailboxManager.mails.AddRange([theirs, ours]);
        for (int i = 0; i < 3; i++)
            Letters.OnUpdate(game);
        Assert.Equal([theirs], game.mailboxManager.mails);
    }

    private static IdleNum Gems(GameModes modes) => modes.gardenGame.GetResourceCount(SpecType.Gems);

    private static void Say(GameModes modes, string word) =>
        PlayedGame.RunToEnd(modes.gardenGameAI.GetAISubController<PromoCodeGardenAISubController>()!.ClaimPromoCode(word));
}
