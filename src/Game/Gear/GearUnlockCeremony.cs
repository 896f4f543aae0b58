/*
 * Hands the ID of a crafted piece on to a gear widget. OnInitialize has no parameter for the ID,
 * so the ID must be in its field before the base Initialize runs.
 */
namespace Tolvane.Merrowdale.View;

/// <summary>Animation that presents a newly crafted piece of gear.</summary>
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
