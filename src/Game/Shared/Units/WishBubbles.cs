/*
 * Shows one bubble per order in a centred row and hides the rest; orders beyond the length of
 * bubbles are not shown.
 */
using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>Shows a bubble for each crop that a guest orders.</summary>
public class WishBubbles : Component
{
    private const float Width = 0.5f;

    public CropOrderView[] bubbles = [];

    public void Show(List<CropOrder> orders)
    {
        for (int i = 0; i < bubbles.Length; i++)
        {
            bubbles[i].GameObject.SetActive(i < orders.Count);
            if (i >= orders.Count)
                continue;
            // Three orders give x = -0.5, 0 and 0.5; two give -0.25 and 0.25.
            bubbles[i].Transform.LocalPosition = new((i - (orders.Count - 1) / 2f) * Width, 0, 0);
            bubbles[i].Initialize(orders[i]);
        }
    }
}
