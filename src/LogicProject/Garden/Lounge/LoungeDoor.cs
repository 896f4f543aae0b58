using System.Collections;
using System.Numerics;
using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>
/// Animates how guests and visitors of the lounge walk in and out through the door to the yard; those who arrive in a vehicle don't walk
/// in. In the model, a unit is at its place, or gone, at once.
/// </summary>
internal static class LoungeDoor
{
    private const float UnitsPerSec = 1.3f, ThanksSec = 0.8f, Apart = 0.3f, OutOfSight = -1000;

    /// <summary>Height of the horizon above the door's threshold, in world units. Figures get smaller towards the horizon.</summary>
    private const float Horizon = 0.386f;

    /// <summary>
    /// Number of frames after the garden has opened in which units appear at their places instead of walking in: they were already there
    /// before.
    /// </summary>
    private const int OpeningFrames = 30;

    private static readonly Vector2 threshold = GardenPlaces.Behind(GardenPlaces.Exit), farAway = threshold + new Vector2(0.02f, 0.3f);

    private static readonly List<UnitView> leaving = [];

    internal static void ComeIn(GardenGameView view, UnitView figure, int updateFrame)
    {
        if (updateFrame > OpeningFrames && view.IsViewDisplayed && UnitViewExt.IsInBack(figure.Unit!)
            && figure.Unit!.Template is not StoryUnitTemplate { transportPrefab: not null })
            view.StartRoutine(Enter(view, figure, figure.Unit!));
    }

    internal static void GoOut(GardenGameView view, UnitsSubView units, Unit unit)
    {
        // Figures that can't walk out are removed at once, such as a guest who still sits in an arriving vehicle, or one who is still
        // hidden because the place in the lounge isn't free yet.
        if (!view.IsViewDisplayed || !UnitViewExt.IsInBack(unit) || units.GetUnitView(unit.instanceId) is not { } figure
            || figure.UnitSprite!.Transform.LocalPosition != default || figure.GetPositionInRoomSpace().Y < OutOfSight / 2)
        {
            units.RemoveUnitView(view.Game!, view, unit);
            return;
        }
        units.UnitViews.Remove(unit.instanceId);
        // Show the unit without a state, which removes its speech bubble.
        UnitStateShow.Show(view.Game!, view, figure, null);
        figure.SetIsCanClick(false);
        leaving.RemoveAll(static gone => !gone.IsAlive() || gone.Unit == null);
        leaving.Add(figure);
        view.StartRoutine(Leave(units, figure, unit));
    }

    private static IEnumerator Enter(GardenGameView view, UnitView figure, Unit unit)
    {
        // Wait a frame: the unit gets its place only after it was created, but within the same frame.
        yield return null;
        while (figure.Unit == unit && IsTaken(unit.pos))
        {
            figure.SetPositionInRoomSpace(figure.RoomView, new Vector3(0, OutOfSight, 0));
            yield return null;
        }
        if (figure.Unit != unit)
            yield break;
        figure.SetPositionInRoomSpace(figure.RoomView, new Vector3(farAway, 0));
        yield return Walk(figure, unit, threshold);
        yield return Walk(figure, unit, unit.pos);
    }

    /// <summary>Lets a figure finish its goodbye, then walk out of the door and disappear.</summary>
    private static IEnumerator Leave(UnitsSubView units, UnitView figure, Unit unit)
    {
        if (Clock.Time < figure.SpeaksAt + ThanksSec)
            figure.UnitSprite!.Clips = ("cheer", "walk");
        while (figure.Unit == unit && Clock.Time < figure.SpeaksAt + ThanksSec)
            yield return null;
        yield return Walk(figure, unit, threshold);
        yield return Walk(figure, unit, farAway);
        leaving.Remove(figure);
        if (figure.Unit == unit)
            units.unitViewPool!.Release(figure.GameObject);
    }

    /// <summary>Moves a figure to a point. Behind the door, it gets smaller and slower with the distance.</summary>
    private static IEnumerator Walk(UnitView figure, Unit unit, Vector2 to)
    {
        for (Vector2 at = figure.GetPositionInRoomSpace(); figure.Unit == unit && at != to;)
        {
            float nearness = 1 - Math.Max(0, at.Y - threshold.Y) / Horizon, left = Vector2.Distance(at, to),
                step = UnitsPerSec * nearness * Clock.Delta;
            at = step < left ? Vector2.Lerp(at, to, step / left) : to;
            figure.Transform.ExtraScale = nearness;
            figure.MoveTo(at.X, at.Y);
            yield return null;
        }
        figure.Transform.ExtraScale = 1;
    }

    private static bool IsTaken(Vector2 place)
    {
        foreach (UnitView figure in leaving)
            if (figure.IsAlive() && figure.Unit != null && Vector2.Distance(figure.GetPositionInRoomSpace(), place) < Apart)
                return true;
        return false;
    }
}
