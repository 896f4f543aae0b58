/*
 * Holds the state of the level-up panel: the gear being raised, and the result and display values.
 * Initialize looks up the gear, subscribes to the scroller's selection and then runs the hook; a
 * change of selection runs another hook. Unloading ends the subscription, unloads the children and
 * stops the routine.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Panel in which the player levels up a piece of gear by using up other gear, and sees the result.</summary>
public class GearLevelUpView : GamePanel<GardenGame, GardenGameView>
{
    public UIGearInfo? gearInfo;
    public UIFillBarMulti? xpBar;
    public Label? levelText, primaryPerkText, selectDescText;
    public UIButton? levelUpButton;
    public GearSelectScroller? gearScroller;

    public GearTemplate? GearTemplate { get; private set; }

    public Gear? Gear { get; private set; }

    public int ResultGearLvl { get; set; }

    public IdleNum ResultXp { get; set; }

    public int DisplayGearLvl { get; set; }

    public IdleNum DisplayXp { get; set; }

    public Routine? XpChangeCoroutine { get; set; }

    public void Initialize(GardenGame game, GardenGameView gameView, long gid)
    {
        // Set before Bind and the hook, which gets this panel. An ID that is not gear, such as a
        // blueprint's, leaves Gear null.
        Gear = game.gearManager.GetGear(gid);
        GearTemplate = GearTemplate.GetById(Gear?.templateId);
        Bind(game, gameView);
        if (gearScroller != null)
        {
            // Removing first keeps a single subscription when Initialize runs again without an
            // unload; removing a handler that is not there does nothing.
            gearScroller.onGearSelectChanged -= OnGearSelectChanged;
            gearScroller.onGearSelectChanged += OnGearSelectChanged;
        }
        this.Hook().Call(game, gameView, this, gid);
    }

    protected override void Unloading()
    {
        gearScroller?.onGearSelectChanged -= OnGearSelectChanged;
        gearScroller?.Unload();
        gearInfo?.Unload();
        StopRoutine(XpChangeCoroutine);
        (XpChangeCoroutine, GearTemplate, Gear) = (null, null, null);
    }

    private void OnGearSelectChanged() => this.Hook().Call(Game, GameView, this);
}
