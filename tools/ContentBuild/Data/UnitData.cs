/*
 * Turns each row of the gardeners table into one JSON template. Gardeners puts the perks into
 * staffBonuses as plain amounts, while Description turns the same dropCount into the parameters of
 * a text term. For a gardener who flies, Description wraps two texts with Nested and joins them. A
 * specType without a case in Description raises a fault, so a new perk needs its text there as
 * well as its table row.
 */
using System.Text.Json.Nodes;
using Tolvane.Merrowdale.Template;

namespace Merrowdale.ContentBuild.Data;

/// <summary>Creates the gardeners from their table. The numbers in the text about a perk come from the table, too.</summary>
internal static class UnitData
{
    private const string Space = "Tolvane.Merrowdale.Template.";

    internal static JsonArray Gardeners(Tables tables) => GardenData.Array(tables.Read("gardeners"), row =>
    {
        // "RoseStaffUnitTemplate" gives "Rose", from which come the terms "Unit/Rose" and
        // "UnitLine/Rose" and the look "rose".
        string name = row["templateId"].Replace("StaffUnitTemplate", "");
        var bonuses = new JsonArray();
        // Flying is a perk beside the one in specType, so the array holds zero, one or two
        // entries, with flying first.
        if (row["fly"] == "1")
            bonuses.Add(GardenData.Chest("StaffPerkFly", 0));
        if (row["specType"] != "")
        {
            JsonObject bonus = GardenData.Chest(row["specType"], row.Number("dropCount"));
            if (row["dropLvl"] != "")
                bonus["dropLvl"] = row.Int("dropLvl");
            bonuses.Add(bonus);
        }
        return new JsonObject
        {
            ["$type"] = Space + row["class"],
            ["templateId"] = row["templateId"],
            ["name"] = GardenData.Term("Unit/" + name),
            ["des"] = Description(row, "Unit/" + name),
            ["line"] = GardenData.Term("UnitLine/" + name),
            ["look"] = name.ToLowerInvariant(),
            ["buffId"] = "BuffStaff" + row["class"],
            ["category"] = row["category"],
            ["fromMainChapter"] = row.Int("fromMainChapter"),
            ["staffBonuses"] = bonuses,
        };
    });

    private static JsonObject Description(Row row, string name)
    {
        double amount = row.Number("dropCount");
        // Multipliers are shown as the gain: a ProfitMul of 1.5 gives 50. Speeds and chances are
        // shares: 0.2 gives 20. Rounding also removes floating-point remainders, as 1.15 * 100 is
        // slightly below 115.
        JsonObject text = row["specType"] switch
        {
            "StaffPerkMvSpd" => Text("Gardener/MoveSpeed/Des", name, Math.Round(amount * 100)),
            "StaffPerkProfitMul" => Text("Gardener/ProfitMul/Des", name, Math.Round(amount * 100 - 100)),
            "StaffPerkHarvestSpd" => Text("Gardener/HarvestSpd/Des", name, Math.Round(amount * 100 - 100)),
            "StaffPerkGoodTipChance" => Text("Gardener/GoodTip/Des", Math.Round(amount * 100)),
            "StaffPerkPerfectTipChance" => Text("Gardener/PerfectTip/Des", Math.Round(amount * 100)),
            "StaffPerkGem" => Text("Gardener/MysteryGift/Des"),
            "StaffPerkGlobalProfitAdditive" =>
                Text("gardener/legendary/globalprofitlong/des", $"x{amount + 1}", GlobalProfitAdditiveLegendaryStaffUnitTemplate.CD_MIN,
                    GlobalProfitAdditiveLegendaryStaffUnitTemplate.ACTIVE_MIN),
            "" => new JsonObject(),
            _ => throw row.Fault($"there is no text for {row["specType"]}"),
        };
        return row["fly"] == "1" ? Text("{0}\n\n{1}", Nested(Text("Gardener/Fly/Des")), Nested(text)) : text;
    }

    private static JsonObject Text(string term, params JsonNode[] parameters) =>
        parameters.Length == 0 ? GardenData.Term(term) : new JsonObject { ["term"] = term, ["parameters"] = new JsonArray(parameters) };

    private static JsonObject Nested(JsonObject text)
    {
        // Index 0 puts the type before the term, where assigning by key would append it. This
        // changes the given object, and a second call on it would throw because the key exists.
        text.Insert(0, "$type", "Tolvane.StringParamLoc");
        return text;
    }
}
