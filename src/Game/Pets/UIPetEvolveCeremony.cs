using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>
/// Panel in which the player chooses one of three options for how a pet evolves. The player can also pay for three other options, or leave
/// the pet as it is.
/// </summary>
public class UIPetEvolveCeremony : GamePanel<GardenGame, GardenGameView>
{
    public class OptionData
    {
        public UIPetInfo? petInfo;
        public UIButton? selectButton;
        public UICostButton? uiCost;
        public GameObject? selectedPanel;
        [RuntimeOnly] public Action? onSelect;
    }

    /// <summary>Plays the animation in which the pet changes to the chosen look; the panel closes at its end.</summary>
    public Animator? anim;

    /// <summary>Component that passes on the events that the animation raises.</summary>
    [Calls("OnAnimEvent", "onEvent")] public AnimEvent? animEvent;

    public UIPetInfo? petInfo;
    public PetPropView? propView;
    public ParticleSystem? confetti;
    public GameObject? tierPanel;
    public Label? tierNameOldText, tierNameNewText, questionText, bringsText;
    public UICostButton? rerollButton;
    [Calls("OnSelectButtonClick")] public UICostButton? confirmButton;
    public UIButton? skipHatButton;
    public OptionData[] uiOptions = [];

    /// <summary>
    /// Preview: a copy of the pet to which the option that the player is looking at has been applied. Not used by the shipped logic module.
    /// </summary>
    public Pet? DisplayPet { get; set; }

    /// <summary>Index of the option that the player has selected; -1 for none.</summary>
    public int SelectedOption { get; set; } = -1;

    [RuntimeOnly] public Action<int>? OnOptionSelected;
    [RuntimeOnly] public Action? OnSkipHatSelected;

    public void Initialize(GardenGame game, GardenGameView gameView)
    {
        Bind(game, gameView);
        this.Hook().Call(game, gameView, this);
    }

    /// <summary>Lets the rules decide whether the panel closes.</summary>
    public override void OnCloseButtonClick() => this.Hook().Call(Game, GameView, this);

    protected override void Unloading()
    {
        this.Hook("OnUnload").Call(Game, GameView, this);
        petInfo?.Unload();
        rerollButton?.Unload();
        confirmButton?.Unload();
        foreach (OptionData option in uiOptions)
        {
            option.petInfo?.Unload();
            option.uiCost?.Unload();
        }
        (OnOptionSelected, OnSkipHatSelected) = (null, null);
    }

    protected override void Activated()
    {
        base.Activated();
        for (int i = 0; i < uiOptions.Length; i++)
        {
            int index = i;
            uiOptions[i].onSelect ??= () => OnOptionButtonClick(index);
            uiOptions[i].selectButton?.onClick.AddListener(uiOptions[i].onSelect!);
        }
    }

    protected override void Deactivated()
    {
        base.Deactivated();
        foreach (OptionData option in uiOptions)
            option.selectButton?.onClick.RemoveListener(option.onSelect!);
    }

    private void OnOptionButtonClick(int optionIndex) => this.Hook().Call(Game, GameView, this, optionIndex);
}
