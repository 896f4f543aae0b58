using System.Numerics;

namespace Lantern;

/// <summary>
/// Emits many small sprites that fly and fade: sparks, coins, hearts. Works in the world and on canvases. Lengths are in art units (pixels
/// of the 1080 x 1920 screen), times in seconds. The memory for all particles is allocated once.
/// </summary>
public sealed class ParticleSystem : WorldDrawable
{
    /// <summary>The sprites of the particles. Each particle shows one of them, chosen at random.</summary>
    public Sprite[] sprites = [];

    public Effect effect;

    [Configured] private bool playOnActivation = true;

    /// <summary>How long particles are emitted; a looping system then starts again.</summary>
    public float duration = 1f;
    public bool loop;

    /// <summary>How many particles are emitted each second, and how many at once at the start.</summary>
    public float rate;
    public int burst;

    [Configured] private int maximum = 64;

    /// <summary>
    /// Minimum and maximum lifetime of a particle; likewise its speed and spin. Each particle gets random values between them.
    /// </summary>
    public Vector2 life = new(0.8f, 1.2f);
    public Vector2 speed = new(200, 300);
    public Vector2 spin;

    /// <summary>The main direction in degrees (90 is up), and by how many degrees particles may deviate from it to each side.</summary>
    public float direction = 90;
    public float spread = 180;

    /// <summary>The width and height of the area around the system in which the particles start.</summary>
    public Vector2 area;

    /// <summary>The acceleration of the particles, in art units (pixels of the 1080 x 1920 screen) per second squared.</summary>
    public Vector2 gravity;

    /// <summary>The share of its speed, from 0 to 1, that a particle loses each second.</summary>
    public float drag;

    /// <summary>
    /// The scale of new particles, as a curve over the system's duration. The next two curves multiply the scale and alpha of each
    /// particle, over its own life.
    /// </summary>
    public Curve startSize = Curve.Constant(1);
    public Curve sizeOverLife = Curve.Constant(1);
    public Curve alphaOverLife = new(new Curve.Key(0, 1), new Curve.Key(0.6f, 1), new Curve.Key(1, 0));

    /// <summary>
    /// The colours of the particles. Each particle is tinted with one of them, chosen at random; without any, sprites keep their colours.
    /// </summary>
    public Color[] colors = [];

    /// <summary>Whether particles stay where they are when the system itself moves.</summary>
    public bool leaveBehind;

    // A separate generator, so that effects don't change the random numbers that the game's rules get.
    private static RandomState random = RandomState.FromSeed(7);

    private Particle[] particles = [];
    private int count;
    private float due;

    /// <summary>Seconds since the system started. Set it to start at a later point of the effect.</summary>
    [RuntimeOnly] public float Time;

    public bool IsPlaying { get; private set; }

    public int Maximum => maximum;

    /// <summary>The living particles, to read and to change.</summary>
    public Span<Particle> Particles => particles.AsSpan(0, count);

    public void Play(bool withChildren = true)
    {
        particles = particles.Length == maximum ? particles : new Particle[maximum];
        (Time, due, IsPlaying) = (0, 0, true);
        Emit(burst);
        if (withChildren)
            foreach (Transform child in Transform.Children)
                PlayAll(child.GameObject);
    }

    /// <summary>Starts all particle systems on an object and its descendants.</summary>
    public static void PlayAll(GameObject target)
    {
        foreach (Component component in target.Components)
            (component as ParticleSystem)?.Play(withChildren: false);
        foreach (Transform child in target.Transform.Children)
            PlayAll(child.GameObject);
    }

    /// <summary>Stops emitting particles; those that exist live to their end.</summary>
    public void Stop() => IsPlaying = false;

