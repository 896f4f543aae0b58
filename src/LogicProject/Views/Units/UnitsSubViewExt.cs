/*
 * Creates, dresses and releases the views of units. UnitsSubViewExt takes views from a pool and
 * records them in UnitViews by instance ID; UnitViewExt then sets up look, clicks, drawing order
 * and an optional controller. UnitStateShow supplies what depends on the unit's state, while
 * climbing and flying temporarily replace its clips.
 */
using Lantern;
using Tolvane.Merrowdale.Pets;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Brings everybody onto the screen and takes them away again.</summary>
public static class UnitsSubViewExt
{
    public static void OnInitialize(BaseGame game, BaseGameView gameView, UnitsSubView subView) { }

    /// <summary>
    /// Calling this twice for one unit returns the view it already has. The result is null when
    /// there is no pool or the pool yields no view.
    /// </summary>
    public static UnitView? CreateUnitView(BaseGame game, BaseGameView gameView, UnitsSubView subView, Unit unit, PlacementSettings placementSettings)
    {
        if (subView.GetUnitView(unit.instanceId) is { } present)
            return present;
        if (subView.unitViewPool?.Get<UnitView>() is not { } view)
            return null;
        // Registered before Initialize, so a lookup by ID during the setup already finds the view.
        subView.UnitViews.Add(unit.instanceId, view);
        // Assigned rather than added, so a view from the pool keeps no handler from an earlier
        // unit.
        view.ViewEventUnitClicked = data => gameView.ViewEventUnitClicked?.Invoke(data);
        view.Initialize(game, gameView, gameView.GetSubView<RoomSubView>()!.GetRoomView(unit.roomTemplateId ?? "")!, unit, placementSettings);
        return view;
    }

    public static void RemoveUnitView(BaseGame game, BaseGameView gameView, UnitsSubView subView, Unit unit)
    {
        // Removes the entry and fetches the view in one step; a unit without a view is ignored.
        if (subView.UnitViews.Remove(unit.instanceId, out UnitView? view))
            subView.unitViewPool!.Release(view.GameObject);
    }
}

public static class UnitViewExt
{
    private const float LittleScale = 0.64f;

    public static void Initialize(BaseGame game, BaseGameView gameView, UnitView view, BaseRoomView roomView, Unit unit, PlacementSettings placementSettings)
    {
        view.UnitSprite = view.GetComponentInChildren<UnitSprite>();
        view.UnitSprite!.Initialize(view);
        // Dress reads view.UnitSprite, so the sprite must have been found first.
        Dress(game, view);
        view.UnitSprite.Clips = ("idle", "walk");
        // Old listeners go first, otherwise a reused view would report one click several times.
        view.UnitSprite.EventClicked.RemoveAllListeners();
        view.UnitSprite.EventClicked.AddListener(view.OnViewEventUnitClicked);
        view.SetIsCanClick(true);
        // Ordinary units get 20 to 27 from their instance ID, which spreads them over layers: ID
        // 13 gives 20 + 5 = 25, still below the pets' 40.
        view.SetSortingOrder(OrderOf(unit));
        if (unit.templateId is "ButtonGuestUnitTemplate" or "ThimbleGuestUnitTemplate")
            view.Transform.LocalScale *= LittleScale;
        // Pets and Mama Bear are matched by template first; other units get the avatar controller
        // only if an avatar is found for them, else none.
        Type? follower = unit.Template switch
        {
            PetUnitTemplate => typeof(UnitViewCtrlPet),
            MamaBearGuestUnitTemplate => typeof(UnitViewCtrlMamaBearAnim),
            _ => AvatarLooks.Find(game, unit.templateId) == null ? null : typeof(UnitViewCtrlAvatar),
        };
        if (follower != null)
            view.CreateOrGetUnitViewCtrl(game, gameView, follower);
        // Comes last, so the clips of the current state replace the idle and walk defaults set
        // above.
        UnitStateShow.Show(game, gameView, view, unit.unitState);
    }

    /// <summary>As they look now.</summary>
    internal static void Dress(BaseGame game, UnitView view)
    {
        // An avatar's look comes first, then a pet's, and the template's own look is the fallback,
        // also for a pet that PetLooks does not find.
        Unit unit = view.Unit!;
        view.UnitSprite!.anim!.Look = AvatarLooks.Find(game, unit.templateId) is { } avatar
            ? AvatarLooks.Of(game, avatar)
            : unit.Template is PetUnitTemplate && PetLooks.Find(game, unit.templateId) is { } pet ? PetLooks.Of(pet) : Assets.Load<RigLook>(unit.Template!.look);
    }

    /// <summary>Mama Bear stands behind her counter, guests at the back of the room, everybody else before them, and the little ones in front.</summary>
    private static int OrderOf(Unit unit) => unit.Template switch
    {
        MamaBearGuestUnitTemplate => 8,
        BearGuestUnitTemplate when unit.ai.defaultAIDispatcher == null => 7,
        PetUnitTemplate => 40,
        _ => 20 + (int)(unit.instanceId % 8),
    };

    /// <summary>
    /// Any other movement, or none, brings back the clips of the unit's state, so a climb or flight
    /// leaves no trace.
    /// </summary>
    public static void OnMoveStateChanged(BaseGame game, BaseGameView gameView, UnitView view, MoveState? old, MoveState? now)
    {
        if (now is MoveStateClimbLadder)
            view.UnitSprite!.Clips = ("climb", "climb");
        else if (now is MoveStateFly)
            view.UnitSprite!.Clips = ("fly", "fly");
        else
            UnitStateShow.ShowClips(view, view.Unit?.unitState);
    }
}
