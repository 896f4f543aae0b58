using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>A piece of decor in a list, by kind or one that stands in a house.</summary>
public class UIHouseDecorCell : EnhancedGridCell
{
    public UIButton? button;
    public UIHouseDecorInfo? decorInfo;
    public GameObject? ownedPanel;
    public Label? ownedCountText;
    public UICostButton? costButton;
    public UIAnchor? anchorAlert, anchorAnimated;
    public Action<string>? onClick;

    public HouseCategory HouseCategory { get; private set; }

    public string? TemplateId { get; private set; }

    public long InstanceId { get; private set; }

    public HouseGame? Game { get; private set; }

    public HouseGameView? GameView { get; private set; }

    public void Initialize(HouseGame game, HouseGameView gameView, HouseCategory houseCategory, string templateId) => Bind(game, gameView, houseCategory, templateId, 0);

    public void Initialize(HouseGame game, HouseGameView gameView, HouseCategory houseCategory, long instanceId) =>
        Bind(game, gameView, houseCategory, game.houseManager.GetHousesByCategory(houseCategory).Select(h => h?.GetHouseDecor(instanceId)).FirstOrDefault(static d => d != null)?.templateId, instanceId);

    public override void Refresh() => this.Hook().Call(Game, GameView, this);

    /// <summary>An empty cell takes no tap.</summary>
    public void OnButtonClick()
    {
        if (TemplateId != null)
            onClick?.Invoke(TemplateId);
    }

    public override void OnUnload()
    {
        costButton?.Unload();
        anchorAlert?.Unload();
        anchorAnimated?.Unload();
        decorInfo?.Unload();
        (Game, GameView, TemplateId, onClick) = (null, null, null, null);
        base.OnUnload();
    }

    protected override void Activated()
    {
        base.Activated();
        button?.onClick.AddListener(OnButtonClick);
    }

    protected override void Deactivated()
    {
        base.Deactivated();
        button?.onClick.RemoveListener(OnButtonClick);
    }

    private void Bind(HouseGame game, HouseGameView gameView, HouseCategory category, string? templateId, long instanceId)
    {
        (Game, GameView, HouseCategory, TemplateId, InstanceId) = (game, gameView, category, templateId, instanceId);
        this.Hook("Initialize").Call(game, gameView, this, category, templateId, instanceId);
    }
}

/// <summary>The same in the shop window of the day, where it can be sold out.</summary>
public class UIDecorShopDecorCell : UIHouseDecorCell
{
    public GameObject? soldOutPanel;
    public Label? soldOutText;
    public bool isSoldOut;

    public override void Refresh()
    {
        base.Refresh();
        ApplyShopState();
    }

    public void ApplyShopState() => this.Hook("Initialize").Call(Game, GameView, this);

    protected override void Activated()
    {
        base.Activated();
        this.Hook("ApplySoldOutAnimation").Call(this);
    }
}

/// <summary>Leads to where there is more of a kind.</summary>
public class UIHouseDecorGetMoreCell : EnhancedGridButtonCell
{
    public TolAssetSpriteRenderer? icon;
    public Label? text;
    public new Action<HouseDecorType>? onClick;

    public HouseDecorType houseDecorType { get; private set; }

    public HouseGame? Game { get; private set; }

    public HouseGameView? GameView { get; private set; }

    public void Initialize(HouseGame game, HouseGameView gameView, HouseDecorType houseDecorType)
    {
        (Game, GameView, this.houseDecorType) = (game, gameView, houseDecorType);
        this.Hook().Call(game, gameView, this, houseDecorType);
    }

    public override void Refresh() => this.Hook().Call(Game, GameView, this);

    public override void OnButtonClick() => onClick?.Invoke(houseDecorType);

    public override void OnUnload()
    {
        (Game, GameView, houseDecorType, onClick) = (null, null, HouseDecorType.None, null);
        base.OnUnload();
    }
}

/// <summary>A pet that can move into a house.</summary>
public class UIHousePetCell : EnhancedGridButtonCell
{
    public UIPetInfo? petInfo;
    public GameObject? usedPanel;
    public new Action<string>? onClick;

    public HouseCategory HouseCategory { get; private set; }

    public string? TemplateId { get; private set; }

    public HouseGame? Game { get; private set; }

    public HouseGameView? GameView { get; private set; }

    public void Initialize(HouseGame game, HouseGameView gameView, HouseCategory houseCategory, string templateId)
    {
        (Game, GameView, HouseCategory, TemplateId) = (game, gameView, houseCategory, templateId);
        this.Hook().Call(game, gameView, this, houseCategory, templateId);
    }

    public override void Refresh() => this.Hook().Call(Game, GameView, this);

    public override void OnButtonClick()
    {
        if (TemplateId != null)
            onClick?.Invoke(TemplateId);
    }

    public override void OnUnload()
    {
        petInfo?.Unload();
        (Game, GameView, TemplateId, onClick) = (null, null, null, null);
        base.OnUnload();
    }
}
