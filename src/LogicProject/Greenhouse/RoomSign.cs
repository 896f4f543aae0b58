/*
 * Keeps a button in step with the next purchase on offer. Initialize stores the delegates, then
 * Look asks next for the offer on a timer and right after each purchase, and hides the button
 * while there is none. A tap buys once; a hold, if goesOn is given, buys on each tick that goesOn
 * allows. The button must be assigned before Initialize or the first frame.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>A wooden sign in the greenhouse that offers the next purchase, with its price.</summary>
public class RoomSign : Component
{
    private const float LookEverySec = 0.25f;

    public UICostButton? button;

    private CoreGame? game;
    private Func<(string Text, LootChest Price)?>? next;
    private float untilLook;
    /// <summary>
    /// Set by a purchase during a hold, so that the click at its end doesn't buy once more. Each
    /// new press clears it.
    /// </summary>
    private bool wasHeld;

    /// <param name="goesOn">Called before each purchase while the sign is held; returns whether to buy. If null, only a tap buys.</param>
    internal void Initialize(CoreGame game, Func<(string Text, LootChest Price)?> next, Action press, Func<bool>? goesOn = null)
    {
        (this.game, this.next) = (game, next);
        Look();
        button!.onClick = () =>
        {
            if (!wasHeld)
                Buy();
        };
        if (goesOn == null || button.GetComponent<UIButtonLongPress>() is not { } hold)
            return;
        hold.onPress.AddListener(() => wasHeld = false);
        hold.onPressTick.AddListener(() =>
        {
            if (!hold.IsLongPressStarted() || !goesOn())
                return;
            wasHeld = true;
            Buy();
        });

        void Buy()
        {
            press();
            Look();
        }
    }

    protected override void EachFrame()
    {
        if ((untilLook -= Clock.Delta) <= 0)
            Look();
    }

    private void Look()
    {
        untilLook = LookEverySec;
        (string Text, LootChest Price)? offer = next?.Invoke();
        button!.GameObject.SetActive(offer != null);
        if (offer is not var (text, asked))
            return;
        // A free offer gets no cost at all, rather than a cost of zero.
        LootChest? price = asked.dropCount > IdleNum.zero ? asked : null;
        if (price == button.Cost)
            button.Refresh(game!, null);
        else
            button.Initialize(game!, null, price);
        button.GetButtonText()?.Text = text;
    }
}
