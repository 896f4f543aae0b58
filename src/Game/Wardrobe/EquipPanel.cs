using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Base class of panels about an outfit or a pet, with the buttons that give it to one of the player's two bears.</summary>
public abstract class EquipPanel : GamePanel<BaseGame, BaseGameView>
{
    public GameObject? buttonsPanel;
    public UIAvatarIcon? avatarIconYou, avatarIconPartner, avatarIconRemove;
    public UIButton? equipYouButton, equipPartnerButton;

    public string? TemplateId { get; private set; }

    public bool ShowTemplateInfoOnly { get; private set; }

    public override void OnUnload()
    {
        avatarIconYou?.Unload();
        avatarIconPartner?.Unload();
        avatarIconRemove?.Unload();
        TemplateId = null;
        base.OnUnload();
    }

    protected void Bind(BaseGame game, BaseGameView? gameView, string templateId, bool showTemplateInfoOnly)
    {
        (TemplateId, ShowTemplateInfoOnly) = (templateId, showTemplateInfoOnly);
        Bind(game, gameView);
    }
}
