using System.Numerics;
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>A speech bubble above or beside a character, shown for a few seconds. Only one is shown at a time.</summary>
public class SpeechLabel : Component
{
    private const float PopSec = 0.25f, Scale = 1 / GardenPlaces.PixelsPerUnit;

    /// <summary>
    /// The maximum horizontal distance, in world units, between the middle of the bubble (450 pixels wide) and the middle of the house
    /// (1080 pixels wide), so that the bubble stays inside the house.
    /// </summary>
    private const float Side = (1080 - 450) / 2 * Scale;

    /// <summary>
    /// The tail's maximum distance from the middle of the bubble, so that it doesn't reach the rounded corners, and how far the tail
    /// overlaps the bubble. Both are in pixels.
    /// </summary>
    private const float TailRoom = 170, TailIn = 9;

    /// <summary>
    /// The offset of a bubble that is shown beside its speaker, in world units, and the height of the counters at the top of the screen, in
    /// canvas units.
    /// </summary>
    private const float Beside = 1.1f, BesideHeight = 0.06f, Counters = 150;

    private const float OutOfSight = -1000;

    private static SpeechLabel? spoken;
    private static double spokenUntil;
    private static float spokenSec;

    public Label? label;
    public RectTransform? tail;

    private Transform? speaker;
    private Camera? eye;
    private RoomCamera? room;
    private HeadsUpDisplaySubView? buttons;
    private Vector3 above;

    /// <summary>
    /// Shows a line for <paramref name="sec"/> seconds, after the earlier lines have ended. If the wait would be longer than this line and
    /// the current one, it replaces the current one at once. Used for lines that the player hasn't asked for.
    /// </summary>
    public static void ShowInTurn(BaseGameView gameView, UnitView speaker, string text, float sec)
    {
        double wait = spokenUntil - Clock.Time;
        speaker.SpeaksAt = Clock.Time;
        if (wait <= 0 || wait > Math.Max(sec, spokenSec))
        {
            Show(gameView, speaker, text, sec);
            return;
        }
        speaker.SpeaksAt = spokenUntil;
        spokenUntil += sec;
        Vector3 place = speaker.Transform.Position;
        gameView.CallLater(() => Show(gameView, speaker.IsAlive() && speaker.Unit != null ? speaker.Transform : null, place, text, sec),
            (float)wait);
    }

    /// <summary>Shows an answer to the player at once, and ends the current bubble.</summary>
    public static void Show(BaseGameView gameView, UnitView speaker, string text, float sec) =>
        Show(gameView, speaker.Transform, speaker.Transform.Position, text, sec);

    private static void Show(BaseGameView gameView, Transform? speaker, Vector3 head, string text, float sec)
    {
        if (spoken.IsAlive() && spoken.IsActiveAndEnabled)
            spoken.GetComponent<GameObjectPoolChild>()!.Release();
        if (gameView.GetSubView<ObjectPoolSubView>()?.GetFromPool<SpeechLabel>(new TolAssetPrefab("garden/say")) is not { } shown)
            return;
        shown.label!.Text = text;
        (spoken, spokenUntil, spokenSec) = (shown, Clock.Time + sec, sec);
        (shown.speaker, shown.above, shown.eye) = (speaker, new Vector3(0, 1.25f, 0), gameView.GetSubView<CameraSubView>()?.targetCamera);
        (shown.room, shown.buttons) = (shown.eye?.GetComponent<RoomCamera>(), gameView.GetSubView<HeadsUpDisplaySubView>());
        shown.StandBy(head);
        shown.Transform.LocalScale = default;
        Tween.Scale(shown.Transform, Scale, PopSec);
        GameObjectPoolChild place = shown.GetComponent<GameObjectPoolChild>()!;
        (place.autoReleaseTime, place.autoRelease) = (sec, true);
    }

    /// <summary>Lets the bubble follow its speaker. It stays in place if the speaker leaves.</summary>
    protected override void EachFrame()
    {
        if (speaker.IsAlive())
            StandBy(speaker.Position);
    }

    /// <summary>
    /// Places the bubble above the speaker or, if the resource counters leave no room there, beside the speaker, towards the middle of
    /// the house.
    /// </summary>
    private void StandBy(Vector3 feet)
    {
        var bubble = (RectTransform)Transform;
        // The camera isn't centred on a furnished room if the panels are beside it.
        float middle = room?.foot.X ?? eye?.Transform.Position.X ?? 0;
        if (eye != null && feet.Y + above.Y
            + bubble.Size.Y * Scale > eye.ScreenToWorld(new(0, Camera.ScreenSize.Y - Counters * Canvas.PixelsPerUnit)).Y)
        {
            int side = feet.X > middle ? -1 : 1;
            Transform.Position = feet + new Vector3(side * Beside, BesideHeight, 0);
            (tail!.LocalAngle, tail.AnchoredPosition) = (side * -90, new Vector2(side * (TailIn - bubble.Size.X / 2), bubble.Size.Y / 2));
            return;
        }
        (float right, float lowest) = FreeOfButtons(feet.Y + above.Y, middle + Side);
        // Don't use Math.Clamp, which throws if min > max: while the window is being resized, "right" may be less than the left limit.
        float x = Math.Max(middle - Side, Math.Min(feet.X, right));
        // A speaker behind the lower buttons can't be seen: the bubble is moved off the screen.
        Transform.Position = new Vector3(x, feet.Y + above.Y < lowest ? OutOfSight : feet.Y + above.Y, 0);
        (tail!.LocalAngle, tail.AnchoredPosition) = (0, new Vector2(Math.Clamp((feet.X - x) / Scale, -TailRoom, TailRoom), TailIn));
    }

    /// <summary>Returns how far to the right the middle of the bubble may be, and the height below which buttons cover it.</summary>
    private (float Right, float Lowest) FreeOfButtons(float height, float right)
    {
        float lowest = float.MinValue;
        foreach (HeadsUpDisplaySubView.Side side in buttons?.sides ?? [])
        {
            Lantern.Rect taken = side.group.GetWorldRect();
            if (side.away.Y < 0)
                lowest = taken.Max.Y;
            else if (side.away.X > 0 && height < taken.Max.Y && height > taken.Min.Y)
                right = Math.Min(right, taken.Min.X - ((RectTransform)Transform).Size.X / 2 * Scale);
        }
        return (right, lowest);
    }
}
