using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Highlights one thing on the screen or in the world.</summary>
public class GuideSpot : Component
{
    public RectTransformFollow? follow;
    public GameObject? shade;
    public Transform? arm;

    /// <summary>Points at the target from below, or from above if other buttons lie below it.</summary>
    public void PointAt(Component target, bool hasHand, bool isFromAbove)
    {
        follow!.SetTarget(target.Transform, target.GetCamera() ?? Camera.Main);
        arm!.GameObject.SetActive(hasHand);
        arm.LocalAngle = isFromAbove ? 180 : 0;
    }
}
