using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Shows one aspect of a challenge.</summary>
public abstract class UIChallengeInfo : Component, IUnloadable
{
    public HouseGame? Game { get; private set; }

    public HouseGameView? GameView { get; private set; }

    public HouseChallengeEventDef? EventDef { get; private set; }

    public HouseChallengeDef? ChallengeDef { get; private set; }

    public void Initialize(HouseGame? game, HouseGameView? gameView, HouseChallengeEventDef? eventDef, HouseChallengeDef? challengeDef)
    {
        (Game, GameView, EventDef, ChallengeDef) = (game, gameView, eventDef, challengeDef);
        if (game != null)
            Hearing.Start(this, game, gameView);
        OnInitialize();
    }

    public void Refresh() => OnRefresh();

    public virtual void Unload()
    {
        Hearing.Stop(this);
        (Game, GameView, EventDef, ChallengeDef) = (null, null, null, null);
        OnUnload();
    }

    public virtual T? Find<T>() where T : class => this as T;

    public ChallengeHTemplate? GetHouseTemplate() => HouseTemplate.GetById(ChallengeDef?.houseTemplateId) as ChallengeHTemplate;

    public virtual void OnInitialize() { }

    public virtual void OnRefresh() { }

    public virtual void OnUnload() { }
}

public class UIChallengeInfoList : UIChallengeInfo
{
    public UIChallengeInfo?[] infoList = [];

    public override T? Find<T>() where T : class => this as T ?? infoList.OfType<T>().FirstOrDefault();

    public override void OnInitialize()
    {
        foreach (UIChallengeInfo? info in infoList)
            info?.Initialize(Game, GameView, EventDef, ChallengeDef);
    }

    public override void OnRefresh()
    {
        foreach (UIChallengeInfo? info in infoList)
            info?.Refresh();
    }

    public override void OnUnload()
    {
        foreach (UIChallengeInfo? info in infoList)
            info?.Unload();
    }
}

/// <summary>The task in words.</summary>
public class UIChallengeInfoPrompt : UIChallengeInfo
{
    public Label? promptText;

    public override void OnInitialize() => promptText?.Text = new StringParamLoc(GetHouseTemplate()?.promptTerm ?? "");
}

/// <summary>Who the room is for.</summary>
public class UIChallengeInfoUnits : UIChallengeInfo
{
    public UIObjectPool? unitPool;

    public override void OnInitialize() => this.Hook().Call(Game, GameView, this);

    public override void OnUnload() => unitPool?.ReleaseAll();
}

/// <summary>Pieces that show what is meant.</summary>
public class UIChallengeInfoFeaturedDecors : UIChallengeInfo
{
    public GameObject? singleDecorPanel;
    public UIHouseDecorInfo? singleDecorInfo;
    public UIObjectPool? multiDecorPool;

    public override void OnInitialize() => this.Hook().Call(Game, GameView, this);

    public override void OnUnload()
    {
        singleDecorInfo?.Unload();
        multiDecorPool?.ReleaseAll();
    }
}

/// <summary>What the room needs, and what it has of that.</summary>
public class UIChallengeInfoRequirements : UIChallengeInfo
{
    public UIObjectPool? requireDecorPool;
    public Label? requireText;

    public override void OnInitialize() => this.Hook().Call(Game, GameView, this);

    public override void OnRefresh() => this.Hook().Call(Game, GameView, this);

    public override void OnUnload() => requireDecorPool?.ReleaseAll();
}

/// <summary>What it brings: for taking part, and for being liked.</summary>
public class UIChallengeInfoRewards : UIChallengeInfo
{
    public UIChestInfo? completeReward;
    public UIObjectPool? starRewardPool;

    public float RatingNormalized { get; set; } = -1;

    public List<UIChestInfo> FourStarRewards { get; } = [];

    public List<UIChestInfo> FiveStarRewards { get; } = [];

    public override void OnInitialize() => this.Hook().Call(Game, GameView, this);

    public void SetRating(float normalizedRating) => this.Hook().Call(Game, GameView, this, normalizedRating);

    public override void OnUnload()
    {
        completeReward?.Unload();
        starRewardPool?.ReleaseAll();
        RatingNormalized = -1;
        FourStarRewards.Clear();
        FiveStarRewards.Clear();
    }
}
