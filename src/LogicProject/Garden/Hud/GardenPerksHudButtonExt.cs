using Tolvane.Merrowdale.Income;

namespace Tolvane.Merrowdale.View;

/// <summary>The badge is lit when something on the list can be paid that couldn't when the player last looked.</summary>
public static class GardenPerksHudButtonExt
{
    private const int FromQuest = 3;

    private static readonly List<AutoUpgradeOption> options = [];

    public static void OnInitialize(GardenGame game, GardenGameView gameView, GardenPerksHudButton button) => Show(game, button);

    public static void OnButtonClick(GardenGame game, GardenGameView gameView, GardenPerksHudButton button)
    {
        Panel.Open<UIGardenPerksView>("garden/perks", panel => panel.Initialize(game, gameView));
        button.SeenGold = game.GetResourceCount(SpecType.Gold);
        Show(game, button);
    }

    public static void OnModelEventResourceUpdated(GardenGame game, GardenGameView gameView, GardenPerksHudButton button,
        ModelEventResourceUpdatedData data)
    {
        if (data.specType == SpecType.Gold)
            Show(game, button);
    }

    public static void OnModelEventFloorPerkLvlUp(GardenGame game, GardenGameView gameView, GardenPerksHudButton button,
        ModelEventFloorPerkLvlUpData data) => Show(game, button);

    private static void Show(GardenGame game, GardenPerksHudButton button)
    {
        button.GameObject.SetActive(HudGate.IsOpen(game, "Perks", FromQuest));
        options.Clear();
        PerkOptions.Add(game, options);
        IdleNum gold = game.GetResourceCount(SpecType.Gold);
        button.SeenGold = IdleNumUtil.Min(button.SeenGold, gold);
        bool isAnyNew = false;
        foreach (AutoUpgradeOption option in options)
            isAnyNew |= option.cost > button.SeenGold && option.cost <= gold;
        button.anchorAlert?.AddOrRemoveChild(isAnyNew);
    }
}
