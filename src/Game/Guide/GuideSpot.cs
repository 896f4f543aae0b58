using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Lies over one thing of the screen or the world and draws the eye to it.</summary>
public class GuideSpot : Component
{
    public RectTransformFollow? follow;
    public GameObject? shade;
    public Transform? arm;

    /// <summary>What lies low on the screen is pointed at from above: below it there are other buttons.</summary>
    public void PointAt(Component target, bool hasHand, bool isFromAbove)
    {
        follow!.SetTarget(target.Transform, target.GetCamera() ?? Camera.Main);
        arm!.GameObject.SetActive(hasHand);
        arm.LocalAngle = isFromAbove ? 180 : 0;
    }
}
