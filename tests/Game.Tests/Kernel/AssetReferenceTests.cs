/*
 * Checks that references to sprites and prefabs come down to one path text, whichever stored form
 * they are read from. In that text "|" separates a bundle from the asset names in it, and "@"
 * separates a resource from its sub-resource.
 */
using Lantern;
using Tolvane;

namespace Merrowdale.Tests.Kernel;

/// <summary>Tables refer to a picture or template by its name, or by an object that says where it is stored.</summary>
public class AssetReferenceTests
{
    /// <summary>
    /// The asset type decides which fields count, and the others may hold leftovers: "old" must
    /// never reach the path. An empty sub-asset name adds no third part, and type 0 gives an empty
    /// path, which means not set.
    /// </summary>
    [Theory]
    [InlineData("\"ui/rose\"", "ui/rose")]
    [InlineData("""{"assetType": 2, "spriteBundleName": "ui.hd", "spriteAssetName": "rose", "spriteSubassetName": "", "spriteResourcePath": "old"}""", "ui.hd|rose")]
    [InlineData("""{"assetType": 2, "spriteBundleName": "ui.hd", "spriteAssetName": "flowers", "spriteSubassetName": "rose"}""",
        "ui.hd|flowers|rose")]
    [InlineData("""{"assetType": "Resources", "spriteResourcePath": "flowers", "spriteResourceSubPath": "rose", "spriteBundleName": "old"}""", "flowers@rose")]
    [InlineData("""{"assetType": 1, "spriteResourceSubPath": "rose", "spriteResourcePath": "flowers"}""", "flowers@rose")]
    [InlineData("""{"assetType": 0, "spriteResourcePath": "old"}""", "")]
    public void Sprite_references_are_read_from_all_their_stored_formats(string stored, string path)
    {
        TolAssetSprite picture = SerializerUtil.Deserialize<TolAssetSprite>(stored)!;
        Assert.Equal(path, picture.path);
        Assert.Equal(path != "", picture.IsSet());
        Assert.Equal(picture, new TolAssetSprite(picture));
        // Whatever form was read, the short text form is written, so that reading and writing
        // again changes nothing.
        Assert.Equal($"\"{path}\"", SerializerUtil.Serialize(picture));
    }

    [Fact]
    public void A_template_reference_has_a_bundle_and_a_name_or_holds_the_template_itself()
    {
        var template = new TolAssetPrefab("ui.hd", "");
        // A bundle without an asset name is not enough to be set. The path follows later changes
        // to either field.
        Assert.False(template.IsSet());
        template.prefabAssetName = "card";
        Assert.Equal(new TolAssetPrefab(AssetLoadType.AssetBundle, ["ui.hd", "card"]), template);
        template.prefabBundleName = "shop.hd";
        Assert.Equal("shop.hd|card", template.path);

        var made = new GameObject("Made");
        Assert.Same(made, new TolAssetPrefab(made).GetPrefab());
        Assert.NotEqual(new TolAssetPrefab(), new TolAssetPrefab(made));
    }
}
