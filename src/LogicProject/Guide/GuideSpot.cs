using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Lies over one thing of the screen or the world and draws the eye to it.</summary>
public class GuideSpot : Component
{
    public RectTransformFollow? follow;
    public GameObject? shade, hand;

    internal void PointAt(Component target, bool isShaded, bool hasHand)
    {
        follow!.SetTarget(target.Transform, target.GetCamera() ?? Camera.Main);
        shade!.SetActive(isShaded);
        hand!.SetActive(hasHand);
    }
}
