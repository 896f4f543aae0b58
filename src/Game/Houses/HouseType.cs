/*
 * Gives houses a small value to be compared, hashed and saved by. The operators and the object
 * overload of Equals all lead to the typed Equals, so a change to equality belongs there and must
 * be matched in GetHashCode. HouseTypeConverter handles the JSON form.
 */
using System.Text.Json.Serialization;

namespace Tolvane.Merrowdale.Model;

/// <summary>
/// Saves hold the names of these members, so renaming one makes older saves unreadable.
/// </summary>
public enum HouseCategory { Request = 0, Ours = 1, Event = 2, Festival = 3, Merge = 4, DecorShop = 5, End = 6 }

/// <summary>Identifies the slot in which a house is saved: by its category and, if the category has several slots, by an index.</summary>
[JsonConverter(typeof(HouseTypeConverter))]
public struct HouseType : IEquatable<HouseType>
{
    public HouseCategory category;
    public int index;

    public static readonly HouseType Request = new(HouseCategory.Request), Event = new(HouseCategory.Event),
        Festival = new(HouseCategory.Festival),
        Merge = new(HouseCategory.Merge), DecorShop = new(HouseCategory.DecorShop);

    public HouseType(HouseCategory category, int index = 0) => (this.category, this.index) = (category, index);

    public static HouseType Ours(int houseIndex) => new(HouseCategory.Ours, houseIndex);

    public static bool operator ==(HouseType a, HouseType b) => a.Equals(b);

    public static bool operator !=(HouseType a, HouseType b) => !a.Equals(b);

    public readonly bool Equals(HouseType other) => category == other.category && index == other.index;

    public override readonly bool Equals(object? obj) => obj is HouseType other && Equals(other);

    /// <summary>
    /// Ours(2) gives 1 * 23 + 2 + 8993 = 9018. Collisions are possible, as with Ours(0) and index
    /// 23 of Request, both 9016; Equals tells them apart.
    /// </summary>
    public override readonly int GetHashCode() => (int)category * 23 + index + 8993;

    public override readonly string ToString() => $"[{category}, {index}]";
}
