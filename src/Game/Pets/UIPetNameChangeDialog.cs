/*
 * Holds the pet to be named and the callback for a name change while the dialog is in use.
 * Initialize stores both and hands over to a hook, and Unloading drops them.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Dialog in which the player names a pet.</summary>
public class UIPetNameChangeDialog : GamePanel<GardenGame, GardenGameView>
{
    public Label? warningText;
    [Calls("OnInputChanged", "onValueChanged"), Calls("OnInputChanged", "onEndEdit")] public TextField? inputField;
    public UIButton? confirmButton;

    public Pet? Pet { get; private set; }

    public Action<string>? OnNameChangeRequested { get; private set; }

    public void Initialize(GardenGame game, GardenGameView gameView, Pet pet, Action<string> onNameChangeRequested)
    {
        (Pet, OnNameChangeRequested) = (pet, onNameChangeRequested);
        // Pet and the callback are set before this, so code run by Bind or the hook can read them.
        Bind(game, gameView);
        this.Hook().Call(game, gameView, this, pet);
    }

    protected override void Unloading() => (Pet, OnNameChangeRequested) = (null, null);
}
