using System.Globalization;

namespace Merrowdale.ContentBuild.Art;

/// <summary>Which drawings go into which pack, as "content/art/packs.txt" says.</summary>
public sealed class PackPlan
{
    public sealed record Pack(string Name, bool IsFirst, int FromGarden);

    /// <summary>What follows it in a pack's line is not brought to memory before something of it is drawn.</summary>
    private const string LaterMark = "|";

    private readonly List<(string Start, Pack Pack, int Number)> rules = [];
    private readonly Dictionary<Pack, int> later = [];

    public PackPlan(IEnumerable<string> lines)
    {
        foreach (string[] words in lines.Where(static l => l != "" && l[0] != '#')
            .Select(static l => l.Split(' ', StringSplitOptions.RemoveEmptyEntries)))
        {
            bool isFirst = words[1] == "now";
            var pack = new Pack(words[0], isFirst, isFirst ? 0 : int.Parse(words[2], CultureInfo.InvariantCulture));
            Packs.Add(pack);
            foreach (string start in words.Skip(isFirst ? 2 : 3))
            {
                if (start == LaterMark)
                    later[pack] = rules.Count;
                else
                    rules.Add((start, pack, rules.Count));
            }
        }
        rules.Sort(static (a, b) => b.Start.Length - a.Start.Length);
    }

    public List<Pack> Packs { get; } = [];

    /// <summary>The line with the longest name that fits.</summary>
    public Pack PackOf(string picture) => RuleOf(picture).Pack ?? Packs[0];

    /// <summary>Pictures of one beginning lie together, in the order of the beginnings.</summary>
    public int GroupOf(string picture) => RuleOf(picture).Number;

    /// <summary>The first of the pack's groups that wait until they are drawn.</summary>
    public int FirstLaterGroupOf(Pack pack) => later.GetValueOrDefault(pack, int.MaxValue);

    private (string Start, Pack Pack, int Number) RuleOf(string picture) =>
        rules.Find(r => picture.StartsWith(r.Start, StringComparison.Ordinal));
}
