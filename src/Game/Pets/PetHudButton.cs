using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Button that opens the panel of the current pet event.</summary>
public class PetHudButton : RuledHudButton, IHasTooltip
{
    /// <summary>The lock on the button, shown while the next pet is only announced.</summary>
    public UIAnchor? anchorLock;

    /// <summary>The timer that shows when the pet comes or leaves.</summary>
    public GameObject? iconTimer;

    public Transform? TooltipPosition;

    public RigImage? figure;

    /// <summary>A copy of the pet that <see cref="figure"/> shows. The rules compare it with the pet, which may have changed.</summary>
    public Pet? ShownPet { get; set; }

    /// <summary>The open tooltip. Not used by the shipped logic module.</summary>
    public UITooltip? Tooltip { get; set; }

    protected override HookRef Rule(string method) => this.Hook(method);

    public override void OnUnload()
    {
        Rule(nameof(OnUnload)).Call(GardenGame, GardenGameView, this);
        anchorLock?.Unload();
        base.OnUnload();
    }
}
