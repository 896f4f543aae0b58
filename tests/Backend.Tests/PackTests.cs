/*
 * Checks how the game downloads, verifies, opens and releases texture packs, by running it without
 * a window against a real local backend. A typical test describes packs with Offer, which writes
 * their files and lists their checksums in the manifest field, and then calls Start, or Prepare
 * followed by game.Begin to watch the start itself. Prepare writes the manifest and restarts the
 * backend on the test's content folder, so offers have to come before it. The set of open packs is
 * static and outlives a test, which is why it is reset before and after each one.
 */
using System.IO.Compression;
using System.Security.Cryptography;
using System.Text;
using Lantern;
using Tolvane;
using Tolvane.AssetBundle;

namespace Merrowdale.Tests;

/// <summary>The backend offers texture packs that the game was not shipped with.</summary>
public sealed class PackTests : IDisposable
{
    /// <summary>A texture page of 4 x 4 pixels, as PNG.</summary>
    private static readonly byte[] page =
        Convert.FromBase64String("iVBORw0KGgoAAAANSUhEUgAAAAQAAAAECAYAAACp8Z5+AAAAEklEQVR42mP438DwHxkzkC4AAFBPJ+ERcipZAAAAAElFTkSuQmCC");

    /// <summary>
    /// Field initializers run before the constructor body, so GameRun has made sure that the game's
    /// content is open by the time OpenShipped is called there.
    /// </summary>
    private readonly GameRun game = new();
    private readonly ContentCopy content = new();
    /// <summary>
    /// Packs whose names match "^autumn" are required before the first scene. The second pattern,
    /// "(", is not a valid regular expression, so starts with this manifest also show that such an
    /// entry doesn't stop the game.
    /// </summary>
    private readonly TolFileManifest manifest = new() { initialRequiredPatterns = ["^autumn", "("] };

    /// <summary>Resets the open packs to the shipped ones, because earlier tests may have downloaded others.</summary>
    public PackTests() => TolAssetBundle.OpenShipped([]);

    /// <summary>
    /// The order matters: game.Dispose stops the backend, which may still be serving the content
    /// folder, before that folder's owner is disposed. The reset in between keeps packs downloaded
    /// by this test from being visible to the next one.
    /// </summary>
    public void Dispose()
    {
        game.Dispose();
        TolAssetBundle.OpenShipped([]);
        content.Dispose();
    }

    [Fact]
    public void Newer_packs_are_loaded_before_the_first_scene_and_invalid_ones_are_refused()
    {
        Offer("autumn.hd", Pack("autumn/leaf"));
        // Offer takes the checksum from these very bytes, so the download passes verification and
        // the file is refused only when it is opened as a pack.
        Offer("autumn2.hd", "no pack at all"u8.ToArray());
        // This name leads out of the download folder. Offer only lists it in the manifest; the
        // search for evil.hd below shows that nothing was written anywhere in the run's folder.
        Offer("../../evil.hd", Pack("evil"));
        Offer("autumn3_zip.hd.zip", Archive("autumn3_zip/nut.hd", Pack("autumn/nut")));
        // The manifest counts lengths in kilobytes: 40 * 1024 appears as "40.0 MB" in the progress
        // text checked below. The real file is far smaller, so the text can only come from this
        // entry.
        manifest.fileLength["autumn.hd"] = 40 * 1024;
        Prepare();
        game.Begin();
        var progress = new MetaLoadProgress { isVersionCheckDone = true };
        var seen = new List<(float Value, string Text)>();
        // Until evaluates its condition before every slice of frames, so this samples the loading
        // progress all the way through the start.
        game.Until(() =>
        {
            progress.UpdateLoadingStatus(out float value, out _, out string text);
            seen.Add((value, text));
            return GameRun.IsStarted;
        });
        Assert.Contains(seen, static s => s.Value == 11 && s.Text.EndsWith(" 40.0 MB [autumn.hd]", StringComparison.Ordinal));
        // Sorting leaves the sequence unchanged only if the progress value never went down.
        Assert.Equal(seen.Select(static s => s.Value).Order(), seen.Select(static s => s.Value));
        Assert.Equal(4, Assets.Load<Sprite>("autumn/leaf")!.Size.X);
        Assert.NotNull(new TolAssetSprite("autumn.hd", "autumn/leaf", "autumn/leaf").GetSprite());
        Assert.Equal(4, Assets.Load<Sprite>("autumn/nut")!.Size.X);
        Assert.Empty(Directory.GetFiles(Path.Combine(DataPath.persistentDataPath, ".."), "evil.hd", SearchOption.AllDirectories));
        Assert.Empty(game.Dialogs);

        // Damage the file on disk: the next start downloads it again.
        GameRun.Stop();
        // Without this the pack from the first run would still be open, and the wait at the end
        // would succeed without a new download.
        TolAssetBundle.OpenShipped([]);
        string file = Directory.GetFiles(DataPath.persistentDataPath, "autumn.hd", SearchOption.AllDirectories).Single();
        // The extra byte leaves the pack's content intact but changes its checksum, so the damage
        // shows only if the file on disk is verified again.
        File.WriteAllBytes(file, [.. Pack("autumn/leaf"), 1]);
        game.Start();
        game.Until(() => Assets.Exists(typeof(Sprite), "autumn/leaf"));
    }

