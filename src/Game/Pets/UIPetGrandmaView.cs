using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Shows the bear who bakes biscuits for the pet, and when the player can collect them.</summary>
public class UIPetGrandmaView : Component
{
    public UIButton? button;
    public GameObject? uiLockedPanel, uiCollectPanel, embroidery;
    public Label? lockedText;
    public RigImage? grandma;

    [RuntimeOnly] public Action? onButtonClick;

    private void OnButtonClick() => onButtonClick?.Invoke();
}

/// <summary>One level of the pet, with its reward.</summary>
public class UIPetLevelWidget : Component, IUnloadable
{
    public Label? levelText, evolutionText;
    public UIChestInfo? rewardInfo;
    public GameObject? rewardComplete;

    public int Level { get; set; }

    public void Unload() => rewardInfo?.Unload();
}
