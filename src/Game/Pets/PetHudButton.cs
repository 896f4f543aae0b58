using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Leads to the pet of the week.</summary>
public class PetHudButton : RuledHudButton
{
    /// <summary>Before the first pet comes.</summary>
    public UIAnchor? anchorLock;

    /// <summary>How long until it comes, or until it has to go.</summary>
    public GameObject? iconTimer;

    public Transform? TooltipPosition;

    /// <summary>The one that is open there; kept by the rules.</summary>
    public UITooltip? Tooltip { get; set; }

    protected override HookRef Rule(string method) => this.Hook(method);

    public override void OnUnload()
    {
        Rule(nameof(OnUnload)).Call(GardenGame, GardenGameView, this);
        anchorLock?.Unload();
        base.OnUnload();
    }
}