    /// <summary>On a USB stick, macOS writes a hidden file "._NAME" beside each file.</summary>
    [Fact]
    public void A_hidden_file_beside_a_shipped_pack_is_skipped()
    {
        string shipped = Assets.Folder;
        Directory.CreateDirectory(content["AB"]);
        try
        {
            foreach (string pack in Directory.GetFileSystemEntries(Path.Combine(shipped, "AB")))
                File.CreateSymbolicLink(content["AB", Path.GetFileName(pack)], pack);
            File.WriteAllBytes(content["AB", "._garden.hd"], new byte[4096]);
            Assets.Folder = content.Folder;
            TolAssetBundle.OpenShipped([]);
            Assert.Contains(TolAssetBundle.instance.Packs, static pack => pack.Name == "garden.hd");
        }
        finally
        {
            // Assets.Folder is static. Dispose calls OpenShipped after this, and later tests start
            // their backends on this folder by default.
            Assets.Folder = shipped;
        }
    }

    [Fact]
    public void A_restart_while_the_first_packs_are_being_opened_does_not_stop_the_next_start()
    {
        Prepare();
        game.Begin();
        // A null value in the cache marks a pack whose opening has begun but not finished, which
        // is the moment this test needs.
        game.Until(static () => TolAssetBundle.instance.m_bundleCache.ContainsValue(null));
        TolConsentManager.DeclareAge(30);
        MetaManager before = MetaManager.instance!;
        // The restart destroys this object, which ends its routines. Here they end at once, before the pack is open.
        before.StopAllRoutines();
        Scenes.Load("Restart");
        // Comparing with the old manager is necessary, since IsStarted looks at whichever instance
        // is current and the old one could satisfy it.
        game.Until(() => MetaManager.instance != before && GameRun.IsStarted);
    }

    /// <summary>
    /// The module may skip the download if the saved checksum of the required packs still matches. So the checksum must not be saved before
    /// all of them can be used.
    /// </summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_checksum_of_the_required_packs_is_saved_only_when_all_of_them_can_be_used(bool isWhole)
    {
        Offer("autumn.hd", isWhole ? Pack("autumn/leaf") : "no pack at all"u8.ToArray());
        Start();
        FrameLoop.Run(0.2f);
        TolAssetBundleDownloadSubManager packs = TolAssetBundleDownloadSubManager.instance!;
        Assert.Equal(isWhole ? packs.curRequiredDownloadsMD5 : null, packs.GetLastCompletedRequiredDownloadsMD5());
        // This holds for the broken pack too, and the game has started in both cases. The saved
        // checksum is therefore what tells a usable pack from a merely downloaded one.
        Assert.True(packs.IsAssetBundleReady("autumn.hd"));
        Assert.Equal(isWhole, File.Exists(Path.Combine(DataPath.persistentDataPath, "RequiredDownloadsLastSuccessMD5.txt")));
        // The checksum doesn't depend on the order of the list: the entries b and a are sorted by
        // name and joined as "a:1;b:2;" before hashing.
        Assert.Equal(MD5Util.CalculateMD5("a:1;b:2;"u8.ToArray()),
            TolAssetBundleDownloadSubManager.CalculateMD5FromDownloadList([("b", "2"), ("a", "1")]));
    }

