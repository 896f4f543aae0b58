using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Highlights one thing on the screen or in the world.</summary>
public class GuideSpot : Component
{
    public RectTransformFollow? follow;
    public GameObject? shade;
    public Transform? arm;

    /// <summary>Highlights the target. If <c>hasHand</c> is set, a hand points at it, from below or from above.</summary>
    public void PointAt(Component target, bool hasHand, bool isFromAbove)
    {
        follow!.SetTarget(target.Transform, target.GetCamera() ?? Camera.Main);
        arm!.GameObject.SetActive(hasHand);
        arm.LocalAngle = isFromAbove ? 180 : 0;
    }
}
