namespace Tolvane.Merrowdale.View;

/// <summary>Presents a piece of gear that was just made: it drops onto its cloth, and the rays open.</summary>
public class GearUnlockCeremony : UnlockCeremony
{
    public UIGearInfo? gearinfo;

    private long gearId_;

    public void Initialize(BaseGame game, BaseGameView gameView, long gearId)
    {
        gearId_ = gearId;
        Initialize(game, gameView);
    }

    public override void OnInitialize(BaseGame game, BaseGameView gameView) => gearinfo?.Initialize(game, gameView, gearId_);

    public override void OnUnload()
    {
        gearinfo?.Unload();
        base.OnUnload();
    }
}