    [Fact]
    public void A_sprite_is_shown_in_low_resolution_until_its_pack_is_downloaded()
    {
        manifest.ignoreBlackListPatterns = ["^winter"];
        // The name doesn't match "^autumn", so the game starts without waiting for this pack.
        Offer("winter.hd", Pack("winter/hat", "winter/scarf"));
        // The low resolution name is made from the pack and the sprite: "winter.hd|winter/hat"
        // becomes "winter_winter/hat_ld".
        Offer(TolAssetBundle.LOWRES_BUNDLE_FILE_NAME, Pack("winter_winter/hat_ld"));
        Start();
        Image image = new GameObject("Hat", isRect: true).AddComponent<Image>();
        TolAssetSpriteRenderer binder = image.GameObject.AddComponent<TolAssetSpriteRenderer>();
        binder.SetAndUpdateSprite(new TolAssetSprite("winter.hd|winter/hat"));
        Assert.Equal("winter_winter/hat_ld", image.Sprite?.Name);
        game.Until(() => image.Sprite?.Name == "winter/hat");
        // The hold moves along with the sprite: once the full one is shown, the low resolution
        // pack is free again.
        Assert.True(TolAssetBundle.instance.IsHeld("winter.hd"));
        Assert.False(TolAssetBundle.instance.IsHeld(TolAssetBundle.LOWRES_BUNDLE_FILE_NAME));

        // The pack stays in use while the sprite changes. It is released while the image is inactive.
        binder.SetAndUpdateSprite(new TolAssetSprite("winter.hd|winter/scarf"));
        // No frames run between the change and this check, so a sprite from a pack already in use
        // must appear at once, without the low resolution step.
        Assert.Equal("winter/scarf", image.Sprite?.Name);
        binder.controlsAlpha = false;
        image.GameObject.SetActive(false);
        Assert.False(TolAssetBundle.instance.IsHeld("winter.hd"));
        image.GameObject.SetActive(true);
        Assert.Equal(("winter/scarf", true), (image.Sprite?.Name, image.Enabled));
        Assert.True(TolAssetBundle.instance.IsHeld("winter.hd"));
        GameObject.Destroy(image.GameObject);
        // The hold is checked only after some frames have run, as the destruction of an object
        // takes effect in the frame loop.
        FrameLoop.Run(0.1f);
        Assert.False(TolAssetBundle.instance.IsHeld("winter.hd"));
    }

    [Fact]
    public void A_pack_downloaded_by_a_rule_can_be_used_as_soon_as_the_download_ends()
    {
        manifest.ignoreBlackListPatterns = ["^winter"];
        Offer("winter.hd", Pack("winter/hat"));
        Start();
        TolAssetBundleDownloadSubManager packs = TolAssetBundleDownloadSubManager.instance!;
        var entry = new DownloadQueueEntry("winter.hd", priority: 0, isRequired: false, prestigeLvl: 0);
        // The entry is set by hand and cleared by the download's callback, so null means that the
        // download has ended.
        packs.curDownloadEntry = entry;
        TolFileDownloaderSubManager.instance!.CheckAndDownloadFile(entry.GetFullUrlFixed(),
            packs.manifest!.GetAssetBundleCheckSumsCompressed(entry.bundle), _ => packs.curDownloadEntry = null);
        game.Until(() => packs.curDownloadEntry == null);
        Assert.True(Assets.Exists(typeof(Sprite), "winter/hat"));
    }

