using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>
/// Base class of widgets that each show one aspect of an outfit: the player's own, or one that is passed in, such as a neighbour's.
/// </summary>
public class UIOutfitInfo : InfoWidget
{
    public string? TemplateId { get; set; }

    public Outfit? Outfit { get; set; }

    /// <summary>Whether to show only the kind of outfit, without the level that the player has reached with it.</summary>
    public bool IsShowTemplateOnly { get; set; }

    public void Initialize(BaseGame? game, BaseGameView? gameView, string? templateId, Outfit? outfit = null,
        bool isShowTemplateOnly = false)
    {
        Bind(game, gameView);
        (TemplateId, Outfit, IsShowTemplateOnly) = (templateId, outfit, isShowTemplateOnly);
        OnInitialize();
    }

    public OutfitTemplate? GetOutfitTemplate() => OutfitTemplate.GetById(TemplateId);

    public Outfit? GetOutfit() => TemplateId == null ? null : Game?.outfitManager.Get(TemplateId);

    protected override void ClearSubject() => (TemplateId, Outfit) = (null, null);
}

public class UIOutfitInfoName : UIOutfitInfo
{
    public Label? nameText;

    public override void OnInitialize()
    {
        if (GetOutfitTemplate() is { } template)
            nameText?.Text = template.name;
    }
}

public class UIOutfitInfoIcon : UIOutfitInfo
{
    public TolAssetSpriteRenderer? iconRndr;

    public override void OnInitialize() => iconRndr?.SetAndUpdateSprite(GetOutfitTemplate()?.iconSprite);

    public override void OnUnload() => iconRndr?.Unload();
}

/// <summary>Creates a widget from the anchor's template, and passes the outfit on to it.</summary>
public class UIOutfitInfoAnchor : UIOutfitInfo
{
    public UIAnchor? anchor;

    public override void OnInitialize() =>
        anchor?.AddOrGetChild<UIOutfitInfo>()?.Initialize(Game, GameView, TemplateId, Outfit, IsShowTemplateOnly);
}

public class UIOutfitInfoList : UIOutfitInfo
{
    public List<UIOutfitInfo?> infoList = [];

    public override T? Find<T>() where T : class => FindAmong<T>(infoList);

    public override void OnInitialize() =>
        infoList.ForEach(part => part?.Initialize(Game, GameView, TemplateId, Outfit, IsShowTemplateOnly));

    public override void OnUnload() => infoList.ForEach(static part => part?.Unload());
}
