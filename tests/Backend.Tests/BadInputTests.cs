using System.Security.Cryptography;
using System.Text;
using Lantern;
using Tolvane;

namespace Merrowdale.Tests;

/// <summary>What is broken, foreign or too new is told to the player, and the garden stays as it was.</summary>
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
    public void Newer_rules_run_if_we_signed_them_for_this_game_and_are_refused_once_if_not()
    {
        using var ours = ECDsa.Create(ECCurve.NamedCurves.nistP256);
        using var theirs = ECDsa.Create(ECCurve.NamedCurves.nistP256);
        Func<string?> shippedKey = ModuleSignature.PublicKey;
        ModuleSignature.PublicKey = ours.ExportSubjectPublicKeyInfoPem;
        try
        {
            // The same rules with something behind them: another file that says as much.
            string module = Path.Combine(content, HotfixSubManager.DLL_PATH), fetched = Path.Combine("gamedata", HotfixSubManager.DLL_PATH);
            byte[] newer = [.. File.ReadAllBytes(HotfixSubManager.ShippedPath), 0];
            Publish(newer, ours);
            for (int start = 1; start <= 2; start++)
            {
                game.Start();
                Assert.Empty(game.Dialogs);
                Assert.Equal(newer, File.ReadAllBytes(Path.Combine(DataPath.persistentDataPath, fetched)));
                Assert.DoesNotContain(game.Errors, static e => e.Contains("patch", StringComparison.Ordinal));
                GameRun.Stop();
                // A disk that loses something is no reason to refuse the rules: they are fetched again.
                File.WriteAllBytes(Path.Combine(DataPath.persistentDataPath, fetched), newer[..1000]);
            }
            foreach ((byte[] file, ECDsa signer) in new[]
            {
                ((byte[])[.. newer, 0], theirs), ("evil"u8.ToArray(), ours),
                (Replace(newer, "\u0001\0\u0005" + BundleVersionSubManager.GetBundleVersion(), "\u0001\0\u00050.9.9"), ours),
                // It calls something that this build lacks.
                (Replace(newer, "\0GetDbPlayer\0", "\0GetDbPlayed\0"), ours),
            })
            {
                Publish(file, signer);
                game.Start();
                Assert.Equal("Error/LogicModule", Assert.Single(game.Dialogs).Content.term);
                Assert.NotNull(LogicModule.Current!.FindType("Tolvane.MetaManagerExt"));
                GameRun.Stop();
                game.Dialogs.Clear();
                game.Start();
                Assert.Empty(game.Dialogs);
                GameRun.Stop();
            }

            static byte[] Replace(byte[] file, string what, string with)
            {
                int at = file.AsSpan().IndexOf(Encoding.ASCII.GetBytes(what));
                Assert.True(at > 0);
                return [.. file.AsSpan(0, at), .. Encoding.ASCII.GetBytes(with), .. file.AsSpan(at + with.Length)];
            }

            void Publish(byte[] file, ECDsa signer)
            {
                File.WriteAllBytes(module, file);
                File.WriteAllBytes(module + ModuleSignature.Ending, ModuleSignature.Sign(file, signer.ExportPkcs8PrivateKeyPem()));
                game.StartBackend(module: module);
            }
        }
        finally
        {
            ModuleSignature.PublicKey = shippedKey;
        }
    }

    [Fact]
    public void A_garden_from_a_newer_game_is_left_alone()
    {
        game.Start();
        game.Save.version = 0;
        SerializerUtil.Serialize(game.Save);
        Assert.NotEqual(0u, game.Save.version);
        game.Save.version = 99;
        GameRun.Stop();
        // Also at the second try: the first one has not written over it.
        for (int i = 0; i < 2; i++)
        {
            game.Dialogs.Clear();
            game.Begin();
            game.Until(() => game.Dialogs.Exists(static d => d.Content.term == "Save/TooNew"));
            Assert.False(GameRun.IsStarted);
            GameRun.Stop();
        }
    }

    [Fact]
    public void A_broken_list_of_files_is_made_anew()
    {
        string folder = Path.Combine(content, "game");
        Directory.CreateDirectory(folder);
        File.WriteAllText(Path.Combine(folder, "tol_files_states_v002.json"), "{\"gamedata/");
        game.Start(folder);
        Assert.Empty(game.Dialogs);
    }
}
