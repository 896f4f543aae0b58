/*
 * Widgets that each handle one aspect of a merge item, such as its icon, name or level, with the
 * item identified by a template ID. Initialize binds the game, stores the ID and then calls
 * OnInitialize, where the displaying kinds fill their controls. A list widget passes the same ID
 * on to its children, so one call fills a whole group, and unloading goes down the same way.
 * UIMergeItemInfoView is the panel for one item and is given a template instead of an ID.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Shows an item of the merge board by its kind.</summary>
public abstract class UIMergeItemInfo : InfoWidget
{
    public string? TemplateId { get; private set; }

    protected override bool IsSubjectClearedFirst => true;

    public void Initialize(BaseGame? game, BaseGameView? gameView, string? templateId)
    {
        Bind(game, gameView);
        TemplateId = templateId;
        // Must come last, since the overrides read Game, GameView and TemplateId instead of taking
        // parameters.
        OnInitialize();
    }

    public MBItemTemplate? GetItemTemplate() => MBItemTemplate.GetById(TemplateId);

    public MBItemSeriesTemplate? GetSeriesTemplate() => MBItemSeriesTemplate.GetById(GetItemTemplate()?.mbSeriesId);

    protected override void ClearSubject() => TemplateId = null;
}

public class UIMergeItemInfoButton : UIMergeItemInfo
{
    public bool IsInteractable = true;
    public UIButton? button;

    public void OnButtonClick()
    {
        // Checked at the moment of the click, so the flag can change while the listener stays
        // attached.
        if (IsInteractable)
            this.Hook().Call(Game, GameView, this);
    }

    protected override void Activated() => button?.onClick.AddListener(OnButtonClick);

    protected override void Deactivated() => button?.onClick.RemoveListener(OnButtonClick);
}

public class UIMergeItemInfoIcon : UIMergeItemInfo
{
    public TolAssetSpriteRenderer? spriteRndr;

    public override void OnInitialize() => this.Hook().Call(Game, GameView, this);

    public override void OnUnload() => spriteRndr?.Unload();
}

/// <summary>The first item of a series is level 1.</summary>
public class UIMergeItemInfoLevel : UIMergeItemInfo
{
    public Label? levelText;

    public override void OnInitialize()
    {
        // The index counts from 0, so the item at index 0 shows level 1 and the one at index 3
        // shows level 4. Without a series, or with a negative index, the label keeps the text it
        // had.
        if (GetSeriesTemplate()?.GetItemIndex(TemplateId!) is >= 0 and var index)
            levelText?.Text = new StringParamLoc("Common/LevelNum", index + 1);
    }
}

public class UIMergeItemInfoName : UIMergeItemInfo
{
    public Label? nameText;

    /// <summary>
    /// An unknown item gives an empty text, so a reused label doesn't keep the previous name.
    /// </summary>
    public override void OnInitialize() => nameText?.Text = GetItemTemplate()?.name ?? "";
}

public class UIMergeItemInfoList : UIMergeItemInfo
{
    public UIMergeItemInfo?[] infoList = [];

    public override T? Find<T>() where T : class => FindAmong<T>(infoList);

    public override void OnInitialize()
    {
        foreach (UIMergeItemInfo? info in infoList)
            info?.Initialize(Game, GameView, TemplateId);
    }

    public override void OnUnload()
    {
        foreach (UIMergeItemInfo? info in infoList)
            info?.Unload();
    }
}

/// <summary>An item in a list, perhaps one that the player has never seen.</summary>
public class UIMergeItemInfoItemView : UIMergeItemInfoIcon
{
    public UIMergeItemInfoButton? button;
    public GameObject? selectedIcon, generatorIcon, finalIcon, questionmark, chanceUpIcon, newIcon;
    public Label? dropChance;

    public void InitializeInfo(BaseGame game, BaseGameView? gameView, string templateId, bool isRevealed, bool isSelected, float chance, bool hasChancesUpIcon, bool hasNewItemIcon)
    {
        // Runs the inherited OnInitialize, and with it the icon's hook, before the hook below gets
        // the values that the icon doesn't know, such as the drop chance.
        Initialize(game, gameView, templateId);
        button?.Initialize(game, gameView, templateId);
        this.Hook("OnInitialize").Call(game, gameView, this, templateId, isRevealed, isSelected, chance, hasChancesUpIcon, hasNewItemIcon);
    }

    public override void OnUnload()
    {
        generatorIcon?.SetActive(false);
        // The button was initialised separately in InitializeInfo, so it has to be unloaded
        // separately too.
        button?.Unload();
        base.OnUnload();
    }
}

/// <summary>All about one item: what it merges into, and where it comes from.</summary>
public class UIMergeItemInfoView : GamePanel<HouseGame, HouseGameView>
{
    public UIMergeItemInfoList? itemInfoList;
    public UIObjectPool? itemsSeries;
    public Label? bottomText;
    public UIObjectPool? itemsBottom;
    public GameObject? nextLvlGroup;
    public UIObjectPool? itemsNextLvl;

    public MBItemTemplate? Item { get; private set; }

    public void Initialize(HouseGame game, HouseGameView gameView, MBItemTemplate item)
    {
        Item = item;
        Bind(game, gameView);
        this.Hook("OnInitialize").Call(game, gameView, this, item);
    }

    public void OnItemClick(MBItemTemplate item) => this.Hook().Call(Game, GameView, this, item);

    public override void OnUnload()
    {
        Item = null;
        itemInfoList?.Unload();
        // Hands back the views taken from the three pools, so that the next item's entries don't
        // mix with these.
        itemsBottom?.ReleaseAll();
        itemsSeries?.ReleaseAll();
        itemsNextLvl?.ReleaseAll();
        base.OnUnload();
    }
}
