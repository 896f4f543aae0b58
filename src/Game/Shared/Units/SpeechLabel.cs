using System.Numerics;
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>A line above somebody's head, for as long as it takes to read it. One speaks at a time.</summary>
public class SpeechLabel : Component
{
    private const float PopSec = 0.25f, Scale = 1 / GardenPlaces.PixelsPerUnit;

    /// <summary>So far from the middle it is still inside the house.</summary>
    private const float Side = (1080 - 450) / 2 * Scale;

    /// <summary>The tail stays under the bubble's straight edge.</summary>
    private const float TailRoom = 170, TailIn = 9;

    /// <summary>
    /// How far beside a speaker the bubble hangs that has no room above, and how high. The counters take so many pixels of the 1920 high
    /// design.
    /// </summary>
    private const float Beside = 1.1f, BesideHeight = 0.22f, Counters = 150;

    private const float OutOfSight = -1000;

    private static SpeechLabel? spoken;
    private static double spokenUntil;

    public Label? label;
    public RectTransform? tail;

    private Transform? speaker;
    private Camera? eye;
    private HeadsUpDisplaySubView? buttons;
    private Vector3 above;

    /// <summary>Whoever speaks unasked waits until the one before has finished.</summary>
    public static void ShowInTurn(BaseGameView gameView, UnitView speaker, string text, float sec)
    {
        double wait = spokenUntil - Clock.Time;
        if (wait <= 0 || wait > sec)
        {
            Show(gameView, speaker, text, sec);
            return;
        }
        spokenUntil += sec;
        Vector3 place = speaker.Transform.Position;
        gameView.CallLater(() => Show(gameView, speaker.IsAlive() && speaker.Unit != null ? speaker.Transform : null, place, text, sec),
            (float)wait);
    }

    /// <summary>An answer comes at once, and takes the word from whoever has it.</summary>
    public static void Show(BaseGameView gameView, UnitView speaker, string text, float sec) =>
        Show(gameView, speaker.Transform, speaker.Transform.Position, text, sec);

    private static void Show(BaseGameView gameView, Transform? speaker, Vector3 head, string text, float sec)
    {
        if (spoken.IsAlive() && spoken.IsActiveAndEnabled)
            spoken.GetComponent<GameObjectPoolChild>()!.Release();
        if (gameView.GetSubView<ObjectPoolSubView>()?.GetFromPool<SpeechLabel>(new TolAssetPrefab("garden/say")) is not { } shown)
            return;
        shown.label!.Text = text;
        (spoken, spokenUntil) = (shown, Clock.Time + sec);
        (shown.speaker, shown.above, shown.eye) = (speaker, new Vector3(0, 1.25f, 0), gameView.GetSubView<CameraSubView>()?.targetCamera);
        shown.buttons = gameView.GetSubView<HeadsUpDisplaySubView>();
        shown.StandBy(head);
        shown.Transform.LocalScale = default;
        Tween.Scale(shown.Transform, Scale, PopSec);
        GameObjectPoolChild place = shown.GetComponent<GameObjectPoolChild>()!;
        (place.autoReleaseTime, place.autoRelease) = (sec, true);
    }

    /// <summary>What somebody said stays in the air when they are gone.</summary>
    protected override void EachFrame()
    {
        if (speaker.IsAlive())
            StandBy(speaker.Position);
    }

    /// <summary>
    /// Above the speaker; below the counters there may be no room for that, but there is beside them, towards the middle.
    /// </summary>
    private void StandBy(Vector3 feet)
    {
        var bubble = (RectTransform)Transform;
        float middle = eye?.Transform.Position.X ?? 0;
        if (eye != null && feet.Y + above.Y
            + bubble.Size.Y * Scale > eye.ScreenToWorld(new(0, Camera.ScreenSize.Y - Counters * Canvas.PixelsPerUnit)).Y)
        {
            int side = feet.X > middle ? -1 : 1;
            Transform.Position = feet + new Vector3(side * Beside, BesideHeight, 0);
            (tail!.LocalAngle, tail.AnchoredPosition) = (side * -90, new Vector2(side * (TailIn - bubble.Size.X / 2), bubble.Size.Y / 2));
            return;
        }
        (float right, float lowest) = FreeOfButtons(feet.Y + above.Y, middle + Side);
        // Not Math.Clamp: in the frame in which the window changes its shape, the buttons may still stand left of both.
        float x = Math.Max(middle - Side, Math.Min(feet.X, right));
        // Who stands behind the lower buttons isn't seen, and so isn't heard.
        Transform.Position = new Vector3(x, feet.Y + above.Y < lowest ? OutOfSight : feet.Y + above.Y, 0);
        (tail!.LocalAngle, tail.AnchoredPosition) = (0, new Vector2(Math.Clamp((feet.X - x) / Scale, -TailRoom, TailRoom), TailIn));
    }

    /// <summary>How far to the right its middle may be, and how low it can be read: buttons lie over the picture.</summary>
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
