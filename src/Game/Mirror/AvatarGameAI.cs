using Tolvane.Merrowdale.View;

namespace Tolvane.Merrowdale.AI;

public class AvatarLogicContext(AvatarGame game, AvatarGameView? view, AvatarGameAI ai) :
    LogicContextTyped<AvatarGame, AvatarGameView, AvatarGameAI>(game, view, ai);

/// <summary>Controller of the mirror. Passes the player's requests on to the rules.</summary>
public class AvatarGameAI : BaseGameAI
{
    private const string GUIDE_ID = "AvatarSelectionStart";

    private bool isFirstUpdate = true;

    public readonly AvatarLogicContext context;

    public AvatarGameAI(AvatarGame game, AvatarGameView? avatarView) => context = new AvatarLogicContext(game, avatarView, this);

    public override AIDispatchBase? GetAiDispatchCore() => null;

    public void OnViewEventAIHandler(EventData eventData) =>
        Hook.Named("Tolvane.Merrowdale.EventsData.AvatarViewEventAIHandler", "GetAndExecute").Call(context, eventData);

    /// <summary>
    /// On the player's first visit, marks the mirror's tutorial, which has no steps, as completed and reports this to analytics.
    /// </summary>
    public void OnUpdate(float deltaTime)
    {
        if (MetaManager.isAppQuitting || !isFirstUpdate)
            return;
        isFirstUpdate = false;
        if (!context.Game.guideManager.completedGuideIds.Add(GUIDE_ID))
            return;
        TolAnalyticsSubManager.LogTutorialCompleted(GUIDE_ID);
        TolAnalyticsSubManager.LogTutorialCompleted(TolConsentManager.IsPlayerAgeMinor() ? "Custom_Gate0" : "Custom_Gate1");
    }
}
