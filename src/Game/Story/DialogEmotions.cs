using Lantern;

namespace Tolvane.Merrowdale.View;

public enum DialogEmotions
{
    None = 0,
    Cry = 1,
    Confused = 2,
    Hearts = 3,
    Happy = 4,
    Flowers = 5,
    Question = 6,
    Exclamation = 7,
    Dots = 8,
    Idea = 9,
    Angry = 10,
    Greed = 11,
}

/// <summary>Shows a symbol for a speaker's emotion. With <c>fixedFlip</c> it is never mirrored, even if its parent is.</summary>
public class DialogEmotionView : Component
{
    public DialogEmotions emotion;
    public bool fixedFlip;

    protected override void LateFrame()
    {
        if (!fixedFlip)
            return;
        float side = Transform.LossyScale.X >= 0 ? 1 : -1;
        for (int i = 0; i < Transform.ChildCount; i++)
        {
            Transform child = Transform.GetChild(i);
            child.LocalScale = child.LocalScale with { X = side * MathF.Abs(child.LocalScale.X) };
        }
    }
}
