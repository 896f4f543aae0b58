using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Presents a piece of gear that was just made: it drops onto its cloth, and the rays open.</summary>
public class GearUnlockCeremony : UIOverlay
{
    public Animator? anim;
    public UIGearInfo? gearinfo;

    public void Initialize(BaseGame game, BaseGameView gameView, long gearId)
    {
        gearinfo?.Initialize(game, gameView, gearId);
        anim?.Rebind();
    }

    public override void OnUnload()
    {
        gearinfo?.Unload();
        base.OnUnload();
    }
}
