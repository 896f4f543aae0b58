using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>Base class of widgets that show an amount of a resource: as a number, as an icon, or both.</summary>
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

    /// <summary>
    /// Returns this widget if it is a <typeparamref name="T"/>, otherwise null. A <see cref="UIResourceInfoList"/> also searches the
    /// widgets that it contains.
    /// </summary>
    public virtual T? Find<T>() where T : class => this as T;

    public virtual void Unload() => OnUnload();

    public virtual void OnUnload() { }

    public virtual void OnResourceChanged() { }
}
