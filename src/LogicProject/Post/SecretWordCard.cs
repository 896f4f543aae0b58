using Lantern;
using Tolvane.Merrowdale.Core;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>The panel in which the player enters a promo code.</summary>
public class SecretWordCard : UIOverlay
{
    public TextField? field;
    public UIButton? sayButton;

    internal static void Open() => Panel.Open<SecretWordCard>("post/word", static card => card.field!.Begin());

    private void OnSayButtonClick()
    {
        string word = PromoCodeGardenAISubControllerExt.Written(field!.Text);
        if (word == "" || GameModes.instance is not { } modes)
            return;
        if (PromoCodeGardenAISubControllerExt.Fault(modes.gardenGame, word) is { } fault)
        {
            Panel.Say(fault);
            field.Begin();
            return;
        }
        RequestClose();
        modes.gardenGameAI.GetAISubController<PromoCodeGardenAISubController>()?.ProcessPromoCode(word);
    }
}

/// <summary>HUD button that opens the panel for promo codes. Shown while the player has heard a code and not redeemed it yet.</summary>
public class SecretWordHudButton : HeadsUpDisplayButton
{
    public override void OnInitialize() => OnUpdateFourFPS(Game!, GameView!);

    public override void OnUpdateFourFPS(BaseGame game, BaseGameView gameView) =>
        GameObject.SetActive(PostHudButtonExt.IsOpen(GardenGame!) && SecretWords.AnyOut(game));

    public void OnButtonClick() => SecretWordCard.Open();
}
