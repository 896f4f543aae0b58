using System.Numerics;

namespace Lantern;

/// <summary>Draws a rig on a canvas. The figure stands on the lower edge of the rectangle and is as high as the rectangle.</summary>
public sealed class RigImage : Graphic
{
    /// <summary>The height of a figure with its hat, in art units (pixels of the 1080 x 1920 screen).</summary>
    private const float FigureHeight = 440;

    [Configured] private RigLook? look;
    [Configured] private string clip = "idle";
    [Configured] private bool flipX;

    private readonly RigPlayer player = new();

    public RigLook? Look
    {
        get => look;
        set
        {
            look = value;
            bool isFirst = !player.IsReady;
            player.SetLook(value);
            if (isFirst)
                player.StartAnywhere();
        }
    }

    public void Play(string name, bool restart = false) => player.Play(name, restart);

    protected internal override void Created()
    {
        player.Play(clip, restart: false);
        player.SetLook(look);
        player.StartAnywhere();
    }

    protected internal override void EachFrame() => player.Advance(Clock.UnscaledDelta, raise: null);

    public override void Draw(SpriteBatch batch, float alpha)
    {
        if (!player.IsReady)
            return;
        Rect area = Rect.Rect;
        float scale = area.Height / FigureHeight;
        Matrix3x2 placed = new Matrix3x2(flipX ? -scale : scale, 0, 0, scale, area.X + area.Width / 2, area.Y) * Transform.WorldMatrix;
        player.Draw(batch, placed, Tint(alpha));
    }
}
