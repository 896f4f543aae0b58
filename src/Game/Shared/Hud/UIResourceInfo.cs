using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>Shows an amount of a resource: as a number, as an icon, or both.</summary>
public abstract class UIResourceInfo : Component, IUnloadable
{
    public SpecType SpecType { get; protected set; }

    public IdleNum Count { get; protected set; }

    public BaseGame? Game { get; protected set; }

    public void Initialize(BaseGame game, SpecType specType, IdleNum count)
    {
        (Game, SpecType, Count) = (game, specType, count);
        OnResourceChanged();
    }

    /// <summary>Returns the part of this type, such as the number; null if there is none.</summary>
    public virtual T? Find<T>() where T : class => this as T;

    public virtual void Unload() => OnUnload();

    public virtual void OnUnload() { }

    public virtual void OnResourceChanged() { }
}
