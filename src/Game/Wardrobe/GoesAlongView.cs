using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>About something that one of the player's two bears has with them, clothes or a companion, and who it is.</summary>
public abstract class GoesAlongView : UIOverlay
{
    public GameObject? buttonsPanel;
    public UIAvatarIcon? avatarIconYou, avatarIconPartner, avatarIconRemove;
    public UIButton? equipYouButton, equipPartnerButton;

    public BaseGame? Game { get; private set; }

    public BaseGameView? GameView { get; private set; }

    public string? TemplateId { get; private set; }

    public bool ShowTemplateInfoOnly { get; private set; }

    public override void OnUnload()
    {
        avatarIconYou?.Unload();
        avatarIconPartner?.Unload();
        avatarIconRemove?.Unload();
        if (Game is GardenGame garden)
            Listen(garden, isListening: false);
        (Game, GameView, TemplateId) = (null, null, null);
        base.OnUnload();
    }

    protected void Bind(BaseGame game, BaseGameView? gameView, string templateId, bool showTemplateInfoOnly)
    {
        (Game, GameView, TemplateId, ShowTemplateInfoOnly) = (game, gameView, templateId, showTemplateInfoOnly);
        if (game is GardenGame garden)
            Listen(garden, isListening: true);
    }

    protected abstract HookRef Rule(string method);

    protected abstract void Listen(GardenGame garden, bool isListening);

    protected override void ListenToButtons(bool isListening)
    {
        equipYouButton?.onClick.Set(OnEquipYouButtonClick, isListening);
        equipPartnerButton?.onClick.Set(OnEquipPartnerButtonClick, isListening);
    }

    private void OnEquipYouButtonClick() => Rule(nameof(OnEquipYouButtonClick)).Call(Game, GameView, this);

    private void OnEquipPartnerButtonClick() => Rule(nameof(OnEquipPartnerButtonClick)).Call(Game, GameView, this);
}
