/*
 * Shows the event garden from three sides: its panel, the place itself, entered directly and tied
 * to a race by IsBroughtBy, and the prize panel, whose goals come from the active event.
 */
using Tolvane.Merrowdale.Events;

namespace Tolvane.Merrowdale.View;

internal sealed class EventGardenPreviews : FeaturePreviews
{
    internal override Preview[] All { get; } =
    [
        new("event garden", static (game, view) => EventGardenPanel.Open(game, view)),
        new("event garden inside", static (game, _) => EventGarden.Enter(game))
        {
            Race = EventGarden.IsBroughtBy,
            IsPlace = true,
            HasNoPanel = true,
        },
        new("event prizes", static (game, view) =>
            EventPrizePanel.Open(game, view, LiveEventDef.GetActive(), ScriptLocalization.EventGarden.Over,
                EventGoals.In(LiveEventDef.GetActive()))),
    ];
}
