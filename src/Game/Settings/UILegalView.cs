using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>The terms, what is kept about the player, and the way out of it.</summary>
public class UILegalView : GamePanel<GardenGame, GardenGameView>
{
    public UIButton? termsButton, privacyButton, ccpaButton;

    public void Initialize(GardenGame? game, GardenGameView? gameView) => Bind(game, gameView);
}
