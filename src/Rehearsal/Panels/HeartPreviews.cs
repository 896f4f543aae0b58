/*
 * Lists the previews of the heart level view, of what its how-to-play button opens, and of the
 * view after a grant of 14 hearts.
 */
namespace Tolvane.Merrowdale.View;

internal sealed class HeartPreviews : FeaturePreviews
{
    internal override Preview[] All { get; } =
    [
        new("hearts", HeartLvlViewExt.Open),
        new("hearts from", static (game, view) => HeartLvlViewExt.OnHowToPlayButtonClick(game, view, null!)),
        new("hearts level", static (game, view) =>
        {
            game.GrantLoot(LootChest.ChestHeart(new IdleNum(14)), AnalyticsSource.Quest_Claim);
            HeartLvlViewExt.Open(game, view);
        }),
    ];
}
