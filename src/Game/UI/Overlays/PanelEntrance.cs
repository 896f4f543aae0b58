using System.Numerics;
using Lantern;

namespace Tolvane.UI;

/// <summary>Lets a panel swing in when it opens.</summary>
public class PanelEntrance : Component
{
    private const float Sec = 0.32f, From = 0.82f;

    public Transform? panel;

    protected override void Activated()
    {
        if (panel == null)
            return;
        panel.LocalScale = new Vector3(From);
        Tween.Scale(panel, 1, Sec);
    }
}
