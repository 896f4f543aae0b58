/*
 * Shows a LootChest through small widgets, each of which handles one aspect: icon, count, name or
 * tooltip. Initialize stores the game and the chest, switches the object on or off, and then calls
 * OnInitialize, where each subclass draws its part. UIChestInfoList passes the same chest on to
 * its parts, so one call fills a whole group.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Shows a reward or a price. Nothing to show hides it, so that a widget used again never keeps an old price.</summary>
public abstract class UIChestInfo : Component, IUnloadable
{
    public LootChest? Chest { get; set; }

    public BaseGame? Game { get; set; }

    public BaseGameView? GameView { get; set; }

    public void Initialize(BaseGame? game, BaseGameView? gameView, LootChest? chest)
    {
        (Game, GameView) = (game, gameView);
        // Runs before Chest is overwritten, so OnUnload can still read the old chest.
        if (chest is null)
            Unload();
        // Must be set before OnInitialize, because the subclasses read Chest there without a null
        // check.
        Chest = chest;
        GameObject.SetActive(chest is not null);
        if (chest is not null)
            OnInitialize();
    }

    public virtual void Unload()
    {
        OnUnload();
        Chest = null;
    }

    public virtual T? GetChestInfo<T>() where T : class => this as T;

    public virtual void OnInitialize() { }

    public virtual void OnUnload() { }
}

public class UIChestInfoIcon : UIChestInfo
{
    public ChestIconType iconType = ChestIconType.Small;
    public UIAnchor? anchorIcon;

    public override void OnInitialize() => this.Hook().Call(Game, GameView, this);

    public override void OnUnload() => anchorIcon?.Unload();
}

public class UIChestInfoCount : UIChestInfo
{
    public GameObject? panel;
    public Label? countText;
    public bool showNumberOnly, hideWhenSingle, showFreeOnZero, showSmallXPrefix;

    public override void OnInitialize()
    {
        IdleNum count = Chest!.dropCount;
        // With hideWhenSingle, a count of zero hides the panel as well, since only counts above
        // one pass.
        panel?.SetActive(!hideWhenSingle || count > IdleNum.one);
        // The first matching case wins: a count of 0 with showFreeOnZero gives the word for free
        // even if showNumberOnly is set.
        countText?.Text =
            // There is one of each keepsake: it says what it is.
            Chest.specType == SpecType.Perk_Shared_Perma ? new StringParamLoc(Chest.GetLootName() ?? "")
            : count == IdleNum.zero && showFreeOnZero ? CommonUtil.LString("Word/Free")
            : showSmallXPrefix ? $"<size=-5>x</size>{count}"
            : showNumberOnly ? count.ToString()
            : new StringParamLoc(CommonUtil.LString("Common/Count"), count.ToString());
    }
}

public class UIChestInfoName : UIChestInfo
{
    public Label? nameText, descText;

    public override void OnInitialize()
    {
        string name = new StringParamLoc(Chest!.GetLootName() ?? ""), description = new StringParamLoc(Chest.GetLootDescription() ?? "");
        nameText?.Text = name;
        descText?.Text = description;
    }
}

/// <summary>Explains the thing when it is tapped.</summary>
public class UIChestInfoTooltip : UIChestInfo
{
    public UIButton? button;

    public override void OnInitialize() => this.Hook().Call(Game, GameView, this);

    public void OnButtonClick()
    {
        // Unload clears Chest, so a later tap does nothing.
        if (Chest is not null)
            this.Hook().Call(Game, GameView, this);
    }

    protected override void Activated() => button?.onClick.AddListener(OnButtonClick);

    protected override void Deactivated() => button?.onClick.RemoveListener(OnButtonClick);
}

public class UIChestInfoList : UIChestInfo
{
    public UIChestInfo?[] chestInfos = [];

    public override T? GetChestInfo<T>() where T : class
    {
        if (this is T self)
            return self;
        // Searches depth first in array order, as a nested list searches its own parts; the first
        // match wins and empty slots are skipped.
        foreach (UIChestInfo? part in chestInfos)
            if (part?.GetChestInfo<T>() is { } found)
                return found;
        return null;
    }

    public override void OnInitialize()
    {
        foreach (UIChestInfo? part in chestInfos)
            part?.Initialize(Game, GameView, Chest);
    }

    public override void OnUnload()
    {
        foreach (UIChestInfo? part in chestInfos)
            part?.Unload();
    }
}
