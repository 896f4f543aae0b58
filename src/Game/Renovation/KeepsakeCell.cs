using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>
/// Shows a keepsake: a permanent perk from a finished garden. If the player doesn't have it yet, only its shadow is visible. A tap opens a
/// tooltip that explains the perk.
/// </summary>
public class KeepsakeCell : Component, IHasTooltip
{
    private static readonly Color shadow = new(0.35f, 0.28f, 0.38f, 0.3f);

    public Image? icon;
    public UIButton? button;

    private PerkTemplate? keepsake;

    public void Initialize(PerkTemplate keepsake, bool isOwned)
    {
        this.keepsake = keepsake;
        icon!.Sprite = keepsake.iconSprite?.GetSprite();
        icon.Color = isOwned ? Color.White : shadow;
    }

    private void OnButtonClick() => TooltipSubView.instance?.OpenTooltip(Transform, keepsake!.perkTitle, keepsake.perkDes);
}
