using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>The player names a pet.</summary>
public class UIPetNameChangeDialog : GamePanel<GardenGame, GardenGameView>
{
    public Label? warningText;
    public TextField? inputField;
    public UIButton? confirmButton;

    public Pet? Pet { get; private set; }

    public Action<string>? OnNameChangeRequested { get; private set; }

    public void Initialize(GardenGame game, GardenGameView gameView, Pet pet, Action<string> onNameChangeRequested)
    {
        (Pet, OnNameChangeRequested) = (pet, onNameChangeRequested);
        Bind(game, gameView);
        this.Hook().Call(game, gameView, this, pet);
    }

    protected override void Unloading() => (Pet, OnNameChangeRequested) = (null, null);

    protected override void Activated()
    {
        base.Activated();
        ListenToInput(true);
    }

    protected override void Deactivated()
    {
        base.Deactivated();
        ListenToInput(false);
    }

    private void ListenToInput(bool isListening)
    {
        inputField?.onValueChanged.Set(OnInputChanged, isListening);
        inputField?.onEndEdit.Set(OnInputChanged, isListening);
    }

    private void OnInputChanged(string input) => this.Hook().Call(Game, GameView, this, input);
}
