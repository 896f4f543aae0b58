/*
 * Controls three HUD buttons, which ask HudGate whether to appear and open a panel on click. The
 * perks button refreshes when gold changes or a floor perk is bought, and compares costs with the
 * gold remembered in its SeenGold. The other two poll instead, through a periodic update that
 * initialization also runs once.
 */
using Tolvane.Merrowdale.Income;

namespace Tolvane.Merrowdale.View;

/// <summary>The badge is lit when something on the list can be paid that couldn't when the player last looked.</summary>
public static class GardenPerksHudButtonExt
{
    private const int FromQuest = 4;

    /// <summary>
    /// Scratch list shared by all calls; Show refills it each time, so nothing may rely on its
    /// content afterwards.
    /// </summary>
    private static readonly List<AutoUpgradeOption> options = [];

    public static void OnInitialize(GardenGame game, GardenGameView gameView, GardenPerksHudButton button) => Show(game, button);

    public static void OnButtonClick(GardenGame game, GardenGameView gameView, GardenPerksHudButton button)
    {
        Panel.Open<UIGardenPerksView>("garden/perks", panel => panel.Initialize(game, gameView));
        // Raising the mark to the present gold makes the following Show clear the badge: no cost
        // is both above and within the same amount.
        button.SeenGold = game.GetResourceCount(SpecType.Gold);
        Show(game, button);
    }

    public static void OnModelEventResourceUpdated(GardenGame game, GardenGameView gameView, GardenPerksHudButton button, ModelEventResourceUpdatedData data)
    {
        if (data.specType == SpecType.Gold)
            Show(game, button);
    }

    public static void OnModelEventFloorPerkLvlUp(GardenGame game, GardenGameView gameView, GardenPerksHudButton button, ModelEventFloorPerkLvlUpData data) => Show(game, button);

    private static void Show(GardenGame game, GardenPerksHudButton button)
    {
        button.GameObject.SetActive(HudGate.IsOpen(game, "Perks", FromQuest));
        options.Clear();
        PerkOptions.Add(game, options);
        IdleNum gold = game.GetResourceCount(SpecType.Gold);
        // The mark falls with spending, so regained options count as new: seen 500, spent down to
        // 100, then at 300 a cost of 250 lights the badge.
        button.SeenGold = IdleNumUtil.Min(button.SeenGold, gold);
        bool isAnyNew = false;
        foreach (AutoUpgradeOption option in options)
            isAnyNew |= option.cost > button.SeenGold && option.cost <= gold;
        button.anchorAlert?.AddOrRemoveChild(isAnyNew);
    }
}

public static class GardenPrestigeHudButtonExt
{
    private const int FromQuest = 13;

    public static void OnInitialize(GardenGame game, GardenGameView gameView, GardenPrestigeHudButton button) => OnUpdateFourFPS(game, gameView, button);

    public static void OnUpdateFourFPS(GardenGame game, GardenGameView gameView, GardenPrestigeHudButton button)
    {
        bool isReady = QuestHudButtonExt.CanRenovate(game);
        // The gate is asked only while the garden isn't ready; 13 quests or any finished garden
        // satisfy its condition.
        button.GameObject.SetActive(isReady || HudGate.IsOpen(game, "Map", FromQuest));
        button.anchorAlert?.AddOrRemoveChild(isReady);
    }

    public static void OnButtonClick(GardenGame game, GardenGameView gameView, GardenPrestigeHudButton button) =>
        Panel.Open<GardenPrestigeView>(button.viewPrefab.path, panel => panel.Initialize(game, gameView));
}

/// <summary>The post comes from the second day on, or when the first garden is done.</summary>
public static class PostHudButtonExt
{
    private const int FromDay = 2, FromGarden = 1;

    public static void OnInitialize(GardenGame game, GardenGameView gameView, PostHudButton button) => OnUpdateFourFPS(game, gameView, button);

    public static void OnUpdateFourFPS(GardenGame game, GardenGameView gameView, PostHudButton button) => button.GameObject.SetActive(IsOpen(game));

    /// <summary>
    /// From day 2 no garden is required, though the gate's spacing may still delay opening. Once
    /// open, a streak reset doesn't hide the button.
    /// </summary>
    internal static bool IsOpen(GardenGame game) => HudGate.IsOpen(game, "Post", gardens: game.dailyStreakManager.curStreakDay >= FromDay ? 0 : FromGarden);

    public static void OnButtonClick(GardenGame game, GardenGameView gameView, PostHudButton button) => Panel.Open<UIDailyStreakView>("streak/streak", panel => panel.Initialize(game, gameView));
}