    [Fact]
    public void A_pack_with_a_wrong_checksum_is_never_used_and_an_unreadable_one_is_tried_once()
    {
        manifest.ignoreBlackListPatterns = ["^winter"];
        Offer("winter.hd", "no pack at all"u8.ToArray());
        Offer("autumn.hd", Pack("autumn/leaf"));
        string right = manifest.assetBundleChecksum["autumn.hd"];
        // The required pack now carries the checksum of another file, so its download can't be
        // verified and the start stops with a dialog.
        manifest.assetBundleChecksum["autumn.hd"] = manifest.assetBundleChecksum["winter.hd"];
        Prepare();
        game.Begin();
        game.Until(() => game.Dialogs.Count > 0);
        Assert.False(Assets.Exists(typeof(Sprite), "autumn/leaf"));
        manifest.assetBundleChecksum["autumn.hd"] = right;
        // The running backend serves the corrected manifest from the same folder, so accepting the
        // dialog is enough to retry; no restart is needed.
        WriteManifest();
        game.Accept("Error/PleaseCheckConnection");
        game.Until(() => GameRun.IsStarted);
        Assert.True(Assets.Exists(typeof(Sprite), "autumn/leaf"));

        TolAssetSpriteRenderer binder = new GameObject("Hat",
            isRect: true).AddComponent<Image>().GameObject.AddComponent<TolAssetSpriteRenderer>();
        binder.SetAndUpdateSprite(new TolAssetSprite("winter.hd|winter/hat"));
        game.Until(() => game.Errors.Any(IsAboutWinter));
        // One more second of frames gives a repeated attempt the time to log a second error, which
        // Assert.Single would catch.
        FrameLoop.Run(1);
        Assert.Single(game.Errors, IsAboutWinter);

        static bool IsAboutWinter(string error) => error.Contains("Encountered Error For: winter.hd", StringComparison.Ordinal);
    }

    [Fact]
    public void Loading_a_missing_asset_calls_back_with_null()
    {
        Offer("autumn.hd", Pack("autumn/leaf"));
        Start();
        var answers = new List<string?>();
        // Three requests can't be met: an unknown pack, an unknown sprite in a known pack, and a
        // pack name with a path. The last two are equal on purpose, so that the same sprite is
        // requested and released through two separate objects.
        AssetData[] wanted = [.. new[]
        {
            "nowhere.hd|leaf", "autumn.hd|acorn", "../autumn.hd|leaf", "autumn.hd|autumn/leaf", "autumn.hd|autumn/leaf"
        }.Select(static a => TolAssetBundle.GetBundlePathData(a)!)];
        foreach (AssetData asset in wanted)
            asset.LoadAsync<Sprite>(sprite => answers.Add(sprite?.Name));
        game.Until(() => answers.Count == 5);
        // OfType drops the nulls, so five answers with two names mean that the three others were
        // null.
        Assert.Equal(["autumn/leaf", "autumn/leaf"], answers.OfType<string>());

        // Unload the pack's textures, then release two sprites: one while it loads again, and one that was loaded before. Neither may keep
        // the pack in use.
        PicturePack pack = TolAssetBundle.instance.Packs.Single(static p => p.Name == "autumn.hd");
        TolAssetBundle.instance.Close(pack);
        wanted[3].LoadAsync<Sprite>(sprite => answers.Add("never told"));
        wanted[3].Unload();
        wanted[4].Unload();
        game.Until(() => pack.IsInMemory);
        FrameLoop.Run(0.1f);
        Assert.False(TolAssetBundle.instance.IsHeld("autumn.hd"));
        // Still five: the request that was released while loading must not call back.
        Assert.Equal(5, answers.Count);
    }

    [Fact]
    public void The_loading_screen_waits_for_templates_that_are_still_loading_but_not_for_missing_ones()
    {
        Start();
        // GameRun.Start opens no scene, so the scene manager that keeps the loading locks is added
        // by hand.
        TolSceneManager scenes = MetaManager.instance!.tolSceneManager = MetaManager.instance.GameObject.AddComponent<TolSceneManager>();
        foreach ((string template, bool isThere) in new[] { ("houses/decor", true), ("nowhere.hd|tree", false) })
        {
            TolAssetPrefabInstantiator place = new GameObject("Place").AddComponent<TolAssetPrefabInstantiator>();
            (place.prefab, place.async) = (new TolAssetPrefab(template), true);
            place.Instantiate();
            Assert.Equal(isThere, scenes.HasLock("Place_0"));
            // A missing template gets its single child immediately and takes no lock, while an
            // existing one has no child until it is loaded.
            Assert.Equal(isThere ? 0 : 1, place.Transform.ChildCount);
            game.Until(() => place.Transform.ChildCount == 1);
            Assert.False(scenes.HasLock("Place_0"));
        }
    }

