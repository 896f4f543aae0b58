using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>Base class of components that each show one kind of unit state.</summary>
public abstract class UnitViewCtrl : Component, IUnloadable
{
    private Ticker tickFourFPS;

    public Action? ViewEventUnitClicked;

    public Unit? Unit { get; set; }

    public UnitView? UnitView { get; set; }

    public BaseGame? Game { get; set; }

    public BaseGameView? GameView { get; set; }

    public void Initialize(BaseGame game, BaseGameView gameView, UnitView unitView, Unit unit)
    {
        (Game, GameView, UnitView, Unit) = (game, gameView, unitView, unit);
        // The first tick comes at once for each unit, although views are pooled.
        tickFourFPS = Ticker.FourFPS;
        Rule("OnInitialize").Call(game, gameView, unitView, this);
        OnInitialize(game, gameView);
    }

    public void OnUpdate(BaseGame game, BaseGameView gameView, float deltaTime)
    {
        if (UnitView != null && tickFourFPS.Advance(deltaTime, out _))
            Rule("OnUpdateFourFPS").Call(game, gameView, UnitView, this, deltaTime);
    }

    public void OnUnitClicked() => Rule("OnUnitClicked").Call(Game, GameView, UnitView, this);

    public virtual void Unload()
    {
        if (Game == null)
            return;
        Rule("OnUnload").Call(Game, GameView, UnitView, this);
        OnUnload();
        (Unit, UnitView, Game, GameView) = (null, null, null, null);
    }

    public virtual void OnInitialize(BaseGame game, BaseGameView gameView) { }

    public virtual void OnUnload() { }

    private static HookRef Rule(string method) => Hook.For<UnitViewCtrl>(method);
}

/// <summary>Shows an icon above the unit, or in its arms.</summary>
public abstract class UnitViewCtrlIcon(string prefab) : UnitViewCtrl
{
    public Transform? locIcon;
    public TolAssetPrefab iconPrefab = new(prefab);

    public GameObject? iconInstance { get; set; }
}

/// <summary>Shows an icon that can be tapped, and an effect around the unit that can be recognized from afar.</summary>
public abstract class UnitViewCtrlClickable(string prefab = "garden/bubble", string vfx = "") : UnitViewCtrlIcon(prefab)
{
    public TolAssetPrefab vfxPrefab = new(vfx);

    public GameObject? VfxInstance { get; set; }
}

// The components for the unit states: UnitStateHarvesting is shown by UnitViewCtrlHarvesting, and so on.

public class UnitViewCtrlHarvesting() : UnitViewCtrlIcon("garden/timer")
{
    public Tween TimerCoroutine { get; set; }
}

public class UnitViewCtrlOrdering() : UnitViewCtrlIcon("garden/timer")
{
    public Tween TimerCoroutine { get; set; }
}

public class UnitViewCtrlWaitForCrop() : UnitViewCtrlIcon("garden/wishes");

public class UnitViewCtrlCarryCrop() : UnitViewCtrlIcon("garden/carried");

public class UnitViewCtrlCarryHoney() : UnitViewCtrlIcon("garden/carried");

public class UnitViewCtrlIdle() : UnitViewCtrlIcon("garden/humming");

public class UnitViewCtrlHibernate() : UnitViewCtrlIcon("garden/sleep");

public class UnitViewCtrlMamaBearHibernate() : UnitViewCtrlIcon("garden/sleep");

public class UnitViewCtrlMamaBearReward() : UnitViewCtrlClickable(vfx: "garden/aura_hearts")
{
    /// <summary>The panel with Mama Bear's presents while it is shown; set by the rules.</summary>
    public MamaBearRewardSelectView? SelectView { get; set; }
}

public class UnitViewCtrlInvestorReward() : UnitViewCtrlClickable(vfx: "garden/aura_sparks");

public class UnitViewCtrlNeighborWait() : UnitViewCtrlClickable(vfx: "garden/aura_hearts");

public class UnitViewCtrlBoostHarvestSpd() : UnitViewCtrlClickable(vfx: "garden/aura_leaves");

public class UnitViewCtrlBoostMvSpd() : UnitViewCtrlClickable(vfx: "garden/aura_puffs");

public class UnitViewCtrlStoryWaitForClick() : UnitViewCtrlClickable("story/guest", "garden/aura_sparks");

public class UnitViewCtrlFestAFKBearReward() : UnitViewCtrlClickable("festival/basket");

public class UnitViewCtrlFestBearReadyToDrop() : UnitViewCtrlClickable("festival/basket");

public class UnitViewCtrlFestivalWait() : UnitViewCtrlClickable(vfx: "garden/aura_confetti");

public class UnitViewCtrlBattlePassWait() : UnitViewCtrlClickable("season/guest", "garden/aura_leaves");

public class UnitViewCtrlDecorShopGuest() : UnitViewCtrlClickable("houses/seller", "garden/aura_sparks")
{
    /// <summary>Free for use by downloaded logic modules. The client and the shipped module neither read nor set it.</summary>
    public bool IsSimpleVfxActive { get; set; }
}

public class UnitViewCtrlPetTrainer : UnitViewCtrlClickable;

/// <summary>Shows a little dust when a unit enters a room.</summary>
public class UnitViewCtrlEnterVfx : UnitViewCtrl;

/// <summary>A component for units that live in a house. The shipped logic module doesn't use it.</summary>
public class UnitViewCtrlHouse : UnitViewCtrl;
