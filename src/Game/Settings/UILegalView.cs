using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Panel with the terms, the privacy policy and the player's choice about their data.</summary>
public class UILegalView : GamePanel<GardenGame, GardenGameView>
{
    public UIButton? termsButton, privacyButton, ccpaButton;

    public void Initialize(GardenGame? game, GardenGameView? gameView) => Bind(game, gameView);
}
