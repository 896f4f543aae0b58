using System.Globalization;
using Lantern;
using Tolvane;
using Tolvane.Merrowdale.Loot;
using Tolvane.Merrowdale.View;

namespace Merrowdale.Modes;

/// <summary>What a button says about its price, to compare it with what a tap then takes.</summary>
internal sealed class PriceTag
{
    private readonly HashSet<string> words = [];

    /// <summary>What the button can be paid with; empty if it is free, and null if it isn't a <see cref="UICostButton"/>.</summary>
    private readonly SpecType[]? kinds;
    private readonly bool isGray, hasAmount;

    /// <summary>Reads the button before the tap, which may change it.</summary>
    internal PriceTag(Component? button)
    {
        List<Label> labels = [];
        button?.GameObject.GetComponentsInChildren(labels);
        foreach (Label label in labels.Where(static label => label.IsActiveAndEnabled))
            words.UnionWith(label.Text.Split(' '));
        hasAmount = button?.GetComponentInParent<ICostly>() != null && words.Any(static word => word.Any(char.IsDigit));
        isGray = button?.GetComponent<Image>() is { Effect: not Effect.None };
        if (button?.GetComponent<UICostButton>() is { } costly)
            kinds = [.. new[] { costly.Cost, costly.AltCost }.OfType<LootChest>().Select(static cost => cost.specType)];
    }

    /// <summary>
    /// Whether a tap took what the button says. A button with a price may also open a panel first: a question, or the tea break that is the
    /// price. If it does neither and isn't grey, the player got something for free. Objects that name no price may take anything, such as
    /// the button that feeds the pet.
    /// </summary>
    internal bool Fits(List<(IdleNum Amount, SpecType Kind)> changes, bool isOpened)
    {
        (IdleNum Amount, SpecType Kind)[] taken = [.. changes.Where(static change => change.Amount < IdleNum.zero)];
        if (taken.Length == 0)
            return kinds is null or [] || changes.Count == 0 && (isOpened || isGray);
        return kinds == null && !hasAmount
            || Array.TrueForAll(taken, change => Says(IdleNum.zero - change.Amount) && kinds?.Contains(change.Kind) != false);
    }

    /// <summary>Whether the button names the amount, either in short, such as "2K", or in full, as with pennies.</summary>
    private bool Says(IdleNum amount) =>
        words.Contains(amount.ToString()) || words.Contains(amount.Standard().ToString("0", CultureInfo.InvariantCulture));
}
