using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>
/// Shows one aspect of a subject: its name, its picture, what it costs. A panel takes the aspects that it needs, and a list
/// hands its subject on to several.
/// </summary>
public abstract class InfoWidget : Component, IUnloadable
{
    public BaseGame? Game { get; set; }

    public BaseGameView? GameView { get; set; }

    /// <summary>Some kinds let go of the subject before they clean up.</summary>
    protected virtual bool IsSubjectClearedFirst => false;

    public void Unload()
    {
        if (IsSubjectClearedFirst)
            Clear();
        OnUnload();
        Clear();
    }

    /// <summary>This widget when it shows the aspect, or the part of it that does.</summary>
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
