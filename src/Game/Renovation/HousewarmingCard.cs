/*
 * Shows a perk's icon, title and description on a card and runs the caller's action on a click.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

public class HousewarmingCard : Component
{
    public Image? icon;
    public Label? nameText, descText;
    public UIButton? button;

    /// <summary>
    /// Null until Initialize, so a click before that does nothing.
    /// </summary>
    private Action? take;

    public void Initialize(PerkTemplate present, Action take)
    {
        this.take = take;
        icon!.Sprite = present.iconSprite?.GetSprite();
        nameText!.Text = present.perkTitle;
        descText!.Text = present.perkDes;
    }

    private void OnButtonClick() => take?.Invoke();
}
