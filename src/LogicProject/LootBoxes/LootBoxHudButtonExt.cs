/*
 * Keeps a button in step with the player's loot box keys. Initialization and key changes both go
 * through Show, which hides the button when no key is left.
 */
using Tolvane.Merrowdale.Lootboxes;

namespace Tolvane.Merrowdale.View;

public static class LootBoxHudButtonExt
{
    public static void OnInitialize(GardenGame game, GardenGameView gameView, LootBoxHudButton button) => Show(game, button);

    public static void OnButtonClick(GardenGame game, GardenGameView gameView, LootBoxHudButton button) =>
        Panel.Open<LootBoxSelectView>(button.viewPrefab.path, panel => panel.Initialize(game, gameView));

    public static void OnModelEventResourceUpdated(GardenGame game, GardenGameView gameView, LootBoxHudButton button,
        ModelEventResourceUpdatedData data)
    {
        // Rank gives -1 for a resource that isn't in the key table, so other resource updates
        // cause no redraw.
        if (LootboxKeys.Rank(data.specType) >= 0)
            Show(game, button);
    }

    private static void Show(GardenGame game, LootBoxHudButton button)
    {
        int count = LootboxKeys.CountAll(game);
        button.GameObject.SetActive(count > 0);
        button.anchorAlert?.AddOrRemoveChild(count > 0);
        button.countText?.Text = $"{count}";
        // Best is null without keys, and the sprite is then cleared.
        button.iconRndr?.SetAndUpdateSprite(LootBoxSelectViewExt.Best(game) is { } best
            ? LootboxKeys.BoxOf(best.specType)?.smallIconSprite
            : null);
    }
}
