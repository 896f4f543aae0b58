using Tolvane.Merrowdale.Income;

namespace Tolvane.Merrowdale.Merge;

/// <summary>Tells whether the cooking school is open to the player.</summary>
internal static class School
{
    internal const int FromGarden = 8;

    /// <summary>The current school event, if the player's board belongs to it; otherwise null.</summary>
    internal static MergeEventDef? Running(BaseGame game) =>
        GardenProgress.GardensFinished(game) >= FromGarden && MergeEventDef.GetActive() is { } active
            && active.id == game.mergeEventManager.eventId ? active : null;
}
