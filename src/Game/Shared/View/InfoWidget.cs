using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>
/// Base class of widgets that each show one property of a subject, such as its name, its picture or its price. A panel combines the widgets
/// that it needs; a list widget passes its subject on to several others.
/// </summary>
public abstract class InfoWidget : Component, IUnloadable
{
    public BaseGame? Game { get; set; }

    public BaseGameView? GameView { get; set; }

    /// <summary>Whether game and subject are already cleared when OnUnload is called.</summary>
    protected virtual bool IsSubjectClearedFirst => false;

    public void Unload()
    {
        if (IsSubjectClearedFirst)
            Clear();
        OnUnload();
        Clear();
    }

    /// <summary>
    /// Returns this widget if it is a <typeparamref name="T"/>, otherwise null. A list widget also searches the widgets that it contains.
    /// </summary>
    public virtual T? Find<T>() where T : class => this as T;

    public virtual void OnInitialize() { }

    public virtual void OnUnload() { }

    protected virtual void ClearSubject() { }

    protected void Bind(BaseGame? game, BaseGameView? gameView) => (Game, GameView) = (game, gameView);

    protected T? FindAmong<T>(IReadOnlyList<InfoWidget?> parts) where T : class
    {
        if (this is T self)
            return self;
        foreach (InfoWidget? part in parts)
            if (part is T found)
                return found;
        return null;
    }

    private void Clear()
    {
        Bind(null, null);
        ClearSubject();
    }
}
