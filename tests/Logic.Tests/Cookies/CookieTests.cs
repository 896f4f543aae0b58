/*
 * Tests the rules of the cookie board and the tap areas of the tray that shows it.
 * CookieBoard.Bake makes a map, and CookieBoard.Strike changes that map or returns null when the
 * strike cannot be made. A simulated player keeps the difficulty within bounds, and a prepared
 * board shows the exact effect of single strikes.
 */
using System.Numerics;
using Lantern;
using Tolvane.Merrowdale.Events;
using Tolvane.Merrowdale.Model;
using Tolvane.Merrowdale.View;
using Tolvane.UI;

namespace Merrowdale.Tests.Events;

public class CookieTests
{
    [Fact]
    public void A_sensible_player_finds_most_cookie_treasures_and_sometimes_all_of_them()
    {
        // A fixed seed keeps the bounds below from failing by chance.
        GlobalRandom.State = RandomState.FromSeed(4);
        const int Games = 400;
        double found = 0, perfect = 0;
        for (int i = 0; i < Games; i++)
        {
            CookieCrackerMap map = CookieBoard.Bake();
            // A null strike also ends the game, as treasures may still be hidden then.
            while (map.hiddenTreasures.Count > 0 && CookieBoard.Strike(map, BestCell(map)) != null)
            {
            }
            Assert.Equal(map.totalStartingTreasures, map.foundTreasures.Count + map.hiddenTreasures.Count);
            found += (double)map.foundTreasures.Count / map.totalStartingTreasures / Games;
            perfect += (map.hiddenTreasures.Count == 0 ? 1.0 : 0) / Games;
        }
        Assert.InRange(found, 0.6, 0.85);
        Assert.InRange(perfect, 0.05, 0.35);
    }

    [Fact]
    public void A_fork_also_cracks_neighbouring_cells_and_is_not_used_up_on_an_empty_cell()
    {
        CookieCrackerMap map = CookieBoard.Bake();
        // With two points on each cell, a full hit breaks a cell and a weaker hit on a neighbour
        // only cracks it: one broken, six cracked.
        foreach (CookieCrackerGrid cell in map.grids.SelectMany(row => row))
            cell.hp = cell.maxHp = 2;
        (map.bonusDigPos, map.superBonusDigPos) = ([new(2, 2)], []);
        Dig dig = CookieBoard.Strike(map, new Vector2Int(2, 2))!;
        Assert.Equal((1, 6, 1), (dig.Broken.Count, dig.Cracked.Count, dig.ForksFound));
        int forks = map.numDigsLeft;
        Assert.Null(CookieBoard.Strike(map, new Vector2Int(2, 2)));
        Assert.Null(CookieBoard.Strike(map, new Vector2Int(-1, 9)));
        Assert.Equal(forks, map.numDigsLeft);

        // A super fork breaks the neighbours as well, so all seven cells go, and the strike uses
        // it up.
        map.superForkUseCount = 1;
        Assert.Equal(7, CookieBoard.Strike(map, new Vector2Int(3, 4))!.Broken.Count);
        Assert.Equal(0, map.superForkUseCount);
    }

    [Fact]
    public void A_tap_anywhere_on_a_cookie_hits_that_cookie_and_none_beside_it()
    {
        CookieCrackerMapView tray = GameObject.Instantiate(Templates.Load<CookieCrackerGameView>("cookies/game")!).mapView!;
        CookieCrackerMap map = CookieBoard.Bake();
        CookieTray.Lay(tray, map);
        List<GraphicSelectable> cookies = [];
        tray.GameObject.GetComponentsInChildren(cookies);
        Assert.Equal(map.Width * map.Height, cookies.Count);
        // Points at 0.55 of the grid size towards the six corners, starting straight along the y
        // axis, must belong to this cookie alone.
        foreach (GraphicSelectable cookie in cookies)
            for (int corner = 0; corner < 6; corner++)
            {
                (float x, float y) = MathF.SinCos(corner * MathF.PI / 3);
                Vector3 place = cookie.Transform.TransformPoint(new Vector3(x, y, 0) * tray.gridSize * 0.55f);
                Assert.Equal(cookie, Assert.Single(cookies, other => other.Contains(place)));
            }
        Scenes.Clear();
    }

    /// <summary>
    /// The cell where a strike does the most damage, with a preference for cells that cover the rest of a partly visible sweet.
    /// </summary>
    private static Vector2Int BestCell(CookieCrackerMap map)
    {
        (double Worth, Vector2Int Pos) best = (-1, default);
        foreach (CookieCrackerGrid cell in map.grids.SelectMany(row => row).Where(c => c.hp > 0))
        {
            double worth = Worth(cell, 2);
            foreach (Vector2Int near in map.GetAdjacentPosDumb(cell.pos.X, cell.pos.Y))
                if (map.GetGrid(near.X, near.Y) is { hp: > 0 } other)
                    worth += Worth(other, 1);
            // On a tie the first cell in row order stays.
            if (worth > best.Worth)
                best = (worth, cell.pos);
        }
        return best.Pos;

        double Worth(CookieCrackerGrid cell, int strength)
        {
            // A hidden treasure counts only once one of its cells is open, so the player uses no
            // knowledge of unseen ones. An untouched cell with two points is worth 2 + 1 = 3 for a
            // direct hit, or 7 if it covers such a treasure.
            bool looksOut = map.hiddenTreasures.Exists(t => t.pos.Contains(cell.pos) && t.pos.Any(p => map.GetGrid(p.X, p.Y)!.hp == 0));
            return Math.Min(strength, cell.hp) + (cell.hp <= strength ? 1 : 0) + (looksOut ? 4 : 0);
        }
    }
}
