using System.Collections;
using Lantern;
using Tolvane.Merrowdale.View;
using Tolvane.UI;

namespace Tolvane.Merrowdale.Core;

/// <summary>Runs the main scene: loads the player into the three modes, then drives them each frame. The scene of an event's garden shows that alone.</summary>
public class CoreGameManager : Component
{
    /// <summary>Frames for the views to settle before the modes are told that all is there.</summary>
    private const int SettlingFrames = 5;

    private GameModes modes = null!;
    private Routine? loadingRoutine;
    private bool isFirstUpdated;

    public GardenGameView? gardenGameView;
    public YardGameView? yardGameView;
    public HouseGameView? houseGameView;

    /// <summary>The manager of the running main scene.</summary>
    public static CoreGameManager? instance { get; private set; }

    public GardenGame gardenGame => modes.gardenGame;

    public GardenGameAI gardenGameAI => modes.gardenGameAI;

    public YardGame yardGame => modes.yardGame;

    public YardGameAI yardGameAI => modes.yardGameAI;

    public HouseGame houseGame => modes.houseGame;

    public HouseGameAI houseGameAI => modes.houseGameAI;

    public GuideAI guideAI => modes.guideAI;

    public bool isLoadComplete { get; private set; }

    /// <summary>Loads these data into the modes; a load that is still under way begins anew.</summary>
    public void ForceStartLoad(PlayerData playerData)
    {
        StopRoutine(loadingRoutine);
        isLoadComplete = false;
        loadingRoutine = StartRoutine(WaitForLoadToComplete(playerData));
    }

    /// <summary>Shows the mode that the player goes to, and hides the others.</summary>
    public void OnViewEventGameViewStateChangeRequested(ViewEventGameViewStateChangeRequestedData eventData) => ShowMode(eventData.toState);

    public void OnViewEventViewDisplayChangeRequested(ViewEventViewDisplayChangeRequestedData eventData)
    {
        foreach (BaseGameView view in Views)
            view.SetViewDisplay(eventData.requestId, eventData.isDisplay);
    }

    protected override void Created()
    {
        instance = this;
        modes = new GameModes(gardenGameView, yardGameView, houseGameView, isEventGarden: gardenGameView is LTEGardenGameView);
        foreach (BaseGameView view in Views)
        {
            view.ViewEventGameViewStateChangeRequested += OnViewEventGameViewStateChangeRequested;
            view.ViewEventViewDisplayChangeRequested += OnViewEventViewDisplayChangeRequested;
        }
    }

    protected override void Destroyed()
    {
        if (instance == this)
            instance = null;
    }

    protected override void Activated()
    {
        FaultFence.PartIsBroken += OfferReload;
        if (OverlaySubView.instance is not { } overlays)
            return;
        overlays.onOpen += OnOverlayOpen;
        overlays.onClose += OnOverlayClose;
    }

    protected override void Deactivated()
    {
        FaultFence.PartIsBroken -= OfferReload;
        if (OverlaySubView.instance is not { } overlays)
            return;
        overlays.onOpen -= OnOverlayOpen;
        overlays.onClose -= OnOverlayClose;
    }

    protected override void FirstFrame()
    {
        if (MetaManager.instance?.GetSubManager<PlayerDataSubManager>()?.GetDbPlayer() is { } db)
            ForceStartLoad(db.playerData);
    }

    protected override void EachFrame()
    {
        if (!isLoadComplete)
            return;
        modes.OnUpdate(Clock.Delta);
        if (isFirstUpdated || gardenGameAI.updateFrames < 1 || modes.yardGameAI.updateFrames < 1)
            return;
        isFirstUpdated = true;
        PlayerStatsManager stats = gardenGame.playerStatsManager;
        TolAnalyticsSubManager.OnFirstUpdate(
            stats.GetPlayerStat(PlayerStat.GardenMainChapter, 0), stats.GetPlayerStat(PlayerStat.GardenSubChapter, 0), gardenGame.gardenTemplateId, yardGame.yardTemplateId ?? "");
    }

    protected override void AppResumed() => gardenGameAI.OnApplicationResume();

    private IEnumerable<BaseGameView> Views => new BaseGameView?[] { gardenGameView, yardGameView, houseGameView }.OfType<BaseGameView>();

    private IEnumerator WaitForLoadToComplete(PlayerData playerData)
    {
        try
        {
            modes.Load(playerData);
        }
        catch (Exception fault)
        {
            Log.Fault(fault, this, "Load");
            if (MetaManager.instance?.GetSubManager<PlayerDataSubManager>()?.GoBack(IsPlayable) == true)
                SystemDialog.ShowAndRestart("Save/Restored", titleTerm: "Word/Error");
            else
                OfferReload("Load");
            yield break;
        }
        ShowMode(GameViewState.GardenGame);
        for (int i = 0; i < SettlingFrames; i++)
            yield return null;
        modes.PostInitialize();
        isLoadComplete = true;
    }

    /// <summary>Whether the modes can be loaded with these data, tried without a screen.</summary>
    private bool IsPlayable(PlayerData playerData)
    {
        try
        {
            new GameModes(isEventGarden: gardenGame is LTEGardenGame).Load(playerData);
            return true;
        }
        catch (Exception fault)
        {
            Log.Warning($"[CoreGameManager].IsPlayable {fault.Message}");
            return false;
        }
    }

    private void ShowMode(GameViewState state)
    {
        // The scene of an event's garden has no other place to go to.
        if (gardenGameView is LTEGardenGameView && state != GameViewState.GardenGame)
            return;
        gardenGameView?.OnViewEventGameViewStateChangeRequested(state == GameViewState.GardenGame);
        yardGameView?.OnViewEventGameViewStateChangeRequested(state == GameViewState.YardGame);
        houseGameView?.OnViewEventGameViewStateChangeRequested(state == GameViewState.HouseGame);
    }

    /// <summary>Panels work with the garden, whichever mode is on the screen: it knows what the player owns.</summary>
    private void OnOverlayOpen(UIOverlay overlay) => UIOverlayWidget.ForEach(overlay, w => w.OnOverlayOpen(gardenGame, gardenGameView));

    private void OnOverlayClose(UIOverlay overlay)
    {
        if (isLoadComplete)
            Hook.Named("Tolvane.Merrowdale.AI.GuideAIPopupOfferSubController", "TriggerOfferAmmo").Call(gardenGame, "OverlayClose");
        UIOverlayWidget.ForEach(overlay, static w => w.OnOverlayClose());
    }

    /// <summary>Something does not work and will not by itself: a fresh start often helps, and nothing is lost by it.</summary>
    private void OfferReload(string brokenPart)
    {
        Log.Error($"[CoreGameManager] {brokenPart} does not recover", this);
        MetaManager.MetaView?.GetSubView<PopupDialogSubView>()?.ShowPopupDialog(
            CommonUtil.LString("Word/Error"), CommonUtil.LString("Error/TryLater"), CommonUtil.LString("Word/Reload"),
            acceptedCallback: static () => MetaManager.instance?.ForceReloadGame(), isCritical: true);
    }
}
