/*
 * Binds a skin id to a widget and has the subclass draw it through OnInitialize. The name widget
 * looks up the template at that moment, so a changed id shows only after another initialization.
 */
using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>Base class of widgets that each show one aspect of a character's skin.</summary>
public abstract class UISkinInfo : InfoWidget
{
    public string? TemplateId { get; set; }

    protected override bool IsSubjectClearedFirst => true;

    public void Initialize(BaseGame? game, BaseGameView? gameView, string? skinTemplateId)
    {
        Bind(game, gameView);
        TemplateId = skinTemplateId;
        OnInitialize();
    }

    public SkinTemplate? GetSkinTemplate() => TemplateId == null ? null : SkinTemplate.GetById(TemplateId);

    protected override void ClearSubject() => TemplateId = null;
}

public class UISkinInfoName : UISkinInfo
{
    public Label? nameText;

    /// <summary>
    /// Without a skin the label is emptied instead of keeping its old name.
    /// </summary>
    public override void OnInitialize() => nameText?.Text = GetSkinTemplate()?.name ?? "";
}
