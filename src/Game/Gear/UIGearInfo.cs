using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Base class of widgets that each show one aspect of gear: of a kind of gear, or of a piece that the player has.</summary>
public class UIGearInfo : InfoWidget
{
    public string? TemplateId { get; set; }

    /// <summary>ID of the player's piece of gear; 0 if the widget shows a kind of gear.</summary>
    public long InstanceId { get; set; }

    public bool IsBlueprint { get; set; }

    public void Initialize(BaseGame? game, BaseGameView? gameView, string? templateId)
    {
        Bind(game, gameView);
        (TemplateId, InstanceId, IsBlueprint) = (templateId, 0, false);
        OnInitialize();
    }

    public void Initialize(BaseGame game, BaseGameView? gameView, long gid)
    {
        Bind(game, gameView);
        Equipment? equipment = game.gearManager.GetEquipment(gid);
        (TemplateId, InstanceId, IsBlueprint) = (equipment?.templateId, gid, equipment is Blueprint);
        OnInitialize();
    }

    public GearTemplate? GetGearTemplate() => GearTemplate.GetById(TemplateId);

    public Blueprint? GetBlueprint() => Game?.gearManager.GetBlueprint(InstanceId);

    public Gear? GetGear() => Game?.gearManager.GetGear(InstanceId);

    protected override void ClearSubject() => (TemplateId, InstanceId) = (null, 0);

    /// <summary>Initializes another widget with the same piece or kind of gear.</summary>
    protected void PassTo(UIGearInfo? part)
    {
        if (InstanceId >= 1)
            part?.Initialize(Game!, GameView, InstanceId);
        else
            part?.Initialize(Game, GameView, TemplateId);
    }
}

/// <summary>
/// Shows a mark on blueprints that can be crafted, and on gear that the player has not looked at yet, unless a bear already wears it.
/// </summary>
public class UIGearInfoAlert : UIGearInfo
{
    public UIAnchor? anchorAlert;

    public override void OnInitialize() =>
        anchorAlert?.AddOrRemoveChild(Game is GardenGame garden && InstanceId > 0 && !garden.IsGearEquipped(InstanceId)
            && (garden.gearManager.unseenGearTemplateIds.Contains(TemplateId!)
                || GetBlueprint() != null && garden.IsCanCraftBlueprint(InstanceId)));

    public override void OnUnload() => anchorAlert?.Unload();
}

/// <summary>Creates a widget from the anchor's template, and passes the gear on to it.</summary>
public class UIGearInfoAnchor : UIGearInfo
{
    public UIAnchor? anchor;

    public override void OnInitialize() => PassTo(anchor?.AddOrGetChild<UIGearInfo>());
}
