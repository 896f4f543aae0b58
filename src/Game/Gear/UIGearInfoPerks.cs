using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>What the gear does.</summary>
public class UIGearInfoPerks : UIGearInfo
{
    public Label? primaryPerkText;
    public UIObjectPool? secondaryPerkTextPool;

    public override void OnInitialize() => this.Hook().Call(Game, GameView, this);

    public override void OnUnload() => secondaryPerkTextPool?.ReleaseAll();
}
