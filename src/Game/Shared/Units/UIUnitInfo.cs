/*
 * Gives the widgets that describe a character a common subject: a template ID, with or without an
 * avatar. Both Initialize overloads go through Show, which binds the game, stores the subject and
 * then calls OnInitialize, where the name and description widgets fill their labels from the
 * template.
 */
using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>Base class of widgets that each show one aspect of a character, such as the name, the picture or the abilities.</summary>
public abstract class UIUnitInfo : InfoWidget
{
    public string? TemplateId { get; private set; }

    public Avatar? Avatar { get; private set; }

    protected override bool IsSubjectClearedFirst => true;

    public void Initialize(BaseGame game, BaseGameView? gameView, string? unitTemplateId) =>
        Show(game, gameView, unitTemplateId, avatar: null);

    public void Initialize(BaseGame game, BaseGameView? gameView, Avatar avatar) => Show(game, gameView, avatar.templateId, avatar);

    public UnitTemplate? GetUnitTemplate() => UnitTemplate.GetUnitById(TemplateId);

    protected override void ClearSubject() => (TemplateId, Avatar) = (null, null);

    private void Show(BaseGame game, BaseGameView? gameView, string? unitTemplateId, Avatar? avatar)
    {
        // The subject is set after Bind, so no clearing there can wipe it, and before
        // OnInitialize, which reads it. Both fields are written, so an ID alone also removes an
        // earlier avatar.
        Bind(game, gameView);
        (TemplateId, Avatar) = (unitTemplateId, avatar);
        OnInitialize();
    }
}

public class UIUnitInfoName : UIUnitInfo
{
    public Label? nameText;

    public override void OnInitialize() => nameText?.Text = GetUnitTemplate()?.name.ToString() ?? "";
}

public class UIUnitInfoDescription : UIUnitInfo
{
    public Label? descText;

    public override void OnInitialize() => descText?.Text = GetUnitTemplate()?.des.ToString() ?? "";
}
