/*
 * Describes what a unit is doing, with one class for each activity and the data it needs. The
 * states are plain mutable data without behaviour: timers, statuses and click flags change only
 * when other code writes them. Unit.SetUnitState replaces the whole state and raises an event,
 * whereas writing to a field of a state raises none.
 */
using Lantern;

namespace Tolvane.Merrowdale.Model;

/// <summary>Base class for what a unit is doing. Most states have a <see cref="View.UnitViewCtrl"/> that shows them.</summary>
public abstract class UnitState;

public class UnitStateIdle : UnitState;

public class UnitStateNeighborWait : UnitState;

public class UnitStateOrdering : UnitState
{
    /// <summary>
    /// Both are 0 until other code sets them, since this state takes no time in a constructor.
    /// </summary>
    public float secLeft, originalSec;
}

public class UnitStateCarryCrop(string cropTemplateId, LootChest value) : UnitState
{
    public string cropTemplateId = cropTemplateId;

    /// <summary>The gold that each basket is worth.</summary>
    public LootChest value = value;
    public int baskets = 1;
}

public class UnitStateCarryHoney(IdleNum honeyValue) : UnitState
{
    public IdleNum honeyValue = honeyValue;
}

public class UnitStateHarvesting(float harvestSec) : UnitState
{
    /// <summary>ID of the crop whose icon is shown in the timer above the unit; null for no icon.</summary>
    public string? cropTemplateId;
    /// <summary>
    /// Both start at the constructor's value, so harvestSec can change while the other keeps the
    /// full length: an argument of 3 gives 3 and 3.
    /// </summary>
    public float originalHarvestSec = harvestSec, harvestSec = harvestSec;
}

public class UnitStateHibernate : UnitState
{
    public int state = -1;
}

public class UnitStateMamaBearHibernate(long hibernateUntil) : UnitState
{
    public long hibernateUntil = hibernateUntil;
}

public class UnitStateInvestorReward(float secLeft) : UnitState
{
    public LootChest? cachedReward;
    public int status = -1;
    public float secLeft = secLeft;
}

public class UnitStateBoostHarvestSpd(float secLeft) : UnitState
{
    public int status = -1;
    public float secLeft = secLeft;
}

public class UnitStateBoostMvSpd(float secLeft) : UnitState
{
    public int status = -1;
    public float secLeft = secLeft;
}

public class UnitStateWait(float waitStartAt = -1) : UnitState
{
    /// <summary>
    /// A negative start means now: the default of -1 is replaced by Clock.Time, while 0 or 12.5 is
    /// kept as given.
    /// </summary>
    public float waitStartAt = waitStartAt < 0 ? (float)Clock.Time : waitStartAt;
}

public class UnitStateWaitForCrop(List<CropOrder> orders, float waitStartAt = -1) : UnitStateWait(waitStartAt)
{
    /// <summary>
    /// This is the caller's list, not a copy, so changes made to it elsewhere show up here.
    /// </summary>
    public List<CropOrder> orders = orders;
    public float timestamp;
}

public class UnitStateWaitToOrder(float waitStartAt = -1) : UnitStateWait(waitStartAt)
{
    public bool isComplete;
}

/// <summary>
/// Shared base of the states that wait for a click, so code can set or test isClicked without
/// knowing the exact state.
/// </summary>
public class UnitStateClickable : UnitState
{
    public bool isClicked;
}

public class UnitStateBattlePassCDWait(long waitUntil) : UnitStateClickable
{
    public long waitUntil = waitUntil;
}

public class UnitStateBattlePassWaitForClick : UnitStateClickable
{
    public int status = -1;
}

public class UnitStateDecorShopGuestWaitForClick : UnitStateClickable;

public class UnitStateFestWaitForClick(float secLeft) : UnitStateClickable
{
    public float secLeft = secLeft;
}

public class UnitStateMamaBearReward(LootChoice[] choice) : UnitStateClickable
{
    public bool isCompleted;
    public LootChoice[] choice = choice;
}

public class UnitStateStoryWaitForClick : UnitStateClickable
{
    public int status = -1;
}
