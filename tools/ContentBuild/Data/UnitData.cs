using System.Text.Json.Nodes;

namespace Merrowdale.ContentBuild.Data;

/// <summary>The gardeners from their table, after the characters that are written by hand.</summary>
internal static class UnitData
{
    internal static JsonArray Units(Tables tables, JsonArray? written)
    {
        JsonArray units = written ?? [];
        foreach (Row row in tables.Read("gardeners"))
        {
            string name = row["templateId"].Replace("StaffUnitTemplate", "");
            var bonuses = new JsonArray();
            if (row["fly"] == "1")
                bonuses.Add(GardenData.Chest("StaffPerkFly", 0));
            if (row["specType"] != "")
            {
                JsonObject bonus = GardenData.Chest(row["specType"], row.Number("dropCount"));
                if (row["dropLvl"] != "")
                    bonus["dropLvl"] = row.Int("dropLvl");
                bonuses.Add(bonus);
            }
            units.Add(new JsonObject
            {
                ["$type"] = "Tolvane.Merrowdale.Template." + row["class"],
                ["templateId"] = row["templateId"],
                ["name"] = GardenData.Term("Unit/" + name),
                ["line"] = GardenData.Term("UnitLine/" + name),
                ["look"] = name.ToLowerInvariant(),
                ["category"] = row["category"],
                ["fromMainChapter"] = row.Int("fromMainChapter"),
                ["staffBonuses"] = bonuses,
            });
        }
        return units;
    }
}
