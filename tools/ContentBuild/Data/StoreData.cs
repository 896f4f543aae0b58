/*
 * Creates one JSON object with the store's products, each under the name in its "field" column.
 * Products reads the platforms' ids from BuildInfo/IAP.json once and passes them to Product, which
 * builds the record of one row.
 */
using System.Text.Json.Nodes;

namespace Merrowdale.ContentBuild.Data;

/// <summary>Creates the products of the game's store from their table, with their ids in the stores of the platforms.</summary>
internal static class StoreData
{
    private const string GemPacks = "gemProducts";

    internal static JsonObject Products(Tables tables, string source)
    {
        JsonNode ids = JsonNode.Parse(File.ReadAllText(Path.Combine(source, "BuildInfo", "IAP.json")))!;
        // The array is added before the loop, so it exists even if the table has no gem packs.
        // Every other field holds a single product.
        var store = new JsonObject { [GemPacks] = new JsonArray() };
        foreach (Row row in tables.Read("products"))
        {
            JsonObject product = Product(row, ids);
            if (row["field"] == GemPacks)
                store[GemPacks]!.AsArray().Add(product);
            else
                store[row["field"]] = product;
        }
        return store;
    }

    private static JsonObject Product(Row row, JsonNode ids)
    {
        var product = new JsonObject { ["key"] = row["key"], ["idIos"] = Id("ios", "key"), ["idAndroid"] = Id("android", "key") };
        if (row["keyAlt"] != "")
            (product["idIosA"], product["idAndroidA"]) = (Id("ios", "keyAlt"), Id("android", "keyAlt"));
        product["name"] = GardenData.Term("Product/" + row["name"]);
        product["spriteAsset"] = row["icon"];
        product["price"] = row.Number("price");
        product["loots"] = new JsonArray(GardenData.Chest(row["specType"], row.Number("dropCount")));
        return product;

        // A missing platform, a missing key and a null value all end in the same error, which
        // names the product's row.
        string Id(string platform, string column) =>
            ids[platform]?[row[column]]?.GetValue<string>() ?? throw row.Fault($"BuildInfo/IAP.json has no {row[column]} for {platform}");
    }
}
