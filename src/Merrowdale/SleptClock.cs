namespace Merrowdale;

/// <summary>The time of day, later by what a step of a picture slept through.</summary>
internal sealed class SleptClock : TimeProvider
{
    internal static readonly SleptClock Instance = new();

    internal TimeSpan Slept { get; set; }

    public override DateTimeOffset GetUtcNow() => base.GetUtcNow() + Slept;
}
