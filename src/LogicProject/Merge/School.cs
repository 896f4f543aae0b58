using Tolvane.Merrowdale.Income;

namespace Tolvane.Merrowdale.Merge;

/// <summary>The cooking school: whether there is one, and for whom.</summary>
internal static class School
{
    internal const int FromGarden = 8;

    /// <summary>The one whose table is laid for this player.</summary>
    internal static MergeEventDef? Running(BaseGame game) =>
        GardenProgress.GardensFinished(game) >= FromGarden && MergeEventDef.GetActive() is { } active
            && active.id == game.mergeEventManager.eventId ? active : null;
}
