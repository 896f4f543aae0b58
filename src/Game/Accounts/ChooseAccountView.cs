using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>All gardens of this computer; one of them gets chosen and confirmed.</summary>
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