    /// <summary>Emits this many particles at once, but leaves out those that would exceed <see cref="Maximum"/>.</summary>
    public void Emit(int amount)
    {
        if (particles.Length == 0)
            particles = new Particle[maximum];
        Matrix3x2 place = leaveBehind ? ArtMatrix : Matrix3x2.Identity;
        float size = startSize.At(Time / duration);
        for (; amount > 0 && count < particles.Length; amount--)
        {
            (float sin, float cos) = MathF.SinCos((direction + random.Range(-spread, spread)) * (MathF.PI / 180));
            var start = new Vector2(random.Range(-0.5f, 0.5f) * area.X, random.Range(-0.5f, 0.5f) * area.Y);
            particles[count++] = new Particle
            {
                Position = Vector2.Transform(start, place),
                Velocity = Vector2.TransformNormal(new Vector2(cos, sin) * Between(speed), place),
                StartSize = size,
                Angle = spin == Vector2.Zero ? 0 : random.Range(0f, 360f),
                Spin = Between(spin),
                Life = Math.Max(0.01f, Between(life)),
                Color = colors.Length == 0 ? Color.White : colors[random.Range(0, colors.Length)],
                Picture = sprites.Length < 2 ? 0 : random.Range(0, sprites.Length),
            };
        }
    }

    protected internal override void Activated()
    {
        base.Activated();
        if (playOnActivation)
            Play(withChildren: false);
    }

    protected internal override void Deactivated()
    {
        base.Deactivated();
        (count, IsPlaying) = (0, false);
    }

    protected internal override void EachFrame()
    {
        float seconds = Clock.Delta;
        if (count > 0)
            Fly(seconds);
        if (!IsPlaying)
            return;
        Time += seconds;
        if (Time >= duration)
        {
            IsPlaying = loop;
            if (!loop)
                return;
            Time %= duration;
            Emit(burst);
        }
        due += rate * seconds;
        Emit((int)due);
        due -= (int)due;
    }

    public override void Draw(SpriteBatch batch, float alpha) => Draw(batch, ArtMatrix, alpha, sprites);

    /// <summary>
    /// Draws the particles with the given matrix and sprites instead of the system's own. With <see cref="leaveBehind"/>, the matrix has no
    /// effect.
    /// </summary>
    public void Draw(SpriteBatch batch, in Matrix3x2 place, float alpha, Sprite[] pictures)
    {
        if (pictures.Length == 0)
            return;
        Matrix3x2 own = leaveBehind ? ArtMatrix : place;
        Matrix3x2 turnAndSize = own with { M31 = 0, M32 = 0 };
        foreach (ref readonly Particle particle in Particles)
        {
            float progress = particle.Age / particle.Life;
            float size = particle.StartSize * sizeOverLife.At(progress), shown = alpha * alphaOverLife.At(progress);
            if (size <= 0 || shown <= 0.002f)
                continue;
            (float sin, float cos) = particle.Angle == 0 ? (0f, 1f) : MathF.SinCos(particle.Angle * (MathF.PI / 180));
            Matrix3x2 matrix = new Matrix3x2(cos * size, sin * size, -sin * size, cos * size, 0, 0) * turnAndSize;
            matrix.Translation = leaveBehind ? particle.Position : Vector2.Transform(particle.Position, place);
            Color color = Color * particle.Color;
            batch.Sprite(pictures[particle.Picture % pictures.Length], matrix, color.WithAlpha(color.A * shown).Packed, effect);
        }
    }

    private void Fly(float seconds)
    {
        float kept = MathF.Pow(1 - Math.Clamp(drag, 0, 0.999f), seconds);
        Vector2 pull = leaveBehind ? Vector2.TransformNormal(gravity, ArtMatrix) : gravity;
        for (int i = 0; i < count; i++)
        {
            ref Particle particle = ref particles[i];
            particle.Age += seconds;
            if (particle.Age >= particle.Life)
            {
                particles[i--] = particles[--count];
                continue;
            }
            particle.Velocity = particle.Velocity * kept + pull * seconds;
            particle.Position += particle.Velocity * seconds;
            particle.Angle += particle.Spin * seconds;
        }
    }

    private static float Between(Vector2 range) => range.X == range.Y ? range.X : random.Range(range.X, range.Y);
}
