using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>A picture that is drawn over an item: a wrapping, a bubble or a timer.</summary>
public class UIMergeItemAttachmentView : Component, IUnloadable
{
    public enum Tweens { None = 0, ScaleBounceLong = 1, PositionShakeFast = 2, ScaleDownFast = 3, ScaleUpFadeOut = 4 }

    public Tweens tweenOnInit, tweenOnDestroy;

    public Tween? tween;

    public UIMergeBoardItemView? ItemView { get; private set; }

    public void Initialize(UIMergeBoardItemView itemView, bool isGameStart)
    {
        ItemView = itemView;
        this.Hook("OnInitialize").Call(this, itemView, isGameStart);
    }

    public void Unload()
    {
        ItemView = null;
        this.Hook("OnUnload").Call(this, ItemView);
    }
}
