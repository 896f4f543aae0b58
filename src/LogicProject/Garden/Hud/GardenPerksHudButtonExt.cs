using Tolvane.Merrowdale.Income;

namespace Tolvane.Merrowdale.View;

/// <summary>
/// The button that opens the perk list. A badge shows that the player can now afford a perk that was too expensive when the list was last
/// open.
/// </summary>
public static class GardenPerksHudButtonExt
{
    private const int FromQuest = 3;

    /// <summary>
    /// Key for the amount of gold that the player had when the list was last open. It is saved, so that a restart doesn't bring the badge
    /// back. The prefix "LastSeen" makes PlayedChecksum ignore it: a new value alone doesn't mean that the player has played.
    /// </summary>
    private const string SeenGold = "LastSeenGold";

    private static readonly List<AutoUpgradeOption> options = [];

    public static void OnInitialize(GardenGame game, GardenGameView gameView, GardenPerksHudButton button)
    {
        button.SeenGold = game.persistVarsManager.GetVar(SeenGold, IdleNum.zero);
        Show(game, button);
    }

    public static void OnButtonClick(GardenGame game, GardenGameView gameView, GardenPerksHudButton button)
    {
        Panel.Open<UIGardenPerksView>("garden/perks", panel => panel.Initialize(game, gameView));
        See(game, button, game.GetResourceCount(SpecType.Gold));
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

    private static void See(GardenGame game, GardenPerksHudButton button, IdleNum gold)
    {
        button.SeenGold = gold;
        game.persistVarsManager.SetVar(SeenGold, gold);
    }

    private static void Show(GardenGame game, GardenPerksHudButton button)
    {
        button.GameObject.SetActive(HudGate.IsOpen(game, "Perks", FromQuest));
        options.Clear();
        PerkOptions.Add(game, options);
        IdleNum gold = game.GetResourceCount(SpecType.Gold);
        if (button.SeenGold > gold)
            See(game, button, gold);
        bool isAnyNew = false;
        foreach (AutoUpgradeOption option in options)
            isAnyNew |= option.cost > button.SeenGold && option.cost <= gold;
        button.anchorAlert?.AddOrRemoveChild(isAnyNew);
    }
}
