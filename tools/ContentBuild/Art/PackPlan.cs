using System.Globalization;

namespace Merrowdale.ContentBuild.Art;

/// <summary>Which drawings go into which pack, as "content/art/packs.txt" says.</summary>
public sealed class PackPlan
{
    public sealed record Pack(string Name, bool IsFirst, int FromGarden);

    private readonly List<(string Start, Pack Pack)> rules = [];

    public PackPlan(IEnumerable<string> lines)
    {
        foreach (string[] words in lines.Where(static l => l != "" && l[0] != '#').Select(static l => l.Split(' ', StringSplitOptions.RemoveEmptyEntries)))
        {
            bool isFirst = words[1] == "now";
            var pack = new Pack(words[0], isFirst, isFirst ? 0 : int.Parse(words[2], CultureInfo.InvariantCulture));
            Packs.Add(pack);
            foreach (string start in words.Skip(isFirst ? 2 : 3))
                rules.Add((start, pack));
        }
        rules.Sort(static (a, b) => b.Start.Length - a.Start.Length);
    }

    public List<Pack> Packs { get; } = [];

    /// <summary>The line with the longest name that fits.</summary>
    public Pack PackOf(string picture) => rules.Find(r => picture.StartsWith(r.Start, StringComparison.Ordinal)).Pack ?? Packs[0];
}
