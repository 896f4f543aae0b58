/*
 * Translates a unit's state into the clips of its sprite and an icon. Show sets the clips first,
 * looks up the component type for the state in ctrlOf, and puts away the icons of all other
 * components. Then it gets or creates the wanted component and hands it to UnitIcons, which fills
 * in the icon. A null state leaves only the clips and no icon.
 */
namespace Tolvane.Merrowdale.View;

/// <summary>Shows the state of a unit, by an animation and an icon.</summary>
internal static class UnitStateShow
{
    /// <summary>
    /// The lookup uses the exact runtime type, so a class derived from a listed state needs its own
    /// entry; without one, no icon appears. Each value must derive from UnitViewCtrlIcon, or the
    /// cast in Show fails. States may share a component and then reuse its icon object, as both
    /// battle pass states do.
    /// </summary>
    private static readonly Dictionary<Type, Type> ctrlOf = new()
    {
        [typeof(UnitStateHarvesting)] = typeof(UnitViewCtrlHarvesting),
        [typeof(UnitStateOrdering)] = typeof(UnitViewCtrlOrdering),
        [typeof(UnitStateWaitForCrop)] = typeof(UnitViewCtrlWaitForCrop),
        [typeof(UnitStateCarryCrop)] = typeof(UnitViewCtrlCarryCrop),
        [typeof(UnitStateCarryHoney)] = typeof(UnitViewCtrlCarryHoney),
        [typeof(UnitStateIdle)] = typeof(UnitViewCtrlIdle),
        [typeof(UnitStateHibernate)] = typeof(UnitViewCtrlHibernate),
        [typeof(UnitStateMamaBearHibernate)] = typeof(UnitViewCtrlMamaBearHibernate),
        [typeof(UnitStateMamaBearReward)] = typeof(UnitViewCtrlMamaBearReward),
        [typeof(UnitStateInvestorReward)] = typeof(UnitViewCtrlInvestorReward),
        [typeof(UnitStateNeighborWait)] = typeof(UnitViewCtrlNeighborWait),
        [typeof(UnitStateBoostHarvestSpd)] = typeof(UnitViewCtrlBoostHarvestSpd),
        [typeof(UnitStateBoostMvSpd)] = typeof(UnitViewCtrlBoostMvSpd),
        [typeof(UnitStateStoryWaitForClick)] = typeof(UnitViewCtrlStoryWaitForClick),
        [typeof(UnitStateFestWaitForClick)] = typeof(UnitViewCtrlFestivalWait),
        [typeof(UnitStateFestCookieCracker)] = typeof(UnitViewCtrlFestivalWait),
        [typeof(UnitStateBattlePassWaitForClick)] = typeof(UnitViewCtrlBattlePassWait),
        [typeof(UnitStateBattlePassCDWait)] = typeof(UnitViewCtrlBattlePassWait),
        [typeof(UnitStateDecorShopGuestWaitForClick)] = typeof(UnitViewCtrlDecorShopGuest),
        [typeof(UnitStateFestAFKBearReward)] = typeof(UnitViewCtrlFestAFKBearReward),
        [typeof(UnitStateFestBearReadyToDrop)] = typeof(UnitViewCtrlFestBearReadyToDrop),
        [typeof(UnitStatePetTrainer)] = typeof(UnitViewCtrlPetTrainer),
        [typeof(UnitStatePetTrainerTower)] = typeof(UnitViewCtrlPetTrainer),
    };

    internal static void Show(BaseGame game, BaseGameView gameView, UnitView view, UnitState? state)
    {
        ShowClips(view, state);
        // Turn every third gardener around, so that they don't all face the same way.
        if (state is UnitStateHarvesting && view.Unit!.instanceId % 3 == 0)
            view.SetOrientation(false);
        // Show no icon for idle units in gardens and the greenhouse.
        Type? wanted = state == null || state is UnitStateIdle && gameView is GardenGameView or CoreGameView
            ? null
            : ctrlOf.GetValueOrDefault(state.GetType());
        // The wanted component is left out, because its icon is about to be shown. If wanted is
        // null, every icon is put away.
        foreach (UnitViewCtrl ctrl in view.ctrls.Live())
            if (ctrl is UnitViewCtrlIcon icon && ctrl.GetType() != wanted)
                UnitIcons.PutAway(icon);
        // A null state always gives a null wanted, so the state can't be null here.
        if (wanted != null)
            UnitIcons.Show((UnitViewCtrlIcon)view.CreateOrGetUnitViewCtrl(game, gameView, wanted)!, state!);
    }

    /// <summary>
    /// Sets a pair of clips, whose second one is the walk except during the harvest. The first
    /// matching arm wins: a guest in the back who is in the wait state plays "wait", and sits only
    /// if none of the three states above applies.
    /// </summary>
    internal static void ShowClips(UnitView view, UnitState? state)
    {
        view.UnitSprite!.Clips = state switch
        {
            UnitStateHarvesting => ("harvest", "harvest"),
            UnitStateHibernate => ("sleep", "walk"),
            UnitStateWait => ("wait", "walk"),
            _ when view.Unit is { Template: BearGuestUnitTemplate } guest && UnitViewExt.IsInBack(guest) => ("sit", "walk"),
            _ => ("idle", "walk"),
        };
        view.UnitSprite.SetOverlay(state is UnitStateCarryCrop or UnitStateCarryHoney ? "carry" : "");
    }
}
