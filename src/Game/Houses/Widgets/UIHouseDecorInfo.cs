namespace Tolvane.Merrowdale.View;

/// <summary>
/// Base class of widgets that show information, such as a picture or tags, about a kind of decor or about one piece in a house.
/// </summary>
public abstract class UIHouseDecorInfo : InfoWidget
{
    public string? TemplateId { get; set; }

    /// <summary>ID of the placed piece that the widget shows; 0 if it shows decor that isn't placed, for example in the shop.</summary>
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
        // Set this even if the piece isn't found, so that a reused widget doesn't keep the previous one.
        TemplateId = GetHouseDecor()?.templateId;
        OnInitialize();
    }

    public HouseDecorTemplate? GetHouseDecorTemplate() => HouseDecorTemplate.GetById(TemplateId);

    public HouseDecor? GetHouseDecor() => Game?.houseManager.FindHouseDecor(InstanceId, out _);

    protected override void ClearSubject() => (TemplateId, InstanceId) = (null, 0);
}
