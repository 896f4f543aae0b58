using Lantern;
using Tolvane.Merrowdale.Core;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Where a word that opens presents is said.</summary>
public class SecretWordCard : UIOverlay
{
    public TextField? field;
    public UIButton? sayButton;

    internal static void Open() => Panel.Open<SecretWordCard>("post/word", static _ => { });

    private void OnSayButtonClick()
    {
        if (string.IsNullOrWhiteSpace(field!.Text))
            return;
        GameModes.instance?.gardenGameAI.GetAISubController<PromoCodeGardenAISubController>()?.ProcessPromoCode(field.Text.Trim().ToUpperInvariant());
        RequestClose();
    }
}

/// <summary>Opens it.</summary>
public class SecretWordHudButton : HeadsUpDisplayButton
{
    public override void OnInitialize() => OnUpdateFourFPS(Game!, GameView!);

    public override void OnUpdateFourFPS(BaseGame game, BaseGameView gameView) => GameObject.SetActive(PostHudButtonExt.IsOpen(GardenGame!));

    public void OnButtonClick() => SecretWordCard.Open();
}