    /// <summary>A texture that isn't drawn for a while may be unloaded while its pack is still loading. It must be loaded again.</summary>
    [Fact]
    public void Textures_unloaded_while_their_pack_is_loading_are_loaded_again()
    {
        Offer("autumn.hd", Pack("autumn/leaf"));
        Start();
        BundleCache autumn = TolAssetBundle.instance.LoadAssetBundle("autumn.hd")!;
        autumn.assetBundle.Unload();
        System.Collections.IEnumerator waiting = autumn.WaitForAssetLoad();
        // The routine is stepped by hand. Its first step finds the textures unloaded, and true
        // means that it is still waiting.
        Assert.True(waiting.MoveNext());
        game.Until(() => autumn.assetBundle.IsInMemory);
        autumn.assetBundle.Unload();
        // Each check advances the routine by one step. It may end only after it has noticed the
        // second unload and loaded the textures again.
        game.Until(() => !waiting.MoveNext());
        Assert.True(autumn.assetBundle.IsReady);
    }

    [Theory]
    [InlineData("houses/decor")]
    [InlineData("houses.hd|houses/decor")]
    public void A_pack_is_held_until_the_last_copy_of_its_template_is_destroyed(string template)
    {
        var prefab = new TolAssetPrefab(template);
        string pack = TolAssetBundle.GetVariantAssetBundleName("houses.hd")!;
        // The second copy is cloned from the template directly, not through prefab.Instantiate,
        // and must hold the pack just the same.
        GameObject first = prefab.Instantiate()!, second = GameObject.Instantiate(prefab.GetPrefab()!);
        foreach (GameObject copy in new[] { first, second })
        {
            // In the second round the first copy is already gone, so this shows that the remaining
            // one holds the pack alone.
            Assert.True(TolAssetBundle.instance.IsHeld(pack));
            GameObject.Destroy(copy);
            FrameLoop.Run(0.1f);
        }
        Assert.False(TolAssetBundle.instance.IsHeld(pack));
    }

    private void Start()
    {
        Prepare();
        game.Start();
    }

    /// <summary>
    /// Call this after the offers and before the game begins. It replaces the backend that GameRun
    /// started on the shipped content.
    /// </summary>
    private void Prepare()
    {
        WriteManifest();
        game.StartBackend(content: content.Folder);
    }

    private void WriteManifest()
    {
        Directory.CreateDirectory(content["AB"]);
        File.WriteAllText(content["AB", TolFileManifest.ShippedPacks], SerializerUtil.Serialize(manifest));
    }

    /// <summary>
    /// Adds a pack to the content folder and to the manifest in memory; the game sees the entry
    /// only after WriteManifest. Both checksums are computed from the given bytes, so even a broken
    /// pack is listed correctly, and a test that wants a mismatch has to change the manifest
    /// itself.
    /// </summary>
    private void Offer(string name, byte[] pack)
    {
        string file = content["AB", name];
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        // Names that lead out of the folder are listed but not written, so the test itself leaves
        // no such file behind.
        if (!name.StartsWith("..", StringComparison.Ordinal))
            File.WriteAllBytes(file, pack);
        using var stream = new MemoryStream(pack);
        (manifest.assetBundleChecksum[name], manifest.assetBundleCrcs[name]) = (Convert.ToHexStringLower(MD5.HashData(pack)),
            PicturePack.CrcOf(stream));
    }

    private static byte[] Archive(string name, byte[] pack)
    {
        using var file = new MemoryStream();
        // The archive has to be disposed before ToArray, because ZipArchive writes its central
        // directory only then.
        using (var archive = new ZipArchive(file, ZipArchiveMode.Create))
        using (Stream entry = archive.CreateEntry(name).Open())
            entry.Write(pack);
        return file.ToArray();
    }

    /// <summary>Builds a pack with a single texture, which each of its sprites shows in full.</summary>
    private static byte[] Pack(params string[] pictures)
    {
        string index = $"{PicturePack.PageMark} page 4 4 4 4 0 {page.Length}\n" + string.Concat(
            pictures.Select(static p => $"{p} 0 0 0 4 4 -2 -2 4 4 4 4 0.5 0.5 0 0 0 0\n"));
        // The layout is four bytes with the index length, the index, and then the PNG. The length
        // counts characters, so the index must be plain ASCII for it to equal the number of bytes.
        return [.. BitConverter.GetBytes(index.Length), .. Encoding.UTF8.GetBytes(index), .. page];
    }
}
