using Lantern;
using Tolvane;
using Tolvane.Merrowdale.Loot;
using Tolvane.Merrowdale.Model;
using Tolvane.Merrowdale.View;

namespace Merrowdale.Tests.Views;

public class ItemWorthTests
{
    private sealed class Shown : UIResourceInfo;

    [Theory]
    [InlineData(80, 100, 100, true)]
    [InlineData(80, 80, 80, false)]
    [InlineData(80, null, 80, false)]
    public void A_reward_shows_two_numbers_only_if_it_was_worth_more_before(int now, int? before, int first, bool isLess)
    {
        var label = new GameObject("Worth").AddComponent<UIItemView>();
        (label.uiReward, label.uiFinalReward, label.finalRewardPanel) = (new GameObject("Reward").AddComponent<Shown>(),
            new GameObject("Final").AddComponent<Shown>(), new GameObject("Panel"));

        // With 80 now and 100 before, the first label gets 100 and the second 80. With an equal or
        // missing earlier chest, the first label gets 80, the panel is hidden and the second label
        // stays at zero.
        label.Initialize(null!, null!,
            new Item
            {
                chest = LootChest.ChestGold(new IdleNum(now)),
                originalChest = before is { } more ? LootChest.ChestGold(new IdleNum(more)) : null
            }, null);

        Assert.Equal((new IdleNum(first), isLess), (label.uiReward.Count, label.finalRewardPanel.ActiveSelf));
        Assert.Equal(isLess ? new IdleNum(now) : IdleNum.zero, label.uiFinalReward.Count);
        Assert.True(label.IsAnimationDone());
    }
}
