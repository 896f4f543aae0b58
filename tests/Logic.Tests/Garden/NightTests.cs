/*
 * Opens the garden at a given main chapter, runs a few frames, and checks that the chapter's name
 * and the scenery agree on day or night. The chapter is written to the player's stats before the
 * game loads them, because the views are built from the loaded player.
 */
using Lantern;
using Tolvane;
using Tolvane.Merrowdale.Core;
using Tolvane.Merrowdale.Model;
using Tolvane.Merrowdale.Template;
using Tolvane.Merrowdale.View;

namespace Merrowdale.Tests;

public sealed class NightTests : IDisposable
{
    public void Dispose() => Scenes.Clear();

    /// <summary>
    /// A journey spans three chapters: 0 to 2 are by day, 3 to 5 by night, and 6 begins the next
    /// day. The cases take both ends of the first two journeys, where a miscount by one would show.
    /// </summary>
    [Theory]
    [InlineData(0, false)]
    [InlineData(2, false)]
    [InlineData(3, true)]
    [InlineData(5, true)]
    [InlineData(6, false)]
    [InlineData(9, true)]
    public void Every_second_journey_through_the_gardens_is_by_night_in_name_and_look(int mainChapter, bool isNight)
    {
        PlayedGame.OpenRules();
        GameContent.Open(GameContent.FindFolder());
        var player = new PlayerData();
        player.metaSave.playerStatsManager.SetPlayerStat(PlayerStat.GardenMainChapter, mainChapter);
        var modes = new GameModes(GameObject.Instantiate(Templates.Load<GardenGameView>("garden/game")!));
        modes.Load(player);
        modes.PostInitialize();
        for (int frame = 0; frame < 5; frame++)
            FrameLoop.Run(1 / 60f);

        Assert.Equal(isNight, ChapterTemplate.NameIn(mainChapter, modes.gardenGame.Template.name).term == "Prestige/ByNight");
        GardenView garden = modes.gardenGameView!.GetSubView<GardenSubView>()!.GardenView!;
        Transform sky = modes.gardenGameView.GetSubView<CameraSubView>()!.GameObject.Find("Sky")!.Transform;
        foreach (Component part in (ReadOnlySpan<Component>)[sky, garden.LoungeFloorView!, garden.CropFloorViews[0]])
            Assert.Equal(isNight, part.GameObject.Find("Night")!.IsActive);
        // The land has no separate night part but is tinted: white means the sprite's own colours,
        // so any other colour counts as night.
        foreach (string land in (ReadOnlySpan<string>)["Ground/Ground0", "Hills/Hills0", "Yard/BesideHouse/Tree0"])
            Assert.Equal(isNight, garden.GameObject.Find(land)!.GetComponent<SpriteRenderer>()!.Color != Color.White);
        // The valance keeps its own colours in both cases.
        Assert.Equal(Color.White, ((CropFloorSubView)garden.CropFloorViews[0].subView!).valance!.Color);
    }
}
