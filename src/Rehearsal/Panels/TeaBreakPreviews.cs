/*
 * Shows the tea break card in its long and its quick form, with callbacks that do nothing.
 */
namespace Tolvane.Merrowdale.View;

internal sealed class TeaBreakPreviews : FeaturePreviews
{
    internal override Preview[] All { get; } =
    [
        new("tea", static (_, _) => TeaBreakCard.Show(isQuick: false, static _ => { })),
        new("tea sip", static (_, _) => TeaBreakCard.Show(isQuick: true, static _ => { })),
    ];
}
