namespace Tolvane.Merrowdale.View;

/// <summary>Base class of widgets that each show one aspect of a kind of merge item.</summary>
public abstract class UIMergeItemInfo : InfoWidget
{
    public string? TemplateId { get; private set; }

    protected override bool IsSubjectClearedFirst => true;

    public void Initialize(BaseGame? game, BaseGameView? gameView, string? templateId)
    {
        Bind(game, gameView);
        TemplateId = templateId;
        OnInitialize();
    }

    public MBItemTemplate? GetItemTemplate() => MBItemTemplate.GetById(TemplateId);

    public MBItemSeriesTemplate? GetSeriesTemplate() => MBItemSeriesTemplate.GetById(GetItemTemplate()?.mbSeriesId);

    protected override void ClearSubject() => TemplateId = null;
}
