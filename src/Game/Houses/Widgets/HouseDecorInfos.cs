/*
 * Shows facts about a piece of decor in small widgets that share one base class. An Initialize
 * overload binds the game, sets the subject by template or by placed instance, and then calls
 * OnInitialize, where each widget draws its part. Widgets read the subject through TemplateId,
 * which is filled in both cases, so most needn't know which overload was used.
 * UIHouseDecorInfoList passes its own subject on to several such widgets, and its unloading too.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Shows a piece of decor: by kind, or one that stands in a house.</summary>
public abstract class UIHouseDecorInfo : InfoWidget
{
    public string? TemplateId { get; set; }

    /// <summary>0 where it is shown by kind.</summary>
    public long InstanceId { get; set; }

    public void Initialize(BaseGame game, BaseGameView? gameView, string? templateId)
    {
        Bind(game, gameView);
        (TemplateId, InstanceId) = (templateId, 0);
        OnInitialize();
    }

    public void Initialize(BaseGame game, BaseGameView? gameView, long instanceId)
    {
        // Bind must come first, because GetHouseDecor below looks the piece up through Game.
        Bind(game, gameView);
        InstanceId = instanceId;
        // A widget used again must not show the piece before.
        TemplateId = GetHouseDecor()?.templateId;
        OnInitialize();
    }

    /// <summary>
    /// Works for placed pieces too, because Initialize copies their template ID.
    /// </summary>
    public HouseDecorTemplate? GetHouseDecorTemplate() => HouseDecorTemplate.GetById(TemplateId);

    /// <summary>
    /// Null without a game. The second result of the search isn't needed here.
    /// </summary>
    public HouseDecor? GetHouseDecor() => Game?.houseManager.FindHouseDecor(InstanceId, out _);

    /// <summary>
    /// Resets both IDs together, so that neither can point to an earlier subject.
    /// </summary>
    protected override void ClearSubject() => (TemplateId, InstanceId) = (null, 0);
}

public class UIHouseDecorInfoCount : UIHouseDecorInfo
{
    public bool hideWhenZero;
    public GameObject? ownedCountPanel;
    public Label? ownedCountText;

    public override void OnInitialize()
    {
        int count = 0;
        // An unknown template is logged and counted as 0, so the panel and the text are still
        // updated and a reused widget doesn't keep an old number.
        if (GetHouseDecorTemplate() != null)
            count = Game!.houseManager.GetHouseDecorOwnedCount(TemplateId!);
        else
            Log.Warning("[UIHouseDecorInfoCount] There is no house decor " + TemplateId);
        // With hideWhenZero, a count of 0 hides the panel and 1 shows it; without it, the panel is
        // shown at 0 too.
        ownedCountPanel?.SetActive(!hideWhenZero || count > 0);
        ownedCountText?.Text = new StringParamLoc("Common/OwnedCount", count);
    }
}

public class UIHouseDecorInfoIcon : UIHouseDecorInfo
{
    public TolAssetSpriteRenderer? thumbnailRndr, typeIconRndr;

    /// <summary>How wide the picture is, by kind; below 0 it fills its place. Floors and wallpapers are cut to it, like samples.</summary>
    public float itemMaxSize = -1, floorMaxSize = -1, wallMaxSize = -1;

    public bool showTypeOnlyOnWallOrFloor;
    public GameObject? typeIconPanel;

    public override void OnInitialize() => this.Hook().Call(Game, GameView, this, TemplateId);

    public override void OnUnload()
    {
        thumbnailRndr?.Unload();
        typeIconRndr?.Unload();
    }
}

public class UIHouseDecorInfoTag : UIHouseDecorInfo
{
    public UIObjectPool? tagPool;

    public override void OnInitialize() => this.Hook().Call(Game, GameView, this);

    /// <summary>
    /// Takes the tags from the caller, so it doesn't depend on the subject's template.
    /// </summary>
    public void SetTags(HouseDecorTags tags) => this.Hook().Call(Game, GameView, this, tags);

    public override void OnUnload() => tagPool?.ReleaseAll();
}

public class UIHouseDecorTag : StyleBadge
{
    public void Initialize(HouseDecorTags tag) => this.Hook().Call(this, tag);
}

/// <summary>The hearts that the piece brings when it is bought for the first time.</summary>
public class UIHouseDecorInfoUnlockReward : UIHouseDecorInfo
{
    public UIChestInfo? rewardInfo;

    public override void OnInitialize()
    {
        // The template is checked first, so that an unknown ID gives 0 hearts and the game isn't
        // asked about it.
        int hearts = GetHouseDecorTemplate() == null ? 0 : Game!.GetHouseDecorUnlockHearts(TemplateId!);
        // Set in both cases, because a reused widget may still be hidden or shown from the piece
        // before.
        rewardInfo?.GameObject.SetActive(hearts > 0);
        if (hearts > 0)
            rewardInfo?.Initialize(Game, GameView, LootChest.ChestHeart(new IdleNum(hearts)));
    }

    public override void OnUnload() => rewardInfo?.Unload();
}

/// <summary>
/// Treats several info widgets as one, so that an owner has to initialize and unload only this one.
/// </summary>
public class UIHouseDecorInfoList : UIHouseDecorInfo
{
    public UIHouseDecorInfo?[] infoList = [];

    /// <summary>
    /// Searches the parts of this list for a widget of the requested type.
    /// </summary>
    public override T? Find<T>() where T : class => FindAmong<T>(infoList);

    public override void OnInitialize()
    {
        // A placed piece is passed on by instance ID, so that parts can reach the piece itself;
        // otherwise InstanceId is 0 and the template ID is used. Empty slots in the list are
        // skipped.
        foreach (UIHouseDecorInfo? part in infoList)
            if (InstanceId > 0)
                part?.Initialize(Game!, GameView, InstanceId);
            else
                part?.Initialize(Game!, GameView, TemplateId);
    }

    public override void OnUnload()
    {
        foreach (UIHouseDecorInfo? part in infoList)
            part?.Unload();
    }
}
