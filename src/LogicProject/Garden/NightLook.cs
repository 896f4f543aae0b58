using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>
/// The look of gardens by night. Each part gets it once, when it is built: bears, crops and signs keep their colours, and nothing changes
/// later.
/// </summary>
internal static class NightLook
{
    /// <summary>Name of the objects in templates that are shown only by night: stars, dark windows, the light of lanterns.</summary>
    private const string OnlyByNight = "Night";

    /// <summary>Multiplied with the colours of the land.</summary>
    internal static readonly Color Shade = new(0.62f, 0.64f, 0.95f);

    /// <summary>Shows the night objects below this one, and darkens the land and the clouds, which are drawn behind the house.</summary>
    internal static void Apply(Transform part)
    {
        foreach (Transform child in part.Children)
        {
            if (child.Name == OnlyByNight)
            {
                child.GameObject.SetActive(true);
                continue;
            }
            if (child.GameObject.GetComponent<SpriteRenderer>() is { SortingLayer: "Background", SortingOrder: < 0 } behind)
                behind.Color *= Shade;
            Apply(child);
        }
    }
}
