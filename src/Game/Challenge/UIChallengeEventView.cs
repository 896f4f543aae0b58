using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>What a challenge has to offer today: its task, others' rooms to judge, and a box.</summary>
public class UIChallengeEventView : Component, IUnloadable
{
    public UIAnchor? anchorEmpty, anchorLoading, anchorGachaWidget, anchorEnterWidget, anchorVoteStartWidget;

    public Action<string>? onChallengeEnter, onChallengeVoteStart;

    public HouseGame? Game { get; private set; }

    public HouseGameView? GameView { get; private set; }

    public HouseChallengeEventDef? EventDef { get; private set; }

    public HouseChallengeDef? ChallengeDef { get; private set; }

    public UIChallengeInfoGacha? GachaWidget { get; set; }

    public UIChallengeEnterWidget? EnterWidget { get; set; }

    public UIChallengeVoteStartWidget? VoteStartWidget { get; set; }

    public void Initialize(HouseGame game, HouseGameView gameView, HouseChallengeEventDef? eventDef, HouseChallengeDef? challengeDef)
    {
        (Game, GameView, EventDef, ChallengeDef) = (game, gameView, eventDef, challengeDef);
        game.ModelEventChallengeGachaItemsUpdated.Set(OnModelEventChallengeGachaItemsUpdated, true);
        this.Hook().Call(game, gameView, this, eventDef, challengeDef);
    }

    public void OnUpdateFourFPS() => VoteStartWidget?.OnUpdateFourFPS();

    public void OnModelEventAuxChallengeHouseUpdated(ModelEventAuxChallengeHouseUpdatedData data) => this.Hook().Call(Game, GameView, this, data);

    public void OnModelEventHouseDecorUsedCountChanged(ModelEventHouseDecorUsedCountChangedData data) => this.Hook().Call(Game, GameView, this, data);

    public void Unload()
    {
        foreach (UIAnchor? anchor in new[] { anchorEmpty, anchorLoading, anchorGachaWidget, anchorEnterWidget, anchorVoteStartWidget })
            anchor?.Unload();
        (EventDef, ChallengeDef, GachaWidget, EnterWidget, VoteStartWidget, onChallengeEnter, onChallengeVoteStart) = (null, null, null, null, null, null, null);
        Game?.ModelEventChallengeGachaItemsUpdated.Set(OnModelEventChallengeGachaItemsUpdated, false);
        (Game, GameView) = (null, null);
    }

    private void OnModelEventChallengeGachaItemsUpdated(ModelEventChallengeGachaItemsUpdatedData data) => this.Hook().Call(Game, GameView, this, data);
}

/// <summary>The way into the room of the day, or what became of it.</summary>
public class UIChallengeEnterWidget : Component, IUnloadable
{
    public UIChallengeInfo? challengeInfo;
    public GameObject? enterPanel, votePanel;
    public UIButton? enterButton;
    public Label? voteTimerText, ratingText;

    public Action<string>? onButtonClick;

    public HouseGame? Game { get; private set; }

    public HouseGameView? GameView { get; private set; }

    public HouseChallengeEventDef? EventDef { get; private set; }

    public HouseChallengeDef? ChallengeDef { get; private set; }

    public void Initialize(HouseGame game, HouseGameView gameView, HouseChallengeEventDef eventDef, HouseChallengeDef def)
    {
        (Game, GameView, EventDef, ChallengeDef) = (game, gameView, eventDef, def);
        Hearing.Start(this, game, gameView);
        this.Hook().Call(game, gameView, this, eventDef, def);
    }

    public void OnModelEventHouseDecorUsedCountChanged(ModelEventHouseDecorUsedCountChangedData data) => this.Hook().Call(Game, GameView, this, data);

    public void Unload()
    {
        challengeInfo?.Unload();
        Hearing.Stop(this);
        (Game, GameView, EventDef, ChallengeDef) = (null, null, null, null);
    }
}

/// <summary>The way to others' rooms.</summary>
public class UIChallengeVoteStartWidget : Component, IUnloadable
{
    public GameObject? votePanel, rewardPanel, timerPanel;
    public UIButton? voteButton;
    public UIChestInfo? uiReward;
    public Label? timerText;

    public Action<string>? onButtonClick;

    public HouseGame? Game { get; private set; }

    public HouseGameView? GameView { get; private set; }

    public HouseChallengeEventDef? EventDef { get; private set; }

    public HouseChallengeDef? ChallengeDef { get; private set; }

    public void Initialize(HouseGame game, HouseGameView gameView, HouseChallengeEventDef eventDef, HouseChallengeDef def)
    {
        (Game, GameView, EventDef, ChallengeDef) = (game, gameView, eventDef, def);
        Hearing.Start(this, game, gameView);
        this.Hook().Call(game, gameView, this, eventDef, def);
    }

    public void OnUpdateFourFPS()
    {
        if (Game != null)
            this.Hook().Call(Game, GameView, this);
    }

    public void Unload()
    {
        uiReward?.Unload();
        Hearing.Stop(this);
        (Game, GameView, EventDef, ChallengeDef) = (null, null, null, null);
    }
}

/// <summary>Says in the garden that there is a task today.</summary>
public class ChallengeHudButton : HeadsUpDisplayButton
{
    public UIAnchor? anchorIcon, anchorAlert, anchorAlertSmall;
    public Label? timerText;

    public override bool HasAlert => anchorAlert is { IsHaveChild: true };

    public override void OnInitialize() => this.Hook().Call(Game, GameView, this);

    public override void OnUpdateFourFPS(BaseGame game, BaseGameView gameView) => this.Hook().Call(Game, GameView, this);

    public override void OnButtonClick() => this.Hook().Call(Game, GameView, this);

    public override void OnUnload()
    {
        anchorIcon?.Unload();
        anchorAlert?.Unload();
        anchorAlertSmall?.Unload();
    }
}
