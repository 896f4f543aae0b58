/*
 * Leaves the perk texts and their colours to a hook, which receives this widget with its label,
 * pool and settings. Unloading returns all pooled secondary texts.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

public class UIOutfitInfoPerks : UIOutfitInfo
{
    public Label? primaryPerkText;
    public UIObjectPool? secondaryPerkTextPool;
    public bool isShowNextLvlDelta;
    public Color primaryDeltaColor = new(0.6f, 1, 0.475f), secondDeltaColor = new(0.365f, 0.765f, 0.349f);

    public override void OnInitialize() => this.Hook().Call(Game, GameView, this);

    public override void OnUnload() => secondaryPerkTextPool?.ReleaseAll();
}
