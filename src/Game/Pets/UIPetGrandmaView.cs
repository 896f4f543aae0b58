using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Sits beside the meadow with her embroidery until the biscuits are done.</summary>
public class UIPetGrandmaView : Component
{
    public UIButton? button;
    public GameObject? uiLockedPanel, uiCollectPanel, embroidery;
    public Label? lockedText;
    public RigImage? grandma;

    [RuntimeOnly] public Action? onButtonClick;

    private void OnButtonClick() => onButtonClick?.Invoke();
}

/// <summary>One size on the way to the next change, with the present for it.</summary>
public class UIPetLevelWidget : Component, IUnloadable
{
    public Label? levelText, evolutionText;
    public UIChestInfo? rewardInfo;
    public GameObject? rewardComplete;

    public int Level { get; set; }

    public void Unload() => rewardInfo?.Unload();
}
