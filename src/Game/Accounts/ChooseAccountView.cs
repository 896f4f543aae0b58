using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Lists all accounts of this device; the player selects one and confirms it.</summary>
public class ChooseAccountView : Component
{
    public GameObject? waitSpinner;
    public ChooseAccountScroller? scroller;
    public UIButton? confirmButton;

    public Action<string>? onConfirm;

    public bool IsInitialized { get; set; }

    public string? SelectedPid { get; set; }

    public void Initialize(List<dbPlayer> players, string? curPid) => this.Hook().Call(this, players, curPid);

    protected override void FirstFrame() => this.Hook("Start").Call(this);
}
