/*
 * Shows the settings, the card with the garden key and the notes. Only the settings are given the
 * game; the notes are a plain overlay without any setup.
 */
namespace Tolvane.Merrowdale.View;

internal sealed class SettingsPreviews : FeaturePreviews
{
    internal override Preview[] All { get; } =
    [
        new("settings", static (game, view) => Panel.Open<UISettingsView>("settings/settings", panel => panel.Initialize(game, view))),
        new("gardenkey", static (_, _) => GardenKeyCard.Open()),
        new("notes", static (_, _) => Panel.Open<UI.UIOverlay>("settings/notes", static _ => { })),
    ];
}
