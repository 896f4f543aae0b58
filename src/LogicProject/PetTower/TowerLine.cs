using System.Globalization;
using Lantern;
using Table = Tolvane.Merrowdale.Balance.Table;

namespace Tolvane.Merrowdale.Events;

/// <summary>
/// One line of the pet tower: its loot and the number of its bees, which are put into its boxes at random for each climb.
/// </summary>
public sealed record TowerLine(bool IsFancy, int Bees, LootChest[] Loot)
{
    public const int Boxes = 3;

    /// <summary>Share of the loot that the player loses when running away from the bees.</summary>
    public const double DroppedShare = 0.5;

    public static readonly TowerLine[] All = [.. Table.Read("tower")
        .Select(r => new TowerLine(r["fancy"] == "1", r.Int("bees"), [.. r["loot"].Split(';').Select(ReadLoot)]))];

    public static PetTowerData Build()
    {
        var tower = new PetTowerData(All.Length);
        for (int line = 0; line < All.Length; line++)
            tower.Lines[line] = All[line].Fill(line);
        return tower;
    }

    /// <summary>
    /// The best loot of each kind that can still be found from this line on. All keys count as one kind, and so do all gold tokens.
    /// </summary>
    internal static List<LootChest> BestFrom(int line) =>
        [.. All.Skip(line).SelectMany(static l => l.Loot).GroupBy(static l => KindOf(l.specType))
            .Select(static kind => kind.MaxBy(static l => (l.specType, l.dropCount))!)];

    private static SpecType KindOf(SpecType reward) => reward switch
    {
        SpecType.LootboxKeySmall or SpecType.LootboxKeyMid => SpecType.LootboxKeyLarge,
        SpecType.GoldTokenSmall or SpecType.GoldTokenMid => SpecType.GoldTokenLarge,
        _ => reward,
    };

    private PetTowerGridLineData Fill(int line)
    {
        var contents = new List<LootChest?>(Loot);
        for (int i = 0; i < Bees; i++)
            contents.Add(null);
        var data = new PetTowerGridLineData();
        for (int x = 0; x < Boxes; x++)
        {
            int picked = GlobalRandom.Range(0, contents.Count);
            data.Boxes.Add(new PetTowerGridItemData
            {
                Coord = new Vector2Int(x, line),
                IsFancy = IsFancy,
                HasBigIcon = IsFancy,
                Loot = contents[picked] is { } loot ? new LootChest(loot) : null
            });
            contents.RemoveAt(picked);
        }
        return data;
    }

    private static LootChest ReadLoot(string text)
    {
        string[] words = text.Split(' ');
        return new LootChest(Enum.Parse<SpecType>(words[0]), new IdleNum(double.Parse(words[1], CultureInfo.InvariantCulture)));
    }
}
