using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>
/// A keepsake, which is a permanent perk from a finished garden. A shadow stands for one that the player doesn't have yet. A tap explains
/// it.
/// </summary>
public class KeepsakeCell : Component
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
