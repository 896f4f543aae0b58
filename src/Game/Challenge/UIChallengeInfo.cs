/*
 * Gives challenge widgets a shared life cycle. Initialize stores the game and the challenge's
 * definitions and then calls OnInitialize, where subclasses can read them. Unload clears them
 * before it calls OnUnload, so an override there finds them null and may only release its own
 * parts. The list widget forwards all three steps to its entries, so a panel can treat many
 * widgets as one.
 */
using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>Base class of widgets that each show one aspect of a challenge.</summary>
public abstract class UIChallengeInfo : Component, IUnloadable
{
    public HouseGame? Game { get; private set; }

    public HouseGameView? GameView { get; private set; }

    public HouseChallengeEventDef? EventDef { get; private set; }

    public HouseChallengeDef? ChallengeDef { get; private set; }

    public void Initialize(HouseGame? game, HouseGameView? gameView, HouseChallengeEventDef? eventDef, HouseChallengeDef? challengeDef)
    {
        (Game, GameView, EventDef, ChallengeDef) = (game, gameView, eventDef, challengeDef);
        // A widget may be initialized without a game; it then gets no events, but OnInitialize
        // still runs.
        if (game != null)
            EventBinding.Start(this, game, gameView);
        OnInitialize();
    }

    public void Refresh() => OnRefresh();

    public virtual void Unload()
    {
        EventBinding.Stop(this);
        (Game, GameView, EventDef, ChallengeDef) = (null, null, null, null);
        OnUnload();
    }

    public virtual T? Find<T>() where T : class => this as T;

    /// <summary>
    /// Null if there is no challenge, or if the template found is of another type.
    /// </summary>
    public ChallengeHTemplate? GetHouseTemplate() => HouseTemplate.GetById(ChallengeDef?.houseTemplateId) as ChallengeHTemplate;

    public virtual void OnInitialize() { }

    public virtual void OnRefresh() { }

    public virtual void OnUnload() { }
}

public class UIChallengeInfoList : UIChallengeInfo
{
    public UIChallengeInfo?[] infoList = [];

    /// <summary>
    /// The list itself wins if it fits T; otherwise the first fitting entry in array order is
    /// returned, or null. Empty slots are skipped.
    /// </summary>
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

/// <summary>Shows the text of the task.</summary>
public class UIChallengeInfoPrompt : UIChallengeInfo
{
    public Label? promptText;

    public override void OnInitialize() => promptText?.Text = new StringParamLoc(GetHouseTemplate()?.promptTerm ?? "");
}
