/*
 * Created connects the controller to the view's requests, FirstFrame starts loading if a player
 * exists, and EachFrame drives the controller once loading is complete. ForceStartLoad can start
 * the load again with other data.
 */
using System.Collections;
using Lantern;
using Tolvane.Merrowdale.View;

namespace Tolvane.Merrowdale.Core;

/// <summary>Root of the mirror's scene: creates the model and its controller, and loads the player's data into them.</summary>
public class AvatarGameManager : Component
{
    private const int SettlingFrames = 5;

    private Routine? loadingRoutine;
    private bool isLoadComplete;

    public AvatarGameView? avatarGameView;
    public readonly AvatarGame avatarGame = new();

    public AvatarGameAI avatarGameAI { get; private set; } = null!;

    public void ForceStartLoad(PlayerData playerData)
    {
        // Stops a load that still runs; otherwise it could set isLoadComplete while the new one is
        // unfinished.
        StopRoutine(loadingRoutine);
        isLoadComplete = false;
        loadingRoutine = StartRoutine(WaitForLoadToComplete(playerData));
    }

    protected override void Created()
    {
        avatarGameAI = new AvatarGameAI(avatarGame, avatarGameView);
        if (avatarGameView != null)
            Requests.Answer(avatarGameView, avatarGameAI.OnViewEventAIHandler);
    }

    protected override void FirstFrame()
    {
        // Without a player, nothing loads, and EachFrame stays idle until ForceStartLoad is
        // called.
        if (MetaManager.instance?.GetSubManager<PlayerDataSubManager>()?.GetDbPlayer() is { } db)
            ForceStartLoad(db.playerData);
    }

    protected override void EachFrame()
    {
        if (!isLoadComplete)
            return;
        avatarGameAI.OnUpdate(Clock.Delta);
        EventDataPool.instance.OnUpdate(Clock.Delta);
    }

    private IEnumerator WaitForLoadToComplete(PlayerData playerData)
    {
        // The model comes first, because the view is initialized with it.
        avatarGame.Initialize(playerData.metaSave);
        avatarGameView?.Initialize(avatarGame);
        // Waits five frames, for i from 0 to 4, between the two initialization phases.
        for (int i = 0; i < SettlingFrames; i++)
            yield return null;
        avatarGame.PostInitialize();
        avatarGameView?.PostInitialize();
        // Set last, so that no update reaches a half-loaded model or view.
        isLoadComplete = true;
    }
}
