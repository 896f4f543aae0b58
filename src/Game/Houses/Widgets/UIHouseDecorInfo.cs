namespace Tolvane.Merrowdale.View;

/// <summary>Shows a piece of decor: either a kind of decor, or one that stands in a house.</summary>
public abstract class UIHouseDecorInfo : InfoWidget
{
    public string? TemplateId { get; set; }

    /// <summary>The piece in a house; 0 if only the kind is shown.</summary>
    public long InstanceId { get; set; }

    public void Initialize(BaseGame game, BaseGameView? gameView, string? templateId)
    {
        Bind(game, gameView);
        (TemplateId, InstanceId) = (templateId, 0);
        OnInitialize();
    }

    public void Initialize(BaseGame game, BaseGameView? gameView, long instanceId)
    {
        Bind(game, gameView);
        InstanceId = instanceId;
        // A reused widget must not show the piece that it showed before.
        TemplateId = GetHouseDecor()?.templateId;
        OnInitialize();
    }

    public HouseDecorTemplate? GetHouseDecorTemplate() => HouseDecorTemplate.GetById(TemplateId);

    public HouseDecor? GetHouseDecor() => Game?.houseManager.FindHouseDecor(InstanceId, out _);

    protected override void ClearSubject() => (TemplateId, InstanceId) = (null, 0);
}
