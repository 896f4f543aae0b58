/*
 * Offers a single preview, which opens the cookie game over the garden.
 */
using Tolvane.Merrowdale.Events;

namespace Tolvane.Merrowdale.View;

internal sealed class CookiePreviews : FeaturePreviews
{
    internal override Preview[] All { get; } = [new("cookies", static (game, view) => CookieGame.Open(game, view))];
}
