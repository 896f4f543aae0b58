using Tolvane;
using Tolvane.Merrowdale.Core;
using Tolvane.Merrowdale.Model;

namespace Merrowdale.Tests.Saves;

/// <summary>
/// Opens a save after three weeks of play. The file must not be changed: when a stored name changes in the code, the old one must still be
/// read, or all players lose what is stored under it.
/// </summary>
public sealed class OldSaveTests : IDisposable
{
    /// <summary>Number of frames after which all features have started. They start one after the other.</summary>
    private const int FirstFrames = 10;

    internal static readonly DateTimeOffset SavedAt = new(2027, 1, 27, 21, 0, 0, TimeSpan.Zero);

    private readonly GameClock clock = new(SavedAt);

    public void Dispose() => clock.Dispose();

    [Fact]
    public void An_old_save_opens_with_all_its_progress()
    {
        PlayedGame.OpenRules();
        var modes = new GameModes();
        modes.Load(Read());
        modes.PostInitialize();
        for (int i = 0; i < FirstFrames; i++)
            modes.OnUpdate(0.05f);
        GardenGame game = modes.gardenGame;
        Assert.Equal(("HillTeahouseGardenTemplate", 8, 24, 6, 12),
            (game.gardenTemplateId, game.floorManager.floors.Values.Count(static floor => floor.lvl >= 0), game.dailyStreakManager.curStreakDay, game.petEventManager.petLvl,
                modes.houseGame.houseManager.completedHouseCount.Count));
        // In the save, the perks of this floor are stored only in the format of the first versions.
        Assert.Equal(3, game.floorManager.GetFloor("RadishCropTemplate")!.GetPerkHighestUnlockedLvl("Perk_Crop_Value"));
    }

    internal static PlayerData Read()
    {
        using Stream file = typeof(OldSaveTests).Assembly.GetManifestResourceStream("three_weeks.json")!;
        var saved = new byte[file.Length];
        file.ReadExactly(saved);
        return (PlayerData)SerializerUtil.DeserializeStrictly(typeof(PlayerData), saved)!;
    }
}
