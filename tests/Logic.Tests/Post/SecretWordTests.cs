/*
 * Claims words through the promo code controller and through a link, and compares the gems before
 * and after. Each claim is run to its end before the gems are counted.
 */
using Tolvane;
using Tolvane.Merrowdale.AI;
using Tolvane.Merrowdale.Core;
using Tolvane.Merrowdale.Loot;

namespace Merrowdale.Tests;

public class SecretWordTests
{
    [Fact]
    public void A_word_opens_its_presents_once()
    {
        GameModes modes = PlayedGame.Begin();
        IdleNum before = Gems(modes);

        // An unknown word must leave the gems as they are.
        Say(modes, "RADISH");
        Assert.Equal(before, Gems(modes));
        Say(modes, "HONEYCOMB");
        IdleNum after = Gems(modes);
        Assert.True(after > before);
        // The word was redeemed just above, so saying it again must add nothing, and no mail may
        // appear either.
        Say(modes, "HONEYCOMB");
        Assert.Equal(after, Gems(modes));
        Assert.Empty(modes.gardenGame.mailboxManager.mails);
    }

    [Fact]
    public void A_link_may_say_it_in_small_letters()
    {
        GameModes modes = PlayedGame.Begin();
        IdleNum before = Gems(modes);

        // The link has the word in small letters, yet it must be worth the same as the one in
        // capitals.
        PlayedGame.RunToEnd(modes.gardenGameAI.GetAISubController<DeepLinkGardenGameAISubController>()!.ProcessDeepLink("merrowdale://word/honeycomb"));

        Assert.True(Gems(modes) > before);
    }

    private static IdleNum Gems(GameModes modes) => modes.gardenGame.GetResourceCount(SpecType.Gems);

    private static void Say(GameModes modes, string word) => PlayedGame.RunToEnd(modes.gardenGameAI.GetAISubController<PromoCodeGardenAISubController>()!.ClaimPromoCode(word));
}
