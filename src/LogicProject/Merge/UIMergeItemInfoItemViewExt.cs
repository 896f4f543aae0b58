namespace Tolvane.Merrowdale.View;

/// <summary>A cell with an item of a series. If the player has never had the item, it shows a question mark.</summary>
public static class UIMergeItemInfoItemViewExt
{
    public static void OnInitialize(
        BaseGame game, BaseGameView? gameView, UIMergeItemInfoItemView cell, string templateId,
        bool isRevealed, bool isSelected, bool hasArrow, float chance, bool hasChancesUpIcon, bool hasNewItemIcon)
    {
        cell.spriteRndr?.GameObject.SetActive(isRevealed);
        cell.questionmark?.SetActive(!isRevealed);
        cell.selectedIcon?.SetActive(isSelected);
        cell.arrow?.SetActive(hasArrow);
        cell.chanceUpIcon?.SetActive(hasChancesUpIcon);
        cell.newIcon?.SetActive(hasNewItemIcon);
        cell.generatorIcon?.SetActive(isRevealed && cell.GetItemTemplate() is MBGenItemTemplate);
        cell.finalIcon?.SetActive(isRevealed && cell.GetSeriesTemplate()?.IsFinalItem(templateId) == true);
        cell.dropChance?.Text = chance > 0 ? new StringParamLoc("Word/Percent", Math.Round(chance * 100)) : "";
        cell.button?.IsInteractable = isRevealed;
    }
}
