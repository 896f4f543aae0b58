/*
 * Checks particle counts, movement and curve values by running the frame loop in fixed steps of
 * 0.01 seconds. Run turns a time span into a whole number of frames, so the expected counts follow
 * from burst, rate and lifetime.
 */
using System.Numerics;
using Lantern;

namespace Merrowdale.Tests.Graphics;

public sealed class ParticleTests : IDisposable
{
    public void Dispose() => Scenes.Clear();

    [Fact]
    public void Particles_are_emitted_and_expire_within_their_limit_without_allocating_memory()
    {
        ParticleSystem system = GameObject.Instantiate(Templates.Parse("""
            Fountain
              + ParticleSystem maximum=20 burst=5 rate=100 duration=0.5 life=(1,1) speed=(100,100) spread=0 gravity=(0,-100)
            """)).GetComponent<ParticleSystem>()!;
        Assert.Equal(5, system.Particles.Length);
        Run(0.1f);
        // The burst of 5 plus 100 per second for 0.1 seconds makes 15.
        Assert.Equal(15, system.Particles.Length);
        Particle first = system.Particles[0];
        // A speed of 100 for 0.1 seconds gives 10, and gravity takes off about 0.5.
        Assert.InRange(first.Position.Y, 9, 10);
        Assert.Equal(0, first.Position.X, 0.001f);

        Run(0.3f);
        // After 0.4 seconds 45 would have been emitted, but the maximum holds the count at 20.
        Assert.Equal(20, system.Particles.Length);
        Assert.Equal(0, Garbage.Of(() => system.Emit(3)));

        Run(1.2f);
        Assert.False(system.IsPlaying);
        Assert.Equal(0, system.Particles.Length);
        system.Play();
        Assert.Equal(5, system.Particles.Length);
    }

    [Fact]
    public void Particles_left_behind_stay_in_the_world_when_the_system_moves()
    {
        ParticleSystem system = new GameObject("Trail").AddComponent<ParticleSystem>();
        (system.leaveBehind, system.speed, system.Transform.Position) = (true, default, new Vector3(5, 0, 0));
        system.Emit(1);
        system.Transform.Position = new Vector3(9, 0, 0);
        Run(0.1f);
        // The particle has no speed, so it stays at 5, where the system stood when it was emitted.
        Assert.Equal(5, system.Particles[0].Position.X, 0.001f);
    }

    [Theory]
    [InlineData("3", 0.5f, 3)]
    [InlineData("2..4", 0.25f, 2.5f)]
    [InlineData("0~1", 0.25f, 0.15625f)]
    [InlineData("0:1 0.4:2 1:0", 0.4f, 2)]
    [InlineData("0:1 0.4:2 1:0", 7, 0)]
    [InlineData("0:0:0:1 1:1:1:0", 0.3f, 0.3f)]
    public void Curves_can_be_parsed(string text, float time, float value) => Assert.Equal(value, Curve.Parse(text).At(time), 0.0001f);

    private static void Run(float seconds)
    {
        // Without rounding, 0.3f * 100 comes out slightly above 30 and the loop would run 31
        // times.
        for (int i = 0; i < MathF.Round(seconds * 100); i++)
            FrameLoop.Run(0.01f);
    }
}
