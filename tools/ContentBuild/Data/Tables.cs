namespace Merrowdale.ContentBuild.Data;

/// <summary>The balance tables.</summary>
public sealed class Tables(string source)
{
    public List<Row> Read(string name) =>
        Csv.ReadTable($"content/balance/{name}.csv", File.ReadAllText(Path.Combine(source, "balance", name + ".csv")));
}
