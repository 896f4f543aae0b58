using System.Globalization;

namespace Merrowdale.ContentBuild.Art;

/// <summary>Assigns drawings to packs, as listed in "content/art/packs.txt".</summary>
public sealed class PackPlan
{
    public sealed record Pack(string Name, bool IsFirst, int FromGarden);

    /// <summary>The groups after this mark in a pack's line are loaded only when one of their sprites is first drawn.</summary>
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

    /// <summary>The pack with the longest listed prefix of the sprite's name; the first pack if none fits.</summary>
    public Pack PackOf(string picture) => RuleOf(picture).Pack ?? Packs[0];

    /// <summary>The sprite's group: sprites with the same listed prefix lie together on a page, in the order of the list.</summary>
    public int GroupOf(string picture) => RuleOf(picture).Number;

    /// <summary>The first of the pack's groups that are loaded only when one of their sprites is drawn.</summary>
    public int FirstLaterGroupOf(Pack pack) => later.GetValueOrDefault(pack, int.MaxValue);

    private (string Start, Pack Pack, int Number) RuleOf(string picture) =>
        rules.Find(r => picture.StartsWith(r.Start, StringComparison.Ordinal));
}
