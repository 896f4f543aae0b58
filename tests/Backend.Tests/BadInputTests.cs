/*
 * Checks how the game starts from files that it can't fully read. The save tests let the game
 * write a save, stop it and start it again, so a check can only pass if the data went through the
 * disk. One edits the text of the stored garden between the runs, the other raises the version
 * number before the stop. The download test writes a broken file by hand before the only start.
 * xUnit creates a new instance per test, so a test gets its own game and temporary folder, and
 * Dispose removes both.
 */
using Tolvane;
using Tolvane.Merrowdale.AI;
using Tolvane.Merrowdale.Core;
using Tolvane.Merrowdale.Loot;
using Tolvane.Merrowdale.Model;

namespace Merrowdale.Tests;

/// <summary>Damaged, foreign or too new files are reported to the player, and the save stays unchanged.</summary>
public sealed class BadInputTests : IDisposable
{
    private readonly GameRun game = new();
    private readonly string content = Directory.CreateTempSubdirectory("merrowdale").FullName;

    public void Dispose()
    {
        game.Dispose();
        Directory.Delete(content, recursive: true);
    }

    [Fact]
    public void A_save_opens_without_the_module_that_wrote_it_and_keeps_that_modules_data()
    {
        const string Known = "Model.QuestStory", Gone = "Model.QuestSong", Tune = "\"tune\":{\"notes\":[1,2.50]}";
        const string Gift = "\"Gift\":{\"$type\":\"Tolvane.Ribbon\",\"$value\":{\"knots\":3}}";
        game.Start();
        new GameModes().Load(game.Save.playerData);
        GardenSaveGame garden = game.Save.playerData.gardenSave!;
        (garden.questManager.quest, garden.questManager.questsGenerated) = (new QuestStory(1, 2, 3, new LootChoice([], [])), 5);
        garden.persistVarsManager.SetVar("Gift", 3);
        game.Saves.SaveNow();
        GameRun.Stop();
        // Renames the quest's type and adds a property to the same object. The search text
        // includes the closing quote and comma, so the new property lands right behind the type
        // name.
        Rewrite(Known + "\",", $"{Gone}\",{Tune},");
        Rewrite("\"Gift\":{\"$type\":\"int\",\"$value\":3}", Gift);

        // The second round reads what the first one wrote, so the unknown data must survive being
        // loaded and saved again, not only being loaded.
        for (int start = 1; start <= 2; start++)
        {
            game.Start();
            Assert.Empty(game.Dialogs);
            var modes = new GameModes();
            modes.Load(game.Save.playerData);
            modes.gardenGameAI.GetAISubController<QuestAISubController>()!.OnFirstUpdate();
            garden = game.Save.playerData.gardenSave!;
            // The unknown quest has moved to the waiting list, and a known one has taken its
            // place.
            Assert.Equal((true, 1), (garden.questManager.quest!.IsKnown, garden.questManager.waiting.Count));
            // A variable of an unknown type reads as the default passed in, here 0.
            Assert.Equal(0, garden.persistVarsManager.GetVar("Gift", 0));
            game.Saves.SaveNow();
            GameRun.Stop();
            Assert.Contains(Tune, File.ReadAllText(Garden));
        }

        Rewrite(Gone, Known);
        // Once the type is known again, the kept value is readable. It becomes 7, not the 3 set at
        // first, so the last check proves that it comes from the edited file.
        Rewrite("Tolvane.Ribbon", "int");
        Rewrite("{\"knots\":3}", "7");
        game.Start();
        garden = game.Save.playerData.gardenSave!;
        Assert.Equal(3, Assert.IsType<QuestStory>(Assert.Single(garden.questManager.waiting)).questIndex);
        Assert.Equal(7, garden.persistVarsManager.GetVar("Gift", 0));

        static void Rewrite(string what, string with)
        {
            string text = File.ReadAllText(Garden);
            // Replace does nothing if the text is missing, and the test would then run on an
            // unedited save.
            Assert.Contains(what, text);
            File.WriteAllText(Garden, text.Replace(what, with));
        }
    }

    /// <summary>
    /// Single throws unless there is exactly one JSON file, so a second save would fail the tests
    /// that use this.
    /// </summary>
    private static string Garden => Directory.GetFiles(Path.Combine(DataPath.persistentDataPath, "saves"), "*.json").Single();

    [Fact]
    public void A_garden_from_a_newer_game_is_left_alone()
    {
        game.Start();
        game.Save.version = 0;
        SerializerUtil.Serialize(game.Save);
        // Serializing has replaced the 0 with the current version. That's why 99 is set only
        // afterwards.
        Assert.NotEqual(0u, game.Save.version);
        game.Save.version = 99;
        GameRun.Stop();
        // Start twice: the second start shows that the first one hasn't overwritten the save.
        for (int i = 0; i < 2; i++)
        {
            // Without this, the dialog of the first round would satisfy the wait in the second.
            game.Dialogs.Clear();
            game.Begin();
            game.Until(() => game.Dialogs.Exists(static d => d.Content.term == "Save/TooNew"));
            Assert.False(GameRun.IsStarted);
            GameRun.Stop();
        }
    }

    [Fact]
    public void A_damaged_list_of_downloaded_files_does_not_stop_the_start()
    {
        string folder = Path.Combine(content, "game");
        Directory.CreateDirectory(folder);
        // The JSON breaks off inside its first key, so it can't be parsed at all.
        File.WriteAllText(Path.Combine(folder, "tol_files_states_v002.json"), "{\"gamedata/");
        game.Start(folder);
        Assert.Empty(game.Dialogs);
    }
}
