using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

public class UIFloorUnlockWidget : FloorWidget
{
    public UIButton? unlockButton;
    public Label? nameText, timeText;
    public Image? progress;

    protected override void OnInitialize() => this.Hook("Initialize").Call(Game, GameView, this, FloorId);

    protected override void OnModelEventFloorLvlUp(ModelEventFloorLvlUpData data) => this.Hook().Call(Game, GameView, this, data);

    protected override void OnModelEventResourceUpdated(ModelEventResourceUpdatedData data) => this.Hook().Call(Game, GameView, this, data);

    protected override void Activated()
    {
        base.Activated();
        unlockButton?.onClick.AddListener(OnUnlockButtonClick);
    }

    protected override void Deactivated()
    {
        base.Deactivated();
        unlockButton?.onClick.RemoveListener(OnUnlockButtonClick);
    }

    private void OnUnlockButtonClick() => this.Hook().Call(Game, GameView, this, FloorId);
}

/// <summary>Something that makes a floor better: what it is, and how much.</summary>
public class UIFloorBonus : Component
{
    public Image? icon;
    public Label? text;
}
