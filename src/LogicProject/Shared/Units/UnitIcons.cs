/*
 * Keeps one icon object for each icon component of a unit's view. Show creates it through Make on
 * first use, later only activates it again, and fills it in according to the component and the
 * state. PutAway hides it and stops its timers, but keeps the object for the next Show.
 * UnitStateShow chooses the component and calls both methods; UnitViewCtrlExt also calls PutAway
 * on unload.
 */
using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>Icons for the state of a unit: speech bubbles and timers above it, and the basket in its arms.</summary>
internal static class UnitIcons
{
    private const float BubbleScale = 0.8f, PopSec = 0.35f;

    internal static void Show(UnitViewCtrlIcon ctrl, UnitState state)
    {
        GameObject icon = ctrl.iconInstance ??= Make(ctrl);
        icon.SetActive(true);
        icon.GetComponent<StaffSprite>()?.SetCrop((state as UnitStateHarvesting)?.cropTemplateId);
        // The effect, too, is created only once and then reused. It hangs at the place for carried
        // things, not at the icon.
        if (ctrl is UnitViewCtrlClickable { UnitView: { } view } asking && asking.vfxPrefab.IsSet())
            (asking.VfxInstance ??= GameObject.Instantiate(asking.vfxPrefab.GetPrefab()!, view.locCarried)).SetActive(true);
        // Timers, carried things and resting units are finished in this switch and return, so they
        // get neither a picture nor the pop at the end. Everything else goes on to the speech
        // bubble code below.
        switch (ctrl)
        {
            case UnitViewCtrlHarvesting harvesting when state is UnitStateHarvesting work:
                harvesting.TimerCoroutine = Fill(icon, work.harvestSec);
                return;
            case UnitViewCtrlOrdering ordering when state is UnitStateOrdering order:
                // The clock covers the seconds that are left, not the whole order: with 2 seconds
                // left, it runs through in 2 seconds.
                ordering.TimerCoroutine = Fill(icon, order.secLeft);
                return;
            case UnitViewCtrlCarryCrop when state is UnitStateCarryCrop crop:
                icon.GetComponent<SpriteRenderer>()!.Sprite = CropTemplate.GetCropById(crop.cropTemplateId)!.iconSprite!.GetSprite();
                return;
            case UnitViewCtrlCarryHoney: icon.GetComponent<SpriteRenderer>()!.Sprite = Assets.Load<Sprite>("hud/honey"); return;
            case UnitViewCtrlIdle or UnitViewCtrlHibernate or UnitViewCtrlMamaBearHibernate: return;
        }
        // The waiting and the ready state share one component and thus one icon object, so both
        // panels must be switched each time; exactly one of them is on.
        if (icon.GetComponent<BattlePassUnitHud>() is { } guest)
        {
            guest.timerPanel!.SetActive(state is UnitStateBattlePassCDWait);
            guest.readyPanel!.SetActive(state is not UnitStateBattlePassCDWait);
        }
        if (icon.GetComponent<UnitViewStoryReqWidget>() is { } story && ctrl.Game is GardenGame garden)
            Stories.ShowRequirement(garden, story);
        icon.GetComponent<FestivalBasketHud>()?.Show(state);
        // Only a wish for crops has its own widget. The icon for any other state that gets here
        // must contain a CropOrderView, which may be inactive.
        if (state is UnitStateWaitForCrop wish)
            icon.GetComponent<WishBubbles>()!.Show(wish.orders);
        else
            icon.GetComponentInChildren<CropOrderView>(includeInactive: true)!.iconRenderer!.Sprite =
                Assets.Load<Sprite>(PictureOf(ctrl.Game!, state));
        // The bubble starts at scale zero and pops up to 0.8 in 0.35 seconds, each time Show gets
        // here.
        icon.Transform.LocalScale = default;
        Tween.Scale(icon.Transform, BubbleScale, PopSec);
    }

    /// <summary>
    /// Can be called for a component that has never shown an icon; its instance is still null then
    /// and is skipped.
    /// </summary>
    internal static void PutAway(UnitViewCtrlIcon ctrl)
    {
        ctrl.iconInstance?.SetActive(false);
        (ctrl as UnitViewCtrlClickable)?.VfxInstance?.SetActive(false);
        (ctrl as UnitViewCtrlHarvesting)?.TimerCoroutine.Stop();
        (ctrl as UnitViewCtrlOrdering)?.TimerCoroutine.Stop();
    }

    /// <summary>Creates the icon. A tap on its speech bubble counts as a tap on the unit.</summary>
    private static GameObject Make(UnitViewCtrlIcon ctrl)
    {
        GameObject icon = GameObject.Instantiate(ctrl.iconPrefab.GetPrefab()!, ctrl.locIcon);
        List<SelectableObject> bubbles = [];
        icon.GetComponentsInChildren(bubbles, includeInactive: true);
        // Since Make runs once per icon object, each bubble gets one listener. The event is read
        // at the moment of the tap, so handlers that are set later are called too.
        foreach (SelectableObject bubble in bubbles)
            bubble.onClick.AddListener(() => ctrl.ViewEventUnitClicked?.Invoke());
        return icon;
    }

    /// <summary>
    /// Lets the image named Share fill up evenly. The caller stores the returned tween, so that
    /// PutAway can stop it.
    /// </summary>
    private static Tween Fill(GameObject clock, float sec)
    {
        Image share = clock.Find("Share")!.GetComponent<Image>()!;
        return Tween.Run(share, sec, Ease.Linear, t => share.FillAmount = t);
    }

    /// <summary>
    /// The order of the arms counts: narrower cases stand before the general ones for the same
    /// state. A battle pass guest with status -1 shows the tea, one with status 0 the parcel.
    /// States without an arm get the heart.
    /// </summary>
    private static string PictureOf(BaseGame game, UnitState state) => state switch
    {
        UnitStateInvestorReward => "hud/gift",
        UnitStateBoostHarvestSpd => "items/shears",
        UnitStateBoostMvSpd => "items/skates",
        UnitStatePetTrainer => "hud/tower",
        UnitStateNeighborWait => "hud/paw",
        UnitStateDecorShopGuestWaitForClick => "hud/sofa",
        UnitStateBattlePassWaitForClick { status: < 0 } => "hud/tea",
        UnitStateBattlePassWaitForClick => "items/parcel",
        UnitStateFestBearReadyToDrop or UnitStateFestAFKBearReward => Festival.Festivals.TokenPicture(game),
        UnitStateFestWaitForClick when Festival.FestivalGuest.IsBubblesNext(game) => "festival/soap",
        UnitStateFestWaitForClick or UnitStateFestCookieCracker => "festival/cookie",
        _ => "hud/heart",
    };
}
