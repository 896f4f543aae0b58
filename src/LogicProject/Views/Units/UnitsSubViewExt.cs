using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Brings everybody onto the screen and takes them away again.</summary>
public static class UnitsSubViewExt
{
    public static void OnInitialize(BaseGame game, BaseGameView gameView, UnitsSubView subView) { }

    public static UnitView? CreateUnitView(BaseGame game, BaseGameView gameView, UnitsSubView subView, Unit unit, PlacementSettings placementSettings)
    {
        if (subView.GetUnitView(unit.instanceId) is { } present)
            return present;
        if (subView.unitViewPool?.Get<UnitView>() is not { } view)
            return null;
        subView.UnitViews.Add(unit.instanceId, view);
        view.ViewEventUnitClicked = data => gameView.ViewEventUnitClicked?.Invoke(data);
        view.Initialize(game, gameView, gameView.GetSubView<RoomSubView>()!.GetRoomView()!, unit, placementSettings);
        return view;
    }

    public static void RemoveUnitView(BaseGame game, BaseGameView gameView, UnitsSubView subView, Unit unit)
    {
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
        view.UnitSprite.anim!.Look = Assets.Load<RigLook>(unit.Template!.look);
        view.UnitSprite.Clips = ("idle", "walk");
        view.UnitSprite.EventClicked.RemoveAllListeners();
        view.UnitSprite.EventClicked.AddListener(view.OnViewEventUnitClicked);
        view.SetIsCanClick(true);
        // Mama Bear stands behind her counter, everybody else before it.
        view.SetSortingOrder(unit.Template is MamaBearGuestUnitTemplate ? 8 : 20 + (int)(unit.instanceId % 8));
        if (unit.templateId is "ButtonGuestUnitTemplate" or "ThimbleGuestUnitTemplate")
            view.Transform.LocalScale *= LittleScale;
        UnitStateShow.Show(game, gameView, view, unit.unitState);
    }

    public static void OnMoveStateChanged(BaseGame game, BaseGameView gameView, UnitView view, MoveState? old, MoveState? now) => view.UnitSprite!.Clips = view.UnitSprite.Clips;
}
