/*
 * Reads a table from its file on each call and stops at the first repeated id, taken from
 * templateId or, in tables without that column, from item.
 */
namespace Merrowdale.ContentBuild.Data;

/// <summary>Reads the balance tables and checks that their ids are unique.</summary>
public sealed class Tables(string source)
{
    public List<Row> Read(string name)
    {
        List<Row> rows = Csv.ReadTable($"content/balance/{name}.csv", File.ReadAllText(Path.Combine(source, "balance", name + ".csv")));
        HashSet<string> ids = [];
        foreach (Row row in rows)
            if ((row.Cells.GetValueOrDefault("templateId") ?? row.Cells.GetValueOrDefault("item")) is { } id && !ids.Add(id))
                throw row.Fault($"{id} is there twice");
        return rows;
    }
}
