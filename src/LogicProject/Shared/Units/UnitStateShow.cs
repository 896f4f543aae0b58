using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>What a unit's state looks like: what it does with its hands, and the component that shows the rest.</summary>
internal static class UnitStateShow
{
    /// <summary>By their names: UnitStateCarryCrop is shown by UnitViewCtrlCarryCrop.</summary>
    private static readonly Dictionary<string, Type> ctrlOf = typeof(UnitViewCtrl).Assembly.GetTypes()
        .Where(static t => t.IsSubclassOf(typeof(UnitViewCtrlIcon)) && !t.IsAbstract)
        .ToDictionary(static t => t.Name.Replace("UnitViewCtrl", "UnitState"));

    static UnitStateShow()
    {
        ctrlOf["UnitStateFestWaitForClick"] = ctrlOf["UnitStateFestCookieCracker"] = typeof(UnitViewCtrlFestivalWait);
        ctrlOf["UnitStateBattlePassWaitForClick"] = ctrlOf["UnitStateBattlePassCDWait"] = typeof(UnitViewCtrlBattlePassWait);
        ctrlOf["UnitStateDecorShopGuestWaitForClick"] = typeof(UnitViewCtrlDecorShopGuest);
    }

    internal static void Show(BaseGame game, BaseGameView gameView, UnitView view, UnitState? state)
    {
        ShowClips(view, state);
        Type? wanted = state == null ? null : ctrlOf.GetValueOrDefault(state.GetType().Name);
        foreach (UnitViewCtrl ctrl in view.ctrls)
            if (ctrl is UnitViewCtrlIcon icon && ctrl.GetType() != wanted)
                UnitIcons.PutAway(icon);
        if (wanted != null)
            UnitIcons.Show((UnitViewCtrlIcon)view.CreateOrGetUnitViewCtrl(game, gameView, wanted)!, state!);
    }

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
