using System.Numerics;

namespace Lantern;

/// <summary>Draws a rig in the world.</summary>
public sealed class RigRenderer : WorldDrawable
{
    /// <summary>
    /// The highest and lowest speed of a walking clip, in cycles per second: faster legs would flicker, slower ones would seem to wade.
    /// </summary>
    private const float MostRounds = 3, FewestRounds = 0.7f;

    /// <summary>
    /// Hysteresis for the change to the faster clip or to the one seen from behind: a figure changes back only below this fraction of the
    /// threshold, so that it doesn't keep switching when its speed or direction is near the threshold.
    /// </summary>
    private const float Stay = 0.7f;

    [Configured] private RigLook? look;
    [Configured] private string clip = "idle";
    [Configured] private string overlay = "";
    [Configured] private float speed = 1f;
    [Configured] private bool flipX;

    private readonly RigPlayer player = new();
    private Action<string>? raise;

    /// <summary>Raised with the name of each event that a clip passes, such as "step".</summary>
    public readonly Signal<string> onClipEvent = new();

    public RigLook? Look
    {
        get => look;
        set
        {
            look = value;
            player.SetLook(value);
        }
    }

    public string Clip => player.Clip;

    public float Speed { get => player.Speed; set => player.Speed = value; }

    /// <summary>Whether the figure is mirrored, so that it looks left instead of right.</summary>
    public bool FlipX { get => flipX; set => flipX = value; }

    public override Rect? WorldBounds => new Rect(-200, -40, 400, 520).Transformed(ArtMatrix);

    public void Play(string name, bool restart = false) => player.Play(name, restart);

    /// <summary>Plays a second clip on top of the first, such as carrying while walking. An empty name ends it.</summary>
    public void PlayOverlay(string name) => player.PlayOverlay(name);

    /// <summary>
    /// Plays a clip at the speed at which the figure moves, so that its feet don't slide. A figure that walks up the screen gets the clip's
    /// variant seen from behind, and a fast one the faster variant, if there are such variants. The velocity is in world units a second.
    /// </summary>
    public void PlayMoving(string name, Vector2 velocity)
    {
        float strides = velocity.Length() * Sprite.UnitsPerWorld / Transform.LossyScale.Y;
        RigClip? wanted = look?.Rig.FindClip(name);
        if (wanted?.Away is { } away && velocity.Y > MathF.Abs(velocity.X) * (player.Clip == away ? Stay : 1))
            name = away;
        else if (wanted?.Faster is { } faster && strides > wanted.Stride * MostRounds * (player.Clip == faster ? Stay : 1))
            name = faster;
        player.Play(name, restart: false);
        player.Speed = player.Playing is { Stride: > 0 } clip
            ? Math.Clamp(strides / clip.Stride, FewestRounds, MostRounds) * clip.Length
            : 1;
    }

    /// <summary>Returns the present transform of a bone in the world, for objects that are attached to it.</summary>
    public Matrix3x2 BoneMatrix(string bone) => player.BoneMatrix(bone) ?? ArtMatrix;

    protected internal override void Created()
    {
        raise = onClipEvent.Invoke;
        player.Speed = speed;
        player.Play(clip, restart: false);
        player.PlayOverlay(overlay);
        player.SetLook(look);
        player.StartAnywhere();
    }

    protected internal override void EachFrame() => player.Advance(Clock.Delta, onClipEvent.ListenerCount > 0 ? raise : null);

    public override void Draw(SpriteBatch batch, float alpha)
    {
        if (!player.IsReady)
            return;
        Matrix3x2 placed = ArtMatrix;
        if (flipX)
            (placed.M11, placed.M12) = (-placed.M11, -placed.M12);
        player.Draw(batch, placed, Tint(alpha));
    }
}
