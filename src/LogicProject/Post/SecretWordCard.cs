using Lantern;
using Tolvane.Merrowdale.Core;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Where a word that opens presents is said.</summary>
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

/// <summary>Opens it, as soon as the player has heard a word.</summary>
public class SecretWordHudButton : HeadsUpDisplayButton
{
    public override void OnInitialize() => OnUpdateFourFPS(Game!, GameView!);

    public override void OnUpdateFourFPS(BaseGame game, BaseGameView gameView) =>
        GameObject.SetActive(PostHudButtonExt.IsOpen(GardenGame!) && SecretWords.AnyOut(game));

    public void OnButtonClick() => SecretWordCard.Open();
}
