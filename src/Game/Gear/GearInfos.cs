/*
 * Shows gear through small widgets that share one base class. An Initialize overload binds the
 * game and view, stores the subject (a kind by template ID, or an owned piece by instance ID) and
 * then calls OnInitialize, where a subclass draws its aspect from that subject. The anchor and
 * list widgets draw nothing themselves: they hand the subject on with PassTo, so one call at the
 * top can fill a whole tree of widgets. Widgets with more involved content pass themselves to a
 * hook, which can read the subject from them.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Shows one aspect of gear: of a kind, or of a piece that the player has.</summary>
public class UIGearInfo : InfoWidget
{
    public string? TemplateId { get; set; }

    /// <summary>0 for a kind of gear.</summary>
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
        // Looks through gear and blueprints alike. An ID that is in neither leaves TemplateId null
        // and IsBlueprint false, while InstanceId still keeps the ID.
        Equipment? equipment = game.gearManager.GetEquipment(gid);
        (TemplateId, InstanceId, IsBlueprint) = (equipment?.templateId, gid, equipment is Blueprint);
        OnInitialize();
    }

    public GearTemplate? GetGearTemplate() => GearTemplate.GetById(TemplateId);

    /// <summary>
    /// Gives null for gear, for kinds and while no game is bound. Gear and blueprints draw their
    /// IDs from one counter, so an owned piece is found by this method or by GetGear, not by both.
    /// </summary>
    public Blueprint? GetBlueprint() => Game?.gearManager.GetBlueprint(InstanceId);

    public Gear? GetGear() => Game?.gearManager.GetGear(InstanceId);

    protected override void ClearSubject() => (TemplateId, InstanceId) = (null, 0);

    /// <summary>Hands the subject on: a piece as that piece, a kind as a kind.</summary>
    protected void PassTo(UIGearInfo? part)
    {
        // IDs start at 1, so 0 can stand for a kind. With InstanceId 7 the part looks up piece 7
        // itself; with 0 it gets just the template ID.
        if (InstanceId >= 1)
            part?.Initialize(Game!, GameView, InstanceId);
        else
            part?.Initialize(Game, GameView, TemplateId);
    }
}

/// <summary>A sign on blueprints for which everything is there, and on gear that the player has not looked at yet.</summary>
public class UIGearInfoAlert : UIGearInfo
{
    public UIAnchor? anchorAlert;

    /// <summary>
    /// A kind, with ID 0, gets no sign. For an owned piece one of two tests is enough: its kind is
    /// marked as unseen, which puts the sign on all pieces of that kind, or it is a blueprint that
    /// can be crafted now.
    /// </summary>
    public override void OnInitialize() =>
        anchorAlert?.AddOrRemoveChild(Game is GardenGame garden && InstanceId > 0
            && (garden.gearManager.unseenGearTemplateIds.Contains(TemplateId!) || GetBlueprint() != null && garden.IsCanCraftBlueprint(InstanceId)));

    public override void OnUnload() => anchorAlert?.Unload();
}

/// <summary>Hands the gear on to whatever stands in the anchor.</summary>
public class UIGearInfoAnchor : UIGearInfo
{
    public UIAnchor? anchor;

    public override void OnInitialize() => PassTo(anchor?.AddOrGetChild<UIGearInfo>());
}

public class UIGearInfoButton : UIGearInfo
{
    public bool showTemplateInfoOnly;
    public UIButton? button;

    public override void OnInitialize() => this.Hook().Call(Game, GameView, this);

    /// <summary>
    /// Must stay paired with Deactivated, since a listener added twice could run the handler twice
    /// for one click.
    /// </summary>
    protected override void Activated() => button?.onClick.AddListener(OnButtonClick);

    protected override void Deactivated() => button?.onClick.RemoveListener(OnButtonClick);

    private void OnButtonClick() => this.Hook().Call(Game, GameView, this);
}

public class UIGearInfoIcon : UIGearInfo
{
    public TolAssetSpriteRenderer? iconRndr;

    public override void OnInitialize() => iconRndr?.SetAndUpdateSprite(GetGearTemplate()?.iconSprite);

    public override void OnUnload() => iconRndr?.Unload();
}

/// <summary>Levels count from 1 for the player. Kinds and blueprints have none.</summary>
public class UIGearInfoLevel : UIGearInfo
{
    public GameObject? levelPanel;
    public Label? levelText;

    public override void OnInitialize()
    {
        // GetGear searches gear only, so it gives null for a blueprint as well as for a kind, and
        // the panel is hidden. Gear with lvl 0 shows "1".
        Gear? gear = GetGear();
        levelPanel?.SetActive(gear != null);
        if (gear != null)
            levelText?.Text = $"{gear.lvl + 1}";
    }
}

public class UIGearInfoName : UIGearInfo
{
    public Label? nameText;

    public override void OnInitialize()
    {
        if (GetGearTemplate() is { } template)
            nameText?.Text = template.name;
    }
}

/// <summary>What the gear does.</summary>
public class UIGearInfoPerks : UIGearInfo
{
    public Label? primaryPerkText;
    public UIObjectPool? secondaryPerkTextPool;

    public override void OnInitialize() => this.Hook().Call(Game, GameView, this);

    public override void OnUnload() => secondaryPerkTextPool?.ReleaseAll();
}

public class UIGearInfoRarity : UIGearInfo
{
    public Label? rarityText;
    public Graphic[] majorColorGraphics = [];

    public GearRarity Rarity { get; set; }

    /// <summary>
    /// Shows a bare rarity, with no gear behind it; TemplateId and InstanceId are not touched here.
    /// </summary>
    public void Initialize(BaseGame? game, BaseGameView? gameView, GearRarity rarity)
    {
        Bind(game, gameView);
        Rarity = rarity;
        OnInitialize();
    }

    protected override void ClearSubject()
    {
        base.ClearSubject();
        Rarity = GearRarity.None;
    }

    public override void OnInitialize() => this.Hook().Call(Game, GameView, this);
}

/// <summary>The styles that the gear belongs to.</summary>
public class UIGearInfoTag : UIGearInfo
{
    public UIObjectPool? tagPool;

    public override void OnInitialize() => this.Hook().Call(Game, GameView, this);

    public override void OnUnload() => tagPool?.ReleaseAll();
}

public class UIGearTag : StyleBadge;

public class UIGearInfoList : UIGearInfo
{
    public UIGearInfo?[] infoList = [];

    public override T? Find<T>() where T : class => FindAmong<T>(infoList);

    public override void OnInitialize()
    {
        // Empty entries are skipped, because PassTo checks the part for null.
        foreach (UIGearInfo? part in infoList)
            PassTo(part);
    }

    public override void OnUnload()
    {
        foreach (UIGearInfo? part in infoList)
            part?.Unload();
    }
}
