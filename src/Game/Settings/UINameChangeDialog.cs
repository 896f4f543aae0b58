/*
 * Binds the dialog to its game and view, then hands all three to the hook for Initialize.
 */
using Lantern;
using Tolvane.Merrowdale.AI;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Dialog in which the player changes their name.</summary>
public class UINameChangeDialog : GamePanel<BaseGame, BaseGameView>
{
    /// <summary>
    /// Taken from the controller, so that both use the same limits, 3 and 32.
    /// </summary>
    public const int NAME_LENGTH_MIN = SettingsAISubController.NAME_MIN_LENGTH, NAME_LENGTH_MAX = SettingsAISubController.NAME_MAX_LENGTH;

    public Label? creditsText, warningText;
    public Color hasCreditColor = Color.White, noCreditColor = new(1, 0, 0);
    /// <summary>
    /// OnInputChanged runs on each change and again when editing ends.
    /// </summary>
    [Calls("OnInputChanged", "onValueChanged"), Calls("OnInputChanged", "onEndEdit")] public TextField? inputField;
    public UIButton? confirmButton;

    public void Initialize(BaseGame game, BaseGameView gameView)
    {
        Bind(game, gameView);
        this.Hook().Call(game, gameView, this);
    }
}
