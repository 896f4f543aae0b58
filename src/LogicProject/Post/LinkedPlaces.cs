/*
 * Resolves links of the form Scheme plus a place name to a pair of functions: one tells whether
 * the place is unlocked, the other goes there. IsOpen and Enter share the lookup in Find, so a
 * foreign scheme or an unknown name gives false, not an exception. IsHere skips that lookup and
 * just cuts off the prefix's length, so its link must start with Scheme.
 */
using Tolvane.Merrowdale.Houses;
using Tolvane.Merrowdale.View;

namespace Tolvane.Merrowdale.AI;

/// <summary>The places that a link can open. A link works only if the player has already unlocked its place.</summary>
internal static class LinkedPlaces
{
    internal const string Scheme = "merrowdale://";

    private sealed record Place(Func<BaseGame, bool> IsOpen, Action<GardenGame, GardenGameView> Enter);

    private static readonly Dictionary<string, Place> all = new()
    {
        ["shop"] = new(StoreHudButtonExt.IsOpen, static (game, view) => StoreViewExt.Open(game, view, null)),
        ["yard"] = new(YardDoorExt.IsOpen, static (_, view) => ChangeTo(view, GameViewState.YardGame)),
        ["houses"] = new(HouseGate.IsOpen, static (_, view) => ChangeTo(view, GameViewState.HouseGame)),
    };

    internal static bool IsOpen(BaseGame game, string link) => Find(link) is { } place && place.IsOpen(game);

    /// <summary>Whether the place to which the link leads is already on the screen.</summary>
    internal static bool IsHere(string link) => link[Scheme.Length..] switch
    {
        "yard" => Core.GameModes.instance?.ShownGame is YardGame,
        "houses" => Core.GameModes.instance?.ShownGame is HouseGame,
        _ => false,
    };

    internal static bool Enter(GardenGame game, GardenGameView view, string link)
    {
        // Checks the unlock itself, so callers needn't ask IsOpen first; on false, nothing has
        // been opened.
        if (Find(link) is not { } place || !place.IsOpen(game))
            return false;
        place.Enter(game, view);
        return true;
    }

    private static Place? Find(string link) =>
        link.StartsWith(Scheme, StringComparison.Ordinal) ? all.GetValueOrDefault(link[Scheme.Length..]) : null;

    private static void ChangeTo(GardenGameView view, GameViewState mode) =>
        view.ViewEventGameViewStateChangeRequested?.Invoke(EventDataPool.instance.GetViewEventGameViewStateChangeRequestedData(mode));
}
