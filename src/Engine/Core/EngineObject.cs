using System.Diagnostics.CodeAnalysis;

namespace Lantern;

/// <summary>Everything that has a name and can be destroyed: scene objects, components, assets.</summary>
public abstract class EngineObject
{
    public virtual string Name { get; set; } = "";

    /// <summary>
    /// Whether the object has been destroyed. Objects are destroyed at the end of a frame: until then, this is false. To test a reference,
    /// call <see cref="EngineObjectExtensions.IsAlive"/>.
    /// </summary>
    public bool IsDestroyed { get; internal set; }

    public override string ToString() => $"{Name} ({GetType().Name})";
}

public static class EngineObjectExtensions
{
    /// <summary>Whether a stored reference can still be used: false for null and for a destroyed object.</summary>
    public static bool IsAlive([NotNullWhen(true)] this EngineObject? target) => target is { IsDestroyed: false };
}
