using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>What the bears shall call the player.</summary>
public class UINameChangeDialog : GamePanel<BaseGame, BaseGameView>
{
    public const int NAME_LENGTH_MIN = 3, NAME_LENGTH_MAX = 32;

    public Label? creditsText, warningText;
    public Color hasCreditColor = Color.White, noCreditColor = new(1, 0, 0);
    [Calls("OnInputChanged", "onValueChanged"), Calls("OnInputChanged", "onEndEdit")] public TextField? inputField;
    public UIButton? confirmButton;

    public void Initialize(BaseGame game, BaseGameView gameView)
    {
        Bind(game, gameView);
        this.Hook().Call(game, gameView, this);
    }
}
