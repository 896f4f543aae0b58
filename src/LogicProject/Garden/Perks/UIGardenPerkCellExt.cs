/*
 * Fills a cell with the next perk of a floor and kind, and decides whether it carries a badge.
 * Gold alone isn't enough for that: the perk must also match the game's cached upgrade option.
 */
using Tolvane.Merrowdale.Income;

namespace Tolvane.Merrowdale.View;

public static class UIGardenPerkCellExt
{
    public static void Initialize(GardenGame game, GardenGameView gameView, UIGardenPerkCell cell, AutoUpgradeOption perk)
    {
        PerkDef def = FloorPerks.Next(game, perk.floorId!, perk.perkType)!;
        cell.nameText!.Text = def.GetName();
        cell.descText!.Text = def.GetDescription();
        cell.anchorIcon!.SetPrefab(def.GetIconPrefab());
        cell.anchorIcon.AddChild();
        cell.cropIcon!.Sprite = Icons.OfCrop(perk.floorId);
        // Without a crop sprite, the icon is hidden instead of staying as an empty image.
        cell.cropIcon.GameObject.SetActive(cell.cropIcon.Sprite != null);
        cell.buyButton!.Initialize(game, gameView, LootChest.ChestGold(perk.cost));
        // Comes with cell.Perk already set, because ShowAlert reads that and not the parameter.
        ShowAlert(game, cell);
    }

    /// <summary>Shows a badge on the perk that the upgrade button would buy next, if the player can afford it.</summary>
    internal static void ShowAlert(GardenGame game, UIGardenPerkCell cell) =>
        cell.anchorAlert!.AddOrRemoveChild(cell.Perk.IsSame(game.cachedAutoUpgradeOption)
            && game.IsHaveEnough(LootChest.ChestGold(cell.Perk.cost)));
}
