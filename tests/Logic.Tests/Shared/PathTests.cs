/*
 * Builds a lawn grid and a pond as scene objects for each test and asks the grid for paths. The
 * first two tests check the paths against Obstacle.IsAt, and the others check how the grid changes
 * when it is made finer. Scene and screen size are shared static state, so they are put back
 * afterwards.
 */
using System.Numerics;
using Lantern;
using Tolvane;
using Tolvane.Merrowdale.View;

namespace Merrowdale.Tests;

/// <summary>Finds paths on a lawn of 2 x 2 units with a pond in its middle.</summary>
public sealed class PathTests : IDisposable
{
    private readonly GridGraph lawn;
    private readonly Obstacle pond;

    public PathTests()
    {
        // The content must be open before the picture of the pond is loaded below. The grid's 20
        // cells of 0.1 give the side of 2 units.
        GameContent.Open(GameContent.FindFolder());
        lawn = new GameObject("Lawn").AddComponent<GridGraph>();
        (lawn.graphName, lawn.width, lawn.depth, lawn.nodeSize) = ("Lawn", 20, 20, 0.1f);
        SpriteRenderer water = new GameObject("Pond").AddComponent<SpriteRenderer>();
        water.Sprite = Assets.Load<Sprite>("yard/pond");
        pond = water.GameObject.AddComponent<Obstacle>();
        (pond.picture, pond.depth) = (water, 0.3f);
    }

    public void Dispose() => Scenes.Clear();

    [Fact]
    public void A_path_leads_around_obstacles_and_is_straight_where_there_are_none()
    {
        var way = new List<Vector2>();
        (Vector2 from, Vector2 to) = (new(0, -0.6f), new(0.05f, 0.7f));
        lawn.FindPath(from, to, way);
        // Both ends must be exact, not moved to the nearest cell. More than two points mean that
        // the path has a bend.
        Assert.Equal((from, to), (way[0], way[^1]));
        Assert.True(way.Count > 2);
        // Takes samples along each section, about 20 of them, because a line can cross the pond
        // even if both its ends are dry.
        for (int i = 1; i < way.Count; i++)
            for (float t = 0; t <= 1; t += 0.05f)
                Assert.False(Obstacle.IsAt(Vector2.Lerp(way[i - 1], way[i], t)), $"through the pond between {way[i - 1]} and {way[i]}");

        // The same list is passed again, so FindPath must replace the old points and not add to
        // them.
        pond.Enabled = false;
        lawn.FindPath(from, to, way);
        Assert.Equal([from, to], way);
    }

    [Fact]
    public void Paths_lead_out_of_obstacles_but_never_into_them()
    {
        var way = new List<Vector2>();
        // The middle lies in the pond. A path from there must reach the shore exactly, while a
        // path to it must stop outside the water.
        Vector2 middle = new(0, 0.1f), shore = new(-0.9f, -0.9f);
        lawn.FindPath(middle, shore, way);
        Assert.Equal(shore, way[^1]);
        lawn.FindPath(shore, middle, way);
        Assert.False(Obstacle.IsAt(way[^1]));
    }

    [Fact]
    public void A_finer_path_grid_covers_the_same_area()
    {
        // Cells shrink to 0.1 * 0.8205 = 0.08205. The side of 2 then needs 24.4 cells, rounded up
        // to 25, which cover about 2.05.
        lawn.Scale(0.8205f);
        Assert.Equal(25, lawn.width);
        Assert.InRange(lawn.width * lawn.nodeSize, 2, 2.1f);
    }

    [Fact]
    public void The_path_grid_is_fitted_to_a_tall_window_only_once()
    {
        Vector2Int before = Camera.ScreenSize;
        Camera.ScreenSize = new Vector2Int(900, 1950);
        YardGameView yard = new GameObject("Yard").AddComponent<YardGameView>();
        yard.astarPathGraphName = "Lawn";
        // Opening the yard again must not scale the grid again, or its width would grow past the
        // 25 cells of a single fitting.
        for (int i = 0; i < 3; i++)
            yard.Initialize(PlayedGame.Begin().yardGame);
        Camera.ScreenSize = before;
        Assert.Equal(25, lawn.width);
    }
}
