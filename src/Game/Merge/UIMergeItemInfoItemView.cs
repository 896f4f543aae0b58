using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>Shows one item in a list. A question mark replaces items that the player has never seen.</summary>
public class UIMergeItemInfoItemView : UIMergeItemInfoIcon
{
    public UIMergeItemInfoButton? button;
    public GameObject? selectedIcon, generatorIcon, finalIcon, questionmark, chanceUpIcon, newIcon;

    /// <summary>Arrow from this item to the one that it turns into.</summary>
    public GameObject? arrow;

    public Label? dropChance;

    public void InitializeInfo(
        BaseGame game, BaseGameView? gameView, string templateId, bool isRevealed, bool isSelected, bool hasArrow, float chance,
        bool hasChancesUpIcon, bool hasNewItemIcon)
    {
        Initialize(game, gameView, templateId);
        button?.Initialize(game, gameView, templateId);
        this.Hook("OnInitialize").Call(game, gameView, this, templateId, isRevealed, isSelected, hasArrow, chance, hasChancesUpIcon,
            hasNewItemIcon);
    }

    public override void OnUnload()
    {
        generatorIcon?.SetActive(false);
        button?.Unload();
        base.OnUnload();
    }
}
