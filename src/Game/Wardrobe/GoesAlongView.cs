using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>About something that one of the player's two bears has with them, clothes or a companion, and who it is.</summary>
public abstract class GoesAlongView : GamePanel<BaseGame, BaseGameView>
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
