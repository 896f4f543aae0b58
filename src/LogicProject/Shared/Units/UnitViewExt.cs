using System.Numerics;
using Lantern;
using Tolvane.Audio;

namespace Tolvane.Merrowdale.View;

public static class UnitViewExt
{
    private const float LittleScale = 0.64f;

    /// <summary>Size of the area that reacts to taps, from the feet up, in world units before the figure is scaled.</summary>
    private static readonly Vector2 bearTouch = new(0.8f, 1.2f), petTouch = bearTouch with { Y = 0.6f };

    /// <summary>Scale of gardeners. They are a bit smaller than other bears, so that the crops behind them stay visible.</summary>
    private const float GardenerScale = 0.82f;

    public static void Initialize(BaseGame game, BaseGameView gameView, UnitView view, BaseRoomView roomView, Unit unit,
        PlacementSettings placementSettings, HouseUnit? houseUnit)
    {
        view.UnitSprite!.Initialize(view);
        Dress(game, view);
        view.UnitSprite.Clips = ("idle", "walk");
        view.UnitSprite.onStep = gameView is GardenGameView garden ? garden.Step : null;
        view.SetIsCanClick(true);
        // Keep the area for taps small, so that it doesn't cover units farther back.
        Vector2 touched = unit.Template is PetUnitTemplate ? petTouch : bearTouch;
        if (view.UnitSprite.GetComponent<BoxCollider>() is { } touch)
            (touch.size, touch.offset) = (touched, new Vector2(0, touched.Y / 2));
        view.SetSortingOrder(OrderOf(unit));
        if (unit.templateId is "ButtonGuestUnitTemplate" or "ThimbleGuestUnitTemplate")
            view.Transform.LocalScale *= LittleScale;
        else if (IsInBack(unit))
            view.Transform.LocalScale *= GardenPlaces.BackScale;
        else if (unit.Template is StaffUnitTemplate)
            view.Transform.LocalScale *= GardenerScale;
        Type? follower = unit.Template switch
        {
            PetUnitTemplate => typeof(UnitViewCtrlPet),
            MamaBearGuestUnitTemplate => typeof(UnitViewCtrlMamaBearAnim),
            // Show vehicles only in the garden: inside a room, a wheelbarrow or a balloon would stick out through the wall.
            StoryUnitTemplate { transportPrefab: not null } when gameView is GardenGameView => typeof(UnitViewCtrlTransport),
            _ => AvatarLooks.Find(game, unit.templateId) == null ? null : typeof(UnitViewCtrlAvatar),
        };
        if (follower != null)
            view.CreateOrGetUnitViewCtrl(game, gameView, follower);
        view.CreateOrGetUnitViewCtrl<UnitViewCtrlSkin>(game, gameView);
        if (IsInBack(unit))
            view.CreateOrGetUnitViewCtrl<UnitViewCtrlEnterVfx>(game, gameView);
        UnitStateShow.Show(game, gameView, view, unit.unitState);
    }

    /// <summary>Updates the unit's look to the clothes that it wears now.</summary>
    internal static void Dress(BaseGame game, UnitView view) =>
        view.SetSprite(Kerchiefs.Add(game, view.Unit!, AvatarLooks.Of(game, view.Unit!.templateId)));

    /// <summary>
    /// Whether a unit is a guest or visitor, who is shown behind the working bears. Guests and visitors wait in the lounge or in the
    /// greenhouse, whose room has the ID of a garden template.
    /// </summary>
    internal static bool IsInBack(Unit unit) =>
        (unit.roomTemplateId == LoungeFloorDef.LOUNGE_FLOOR_DEF_ID || GardenTemplate.GetGardenTemplateById(unit.roomTemplateId) != null)
            && unit.ai.defaultAIDispatcher == null && unit.Template is not (MamaBearGuestUnitTemplate or PetUnitTemplate);

    /// <summary>
    /// Sorting order of a unit, from back to front: guests and visitors, Mama Bear behind her counter, bears at work, pets.
    /// </summary>
    private static int OrderOf(Unit unit) => unit.Template switch
    {
        MamaBearGuestUnitTemplate => 8,
        PetUnitTemplate => 40,
        _ when IsInBack(unit) => 7,
        _ => 20 + (int)(unit.instanceId % 8),
    };

    public static void OnMoveStateChanged(BaseGame game, BaseGameView gameView, UnitView view, MoveState? old, MoveState? now)
    {
        if (now == null)
        {
            UnitStateShow.ShowClips(view, view.Unit?.unitState);
            return;
        }
        view.UnitSprite!.Clips = now switch
        {
            MoveStateFly => ("fly", "fly"),
            { toFloorIndex: var to, fromFloorIndex: var from } when to < from => ("climb_down", "climb_down"),
            _ => ("climb", "climb"),
        };
        // Hide what the unit carries, since it needs both hands for the ladder.
        if (now is MoveStateClimbLadder)
            view.UnitSprite.SetOverlay("");
    }
}
