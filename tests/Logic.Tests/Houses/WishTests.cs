/*
 * Plays guests' wishes through the house game's AI: a wish is drawn, chosen, furnished by buying
 * pieces and then completed for hearts. The constructor gives every test its own game with enough
 * honey and gems to buy with. While a wish is open, its house sits in the house manager under
 * HouseType.Request, and purchases are judged by what that house still lacks. Other tests cover
 * the order in which wishes are drawn, the guests' words and the placing of owned furniture in a
 * room.
 */
using System.Numerics;
using Tolvane;
using Tolvane.Merrowdale.AI;
using Tolvane.Merrowdale.Core;
using Tolvane.Merrowdale.Houses;
using Tolvane.Merrowdale.Loot;
using Tolvane.Merrowdale.Model;
using Tolvane.Merrowdale.Template;

namespace Merrowdale.Tests.Houses;

/// <summary>Guests' wishes for a house, with the real rules and catalogue.</summary>
public class WishTests
{
    private readonly GameModes modes;

    public WishTests()
    {
        // The begun game has to exist before its resources can be set; single tests lower the
        // honey again where they need a poor player.
        modes = PlayedGame.Begin();
        modes.houseGame.metaResourceManager.resources[SpecType.Honey] = new IdleNum(5000);
        modes.houseGame.metaResourceManager.resources[SpecType.Gems] = new IdleNum(500);
    }

    private HouseGame Game => modes.houseGame;

    [Fact]
    public void A_guests_wish_is_rewarded_once_when_all_its_furniture_has_been_bought()
    {
        string wish = modes.houseGameAI.GetOrGenHouseRequests()[0];
        modes.houseGameAI.ChooseHouseRequest(wish);
        // Nothing has been bought yet, so this call must not finish the wish; the next line checks
        // that its house is still there.
        modes.houseGameAI.CompleteHouseRequest();
        Assert.NotNull(Game.houseManager.GetHouse(HouseType.Request));

        // Buys each piece as often as the wish asks for it, and null means that the purchase went
        // through. After the last one nothing is lacking, so one more of the first piece is
        // refused.
        foreach (StringIntPair piece in HouseTemplate.GetById(wish)!.decorCount!)
            for (int i = 0; i < piece.value; i++)
                Assert.Null(Buy(piece.key));
        Assert.Equal("House/NotWanted", Buy(HouseTemplate.GetById(wish)!.decorCount![0].key));

        IdleNum hearts = Game.GetResourceCount(SpecType.Heart);
        // Completing twice in a row must pay once: hearts rise by 3, not 6, and the completed
        // count is 1.
        modes.houseGameAI.CompleteHouseRequest();
        modes.houseGameAI.CompleteHouseRequest();
        Assert.Null(Game.houseManager.GetHouse(HouseType.Request));
        Assert.Equal(hearts + new IdleNum(3), Game.GetResourceCount(SpecType.Heart));
        Assert.Equal(1, Game.houseManager.completedHouseCount[wish]);
        // For each piece bought for a wish, the player also gets one of their own, unless they already own one of that kind.
        Assert.All(HouseTemplate.GetById(wish)!.decorCount!,
            piece => Assert.Equal(1, Game.houseManager.GetHouseDecorOwnedCount(piece.key)));
    }

    [Fact]
    public void Wishes_for_furniture_that_the_player_owns_come_last()
    {
        // The list is split in three: the first wish is marked as completed, the middle ones get
        // all their furniture as owned, and the last three are left alone. Those three are the
        // expected draw, and both sides are sorted because their order doesn't matter here.
        string[] wishes = [.. HouseTemplate.GetAll().Where(static house => house is { approxGardenLvl: 0, decorCount.Length: > 0 })
            .Select(static house => house.templateId)];
        Game.houseManager.AddCompletedHouseId(wishes[0]);
        foreach (string known in wishes[1..^3])
            foreach (StringIntPair piece in HouseTemplate.GetById(known)!.decorCount!)
                Game.ModifyHouseDecorOwnedCount(piece.key, 1);

        Assert.Equal(wishes[^3..].Order(), Wishes.Draw(Game).Order());
    }

