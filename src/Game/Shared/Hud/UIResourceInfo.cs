using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>Shows some of a resource: as a number, as a picture, or both.</summary>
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

    /// <summary>The part that shows it in that way.</summary>
    public virtual T? Find<T>() where T : class => this as T;

    public virtual void Unload() => OnUnload();

    public virtual void OnUnload() { }

    public virtual void OnResourceChanged() { }
}
