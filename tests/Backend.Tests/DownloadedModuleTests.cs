using System.Security.Cryptography;
using System.Text;
using Lantern;
using Tolvane;
using Tolvane.Merrowdale.Model;

namespace Merrowdale.Tests;

/// <summary>Downloaded modules: valid ones run, and a broken one costs no player a save.</summary>
public sealed class DownloadedModuleTests : IDisposable
{
    private readonly GameRun game = new();
    private readonly string content = Directory.CreateTempSubdirectory("merrowdale").FullName;
    private readonly ECDsa ours = ECDsa.Create(ECCurve.NamedCurves.nistP256);
    private readonly Func<string?> shippedKey = ModuleSignature.PublicKey;

    /// <summary>The shipped module with an extra byte at the end: it works the same, but is another file.</summary>
    private readonly byte[] newer = [.. File.ReadAllBytes(HotfixSubManager.ShippedPath), 0];

    public DownloadedModuleTests() => ModuleSignature.PublicKey = ours.ExportSubjectPublicKeyInfoPem;

    /// <summary>Whether a downloaded module is running. Unlike the shipped one, it is loaded from bytes and has no file location.</summary>
    private static bool IsForeign => LogicModule.Current?.Assembly.Location == "";

    public void Dispose()
    {
        game.Dispose();
        ModuleSignature.PublicKey = shippedKey;
        ours.Dispose();
        Directory.Delete(content, recursive: true);
    }

    [Fact]
    public void A_newer_module_runs_only_if_it_is_signed_and_fits_this_game()
    {
        using var theirs = ECDsa.Create(ECCurve.NamedCurves.nistP256);
        string fetched = Path.Combine("gamedata", HotfixSubManager.DLL_PATH);
        Publish(newer, ours);
        for (int start = 1; start <= 2; start++)
        {
            game.Start();
            Assert.Empty(game.Dialogs);
            Assert.Equal(newer, File.ReadAllBytes(Path.Combine(DataPath.persistentDataPath, fetched)));
            Assert.DoesNotContain(game.Errors, static e => e.Contains("patch", StringComparison.Ordinal));
            PlayOn();
            Close();
            // A file damaged on disk is no reason to refuse the module: it is downloaded again.
            File.WriteAllBytes(Path.Combine(DataPath.persistentDataPath, fetched), newer[..1000]);
        }
        foreach ((byte[] file, ECDsa signer, bool isTold) in new[]
        {
            ((byte[])[.. newer, 0], theirs, true), ("evil"u8.ToArray(), ours, true),
            // Built for another version of the game: it is refused without a message to the player.
            (Replace(newer, "\u0001\0\u0005" + BundleVersionSubManager.GetBundleVersion(), "\u0001\0\u00050.9.9"), ours, false),
            // Calls a method that this build lacks.
            (Replace(newer, "\0GetDbPlayer\0", "\0GetDbPlayed\0"), ours, true),
        })
        {
            Publish(file, signer);
            game.Start();
            Assert.Equal(isTold ? ["Error/LogicModule"] : [], game.Dialogs.Select(static d => d.Content.term));
            // The last working module keeps running.
            Assert.True(IsForeign);
            GameRun.Stop();
            game.Dialogs.Clear();
            game.Start();
            Assert.True(IsForeign);
            Assert.Empty(game.Dialogs);
            GameRun.Stop();
        }

        // When the backend no longer offers a newer module, the game returns to the shipped one.
        game.StartBackend();
        game.Start();
        Assert.False(IsForeign);

        static byte[] Replace(byte[] file, string what, string with)
        {
            int at = file.AsSpan().IndexOf(Encoding.ASCII.GetBytes(what));
            Assert.True(at > 0);
            return [.. file.AsSpan(0, at), .. Encoding.ASCII.GetBytes(with), .. file.AsSpan(at + with.Length)];
        }
    }

    [Fact]
    public void If_the_public_key_for_modules_is_invalid_the_game_starts_without_downloaded_ones()
    {
        string pem = ours.ExportSubjectPublicKeyInfoPem();
        ModuleSignature.PublicKey = () => pem.Remove(40, 4);
        Publish(newer, ours);
        game.Start();
        Assert.False(IsForeign);
    }

    [Fact]
    public void A_module_with_which_the_game_crashes_twice_in_a_row_is_blocked_for_a_day()
    {
        Publish(newer, ours);
        // After a single crash during the start the module is tried again, because the cause may have been a power cut.
        game.Begin("killed");
        game.Until(static () => IsForeign);
        game.Copy(DataPath.persistentDataPath, "after it");
        GameRun.Stop();
        game.Start("after it");
        Assert.True(IsForeign);
        Assert.Empty(game.Dialogs);
        PlayOn();
        game.KillAndStart();
        Assert.Equal(("Error/LogicModule", false), (Assert.Single(game.Dialogs).Content.term, IsForeign));
        PlayOn();
        game.Pass(TimeSpan.FromDays(1));
        game.KillAndStart();
        Assert.Equal((1, true), (game.Dialogs.Count, IsForeign));
    }

    [Fact]
    public void After_two_crashes_in_a_row_the_last_module_that_worked_is_used()
    {
        Publish(newer, ours);
        game.Start();
        PlayOn();
        Close();
        Publish([.. newer, 0], ours);
        game.Start();
        PlayOn();
        game.KillAndStart();
        Assert.Empty(game.Dialogs);
        PlayOn();
        game.KillAndStart();
        Assert.Equal(("Error/LogicModule", true), (Assert.Single(game.Dialogs).Content.term, IsForeign));
        PlayOn();

        // Closing the game while a question is open during the start doesn't count as a crash of the module.
        for (int start = 1; start <= 3; start++)
        {
            AppLife.Quit();
            game.Copy(DataPath.persistentDataPath, "closed" + start);
            GameRun.Stop();
            game.Begin("closed" + start);
            game.Until(static () => HotfixSubManager.instance?.IsInit() == true);
        }
        Assert.Equal((1, true), (game.Dialogs.Count, IsForeign));
    }

    private sealed class StrangeGarden : GardenSaveGame;

    [Fact]
    public void A_module_that_makes_the_save_unserializable_is_rejected()
    {
        Publish(newer, ours);
        game.Start();
        PlayOn();
        game.Save.playerData.gardenSave = new StrangeGarden();
        game.Saves.SaveNow();
        game.Until(static () => LogicModule.Current == null);
        GameRun.Stop();
        game.Start();
        Assert.Equal(("Error/LogicModule", false), (Assert.Single(game.Dialogs).Content.term, IsForeign));
    }

    private void Publish(byte[] file, ECDsa signer)
    {
        string module = Path.Combine(content, HotfixSubManager.DLL_PATH);
        File.WriteAllBytes(module, file);
        File.WriteAllBytes(module + ModuleSignature.Ending, ModuleSignature.Sign(file, signer.ExportPkcs8PrivateKeyPem()));
        game.StartBackend(module: module);
    }

    /// <summary>Plays until the garden has loaded and runs.</summary>
    private static void PlayOn()
    {
        for (int i = 0; i < 60; i++)
            FrameLoop.Run(0.05f);
    }

    private static void Close()
    {
        AppLife.Quit();
        GameRun.Stop();
    }
}