    [Fact]
    public void Returning_guests_use_different_words_for_each_wish_and_each_visit()
    {
        string[] wishes = [.. HouseTemplate.GetAll()
            .Where(static house => house.approxGardenLvl >= 0 && house.decorCount is { Length: > 0 })
            .Select(static house => house.templateId)];
        // A set drops equal texts, so its count reaches the number of wishes only if no two share
        // their words.
        HashSet<string> Words() => [.. wishes.Select(wish => Wishes.WordsOf(Game, wish))];

        string first = Wishes.WordsOf(Game, wishes[0]);
        foreach (int _ in Enumerable.Range(0, 3))
        {
            Assert.Equal(wishes.Length, Words().Count);
            wishes.ToList().ForEach(Game.houseManager.AddCompletedHouseId);
            // Arguments are evaluated from left to right: the old words are read before the
            // assignment replaces them. Each round therefore compares a visit with the one just
            // before it.
            Assert.NotEqual(first, first = Wishes.WordsOf(Game, wishes[0]));
        }
    }

    [Fact]
    public void Buying_furniture_without_enough_honey_costs_and_gives_nothing()
    {
        string wish = modes.houseGameAI.GetOrGenHouseRequests()[0];
        modes.houseGameAI.ChooseHouseRequest(wish);
        // Lowered after the wish was chosen, so that the purchase is the step that fails.
        Game.metaResourceManager.resources[SpecType.Honey] = new IdleNum(1);
        string piece = HouseTemplate.GetById(wish)!.decorCount![0].key;

        Assert.Equal("Error/NotEnough", Buy(piece));
        Assert.Equal(new IdleNum(1), Game.GetResourceCount(SpecType.Honey));
        Assert.Equal(0, Game.houseManager.GetHouseDecorOwnedCount(piece));
    }

    [Fact]
    public void Furniture_bought_in_the_catalogue_is_also_added_to_a_guests_wish()
    {
        string wish = modes.houseGameAI.GetOrGenHouseRequests()[0];
        modes.houseGameAI.ChooseHouseRequest(wish);
        // A piece wanted exactly once is needed: the catalogue purchase then meets the whole
        // demand, and buying it again for the guest must be refused.
        string piece = HouseTemplate.GetById(wish)!.decorCount!.First(static wanted => wanted.value == 1).key;

        CatalogHouseAISubControllerExt.ConsumeCostToUnlock(modes.houseGameAI.context, piece);

        Assert.Equal((1, 1), (Game.houseManager.GetHouseDecorOwnedCount(piece),
            Game.houseManager.GetHouse(HouseType.Request)!.CountHouseDecor(piece)));
        Assert.Equal("House/NotWanted", Buy(piece));
    }

    [Fact]
    public void Only_owned_furniture_can_be_placed_and_it_stays_inside_the_room()
    {
        const string sofa = "SofaLilacFItemHDecorTemplate", wall = "FlowersRoseWallHDecorTemplate";
        HouseType room = HouseType.Ours(0);
        Game.houseManager.SetHouse(room, new House(room, "OursHouseTemplate"));
        Game.ModifyHouseDecorOwnedCount(sofa, 1);
        Game.ModifyHouseDecorOwnedCount(wall, 2);

        // One sofa is owned and two placements are tried, so only one may end up in the room.
        // Neither position lies inside it: 99 is far beyond the right edge at 1080 / 280, about
        // 3.86, and a Y of 0 is above the upper limit of about -2.14. Whichever is used has to be
        // moved inside.
        modes.houseGameAI.PlaceHouseDecorFromInventory(sofa, room, new Vector2(99, 99), Vector2.One);
        modes.houseGameAI.PlaceHouseDecorFromInventory(sofa, room, Vector2.Zero, Vector2.One);
        HouseDecor placed = Assert.Single(Game.houseManager.GetHouse(room)!.GetUsedHouseDecorsByType(HouseDecorType.FloorItem)!);
        Assert.InRange(placed.pos.X, 0, 1080 / 280f);
        Assert.InRange(placed.pos.Y, -900 / 280f, -598 / 280f);
        Assert.Equal(1, Game.houseManager.GetHouseDecorUsedCount(sofa, isEvent: false));

        // The second wallpaper replaces the first one, which goes back into the box.
        modes.houseGameAI.PlaceHouseDecorFromInventory(wall, room, default, Vector2.One);
        modes.houseGameAI.PlaceHouseDecorFromInventory(wall, room, default, Vector2.One);
        Assert.Single(Game.houseManager.GetHouse(room)!.GetUsedHouseDecorsByType(HouseDecorType.Wallpaper)!);
        Assert.Equal(1, Game.houseManager.GetHouseDecorUsedCount(wall, isEvent: false));
    }

    private string? Buy(string piece)
    {
        // Stays in place if the callback isn't called before the method returns, so a missing
        // answer fails the tests instead of looking like null, which means success.
        string? error = "nobody answered";
        modes.houseGameAI.ConsumeCostToUnlockAndPlaceHouseDecor(HouseType.Request, piece, (e, _) => error = e);
        return error;
    }
}
