using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>The sprite of an object in a room. It forwards taps to the object, and faces the same way.</summary>
public class GardenObjectSprite : TouchableSprite, IUnloadable
{
    public SpriteRenderer? spriteRenderer;

    /// <summary>Whether the art is drawn facing right.</summary>
    public bool isFaceRight = true;

    public GardenObjectView? View { get; private set; }

    public bool IsFacingRight { get; private set; } = true;

    /// <summary>Binds the sprite to its object. It takes no taps until <see cref="TouchableSprite.SetIsCanClick"/> allows them.</summary>
    public void Initialize(GardenObjectView objView)
    {
        View = objView;
        OnOrientationChanged(objView.IsFacingRight);
        SetIsCanClick(false);
    }

    /// <summary>Returns the opacity of the main sprite; 0 if there is none.</summary>
    public float GetAlpha() => spriteRenderer?.Color.A ?? 0;

    /// <summary>
    /// Sets the opacity of everything that this object and its children draw. The main sprite isn't enough, since characters have none.
    /// </summary>
    public void SetAlpha(float alpha)
    {
        List<Drawable> drawn = [];
        GameObject.GetComponentsInChildren(drawn);
        if (spriteRenderer != null)
            drawn.Add(spriteRenderer);
        foreach (Drawable drawable in drawn)
            ColorUtil.SetAlpha(drawable, alpha);
    }

    public void SetOrientation(bool isFaceRight) => OnOrientationChanged(isFaceRight);

    public virtual void OnOrientationChanged(bool isFaceRight)
    {
        IsFacingRight = isFaceRight;
        spriteRenderer?.FlipX = isFaceRight != this.isFaceRight;
    }

    public virtual void Unload()
    {
        View = null;
        OnUnload();
    }

    public virtual void OnUnload() { }
}

/// <summary>An object in a room that can be tapped and dragged.</summary>
public abstract class SelectableGardenObjectView : GardenObjectView, IRelay
{
    public SelectableObject? selectableObj;

    public readonly Signal onClicked = new(), onPressed = new();
    public readonly Signal<PointerEvent> onBeginDrag = new(), onDrag = new(), onEndDrag = new();

    /// <summary>
    /// Whether anything handles drags of this object. By default, only subscribers count, so a class that overrides the drag methods must
    /// override this, too.
    /// </summary>
    public virtual bool IsHeard => onBeginDrag.IsHeard || onDrag.IsHeard || onEndDrag.IsHeard;

    public virtual void OnClicked() => onClicked.Invoke();

    public virtual void OnPressed() => onPressed.Invoke();

    public virtual void OnBeginDrag(PointerEvent e) => onBeginDrag.Invoke(e);

    public virtual void OnDrag(PointerEvent e) => onDrag.Invoke(e);

    public virtual void OnEndDrag(PointerEvent e) => onEndDrag.Invoke(e);

    protected override void Activated()
    {
        if (selectableObj is not { } source)
            return;
        source.onClick.AddListener(OnClicked);
        source.onPress.AddListener(OnPressed);
        source.onBeginDrag.AddListener(OnBeginDrag);
        source.onDrag.AddListener(OnDrag);
        source.onEndDrag.AddListener(OnEndDrag);
    }

    protected override void Deactivated()
    {
        if (selectableObj is not { } source)
            return;
        source.onClick.RemoveListener(OnClicked);
        source.onPress.RemoveListener(OnPressed);
        source.onBeginDrag.RemoveListener(OnBeginDrag);
        source.onDrag.RemoveListener(OnDrag);
        source.onEndDrag.RemoveListener(OnEndDrag);
    }
}
