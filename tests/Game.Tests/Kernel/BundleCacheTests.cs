/*
 * Checks two parts of bundle handling: cached assets are told apart by type as well as name, and a
 * manifest turns its checksums into an ordered download list.
 */
using Lantern;
using Tolvane.AssetBundle;

namespace Merrowdale.Tests.Kernel;

public class BundleCacheTests
{
    [Fact]
    public void Assets_of_different_types_may_have_the_same_name()
    {
        var cache = new BundleCache(null!);
        var template = new GameObject("tower/box");
        var material = new Material("tower/box");
        cache.Add("tower/box", template);
        Assert.Null(cache.GetAsset<Material>("tower/box"));
        cache.Add("tower/box", material);
        Assert.Same(material, cache.GetAsset<Material>("tower/box"));

        // Removal takes the object along with the name, so the material of the same name must
        // stay.
        Assert.True(cache.Remove("tower/box", template));
        Assert.Null(cache.GetAsset<GameObject>("tower/box"));
        Assert.Same(material, cache.GetAsset<Material>("tower/box"));
    }

    [Fact]
    public void Packs_are_fetched_in_the_order_that_the_backend_wants()
    {
        var manifest = new TolAssetBundleManifest
        {
            initialPriorityPatterns = ["^yard", "^gar"],
            checksums = new() { ["bears"] = "1", ["garden"] = "2", ["houses"] = "3", ["yard"] = "4" }
        };
        // The order of the patterns decides, not the alphabet: "^yard" comes before "^gar". Packs
        // that match no pattern follow at the end.
        manifest.GetDownloadList(out List<string> wanted, out _, out _);
        Assert.Equal(["yard", "garden", "bears", "houses"], wanted);
    }
}
