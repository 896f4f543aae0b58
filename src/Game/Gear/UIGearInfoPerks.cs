/*
 * Leaves filling the perk texts to a rule hook, and on unload returns the pooled secondary texts
 * without touching the primary label.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Shows the gear's perks.</summary>
public class UIGearInfoPerks : UIGearInfo
{
    public Label? primaryPerkText;
    public UIObjectPool? secondaryPerkTextPool;

    public override void OnInitialize() => this.Hook().Call(Game, GameView, this);

    public override void OnUnload() => secondaryPerkTextPool?.ReleaseAll();
}
