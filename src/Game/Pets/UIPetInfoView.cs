using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Panel about one of the player's pets: its name, and the bear that it accompanies.</summary>
public class UIPetInfoView : EquipPanel
{
    public UIPetInfo? petInfo;
    public PetPropView? propView;
    public Label? nameText;
    public UIButton? nameEditButton, unequipButton;

    public Pet? Pet { get; private set; }

    public void Initialize(BaseGame game, BaseGameView? gameView, string petTemplateId, bool showTemplateInfoOnly, Pet? pet)
    {
        Pet = pet;
        Bind(game, gameView, petTemplateId, showTemplateInfoOnly);
        this.Hook().Call(game, gameView, this, petTemplateId, showTemplateInfoOnly, pet);
    }

    public override void OnUnload()
    {
        petInfo?.Unload();
        Pet = null;
        base.OnUnload();
    }
}

/// <summary>A small card of one of the player's pets.</summary>
public class UIPetCard : Component, IUnloadable
{
    public UIPetInfo? petInfo;
    public UIButton? button;

    public Action? OnClick { get; set; }

    public void Unload()
    {
        petInfo?.Unload();
        OnClick = null;
    }

    private void OnButtonClick() => OnClick?.Invoke();
}
