using System.Collections;
using Lantern;
using Tolvane.Merrowdale.View;
using Tolvane.UI;

namespace Tolvane.Merrowdale.Core;

/// <summary>
/// Runs the main scene: loads the player's data into the garden, the yard and the houses, then updates them in each frame. Also runs the
/// scene of an event's garden, which shows only that garden.
/// </summary>
public class CoreGameManager : Component
{
    /// <summary>Number of frames between showing the garden and completing the load. The views are laid out in this time.</summary>
    private const int SettlingFrames = 5;

    private GameModes modes = null!;
    private Routine? loadingRoutine;
    private bool isFirstUpdated;

    public GardenGameView? gardenGameView;
    public YardGameView? yardGameView;
    public HouseGameView? houseGameView;

    public GardenGame gardenGame { get => modes.gardenGame; set => modes.gardenGame = value; }

    public GardenGameAI gardenGameAI { get => modes.gardenGameAI; set => modes.gardenGameAI = value; }

    public HouseGame houseGame { get => modes.houseGame; set => modes.houseGame = value; }

    public GameViewState GetCurrentView() => modes.state;

    /// <summary>Loads a save into the modes. Cancels a load that is still running.</summary>
    public void ForceStartLoad(PlayerData playerData)
    {
        StopRoutine(loadingRoutine);
        loadingRoutine = StartRoutine(WaitForLoadToComplete(playerData));
    }

    protected override void Created()
    {
        modes = new GameModes(gardenGameView, yardGameView, houseGameView, isEventGarden: gardenGameView is LTEGardenGameView);
        GameModes.instance = modes;
    }

    protected override void Destroyed()
    {
        if (GameModes.instance == modes)
            GameModes.instance = null;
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
        if (!modes.isLoadComplete)
            return;
        modes.OnUpdate(Clock.Delta);
        // A frame advances the clock by at most LongestFrame. After longer frames, run extra updates, so that the garden doesn't lose this
        // time. Behind the loading screen, that isn't needed.
        for (int i = 0; i < Clock.StepsMissed && TolSceneManager.instance?.isLoading != true; i++)
            modes.OnUpdate(Clock.LongestFrame);
        if (isFirstUpdated || modes.gardenGameAI.updateFrames < 1 || modes.yardGameAI.updateFrames < 1)
            return;
        isFirstUpdated = true;
        PlayerStatsManager stats = modes.gardenGame.playerStatsManager;
        TolAnalyticsSubManager.OnFirstUpdate(
            stats.GetPlayerStat(PlayerStat.GardenMainChapter, 0), stats.GetPlayerStat(PlayerStat.GardenSubChapter, 0),
            modes.gardenGame.gardenTemplateId, modes.yardGame.yardTemplateId ?? "");
    }

    protected override void AppResumed() => modes.gardenGameAI.OnApplicationResume();

    private IEnumerator WaitForLoadToComplete(PlayerData playerData)
    {
        // A rule may have requested the reload in the middle of a frame: let the modes finish that frame first.
        if (modes.isLoadComplete)
            yield return null;
        try
        {
            modes.Load(playerData);
        }
        catch (Exception fault)
        {
            Log.Fault(fault, this, "Load");
            // The cause may be a logic module on trial, not the save. If a module is on trial, GiveUpTrial restarts the game without it.
            if (HotfixSubManager.instance?.GiveUpTrial() == true)
                yield break;
            if (MetaManager.instance?.GetSubManager<PlayerDataSubManager>()?.RestoreOlderVersion(IsPlayable) == true)
                SystemDialog.ShowAndRestart("Save/Restored", titleTerm: "Word/Error");
            else
                OfferReload("Load");
            yield break;
        }
        modes.Show(GameViewState.GardenGame);
        for (int i = 0; i < SettlingFrames; i++)
            yield return null;
        modes.PostInitialize();
    }

    /// <summary>Whether the modes can load a save. Tries it with new modes that have no views.</summary>
    private bool IsPlayable(PlayerData playerData)
    {
        try
        {
            new GameModes(isEventGarden: modes.gardenGame is LTEGardenGame).Load(playerData);
            return true;
        }
        catch (Exception fault)
        {
            Log.Warning($"[CoreGameManager].IsPlayable {fault.Message}");
            return false;
        }
    }

    private void OnOverlayOpen(UIOverlay overlay) =>
        UIOverlayWidget.ForEach(overlay, w => w.OnOverlayOpen(modes.ShownGame, modes.ShownView));

    private void OnOverlayClose(UIOverlay overlay)
    {
        if (modes.isLoadComplete)
            Hook.Named("Tolvane.Merrowdale.AI.GuideAIPopupOfferSubController", "TriggerOfferAmmo").Call(modes.gardenGame, "OverlayClose");
        UIOverlayWidget.ForEach(overlay, static w => w.OnOverlayClose());
    }

    /// <summary>Offers to reload the game when a part of it keeps failing. That often helps, and no progress is lost.</summary>
    private void OfferReload(string brokenPart)
    {
        if (HotfixSubManager.instance?.GiveUpTrial() == true)
            return;
        Log.Error($"[CoreGameManager] {brokenPart} does not recover", this);
        MetaManager.MetaView?.GetSubView<PopupDialogSubView>()?.ShowPopupDialog(
            ScriptLocalization.Word.Error, ScriptLocalization.Error.TryLater, ScriptLocalization.Word.Reload,
            acceptedCallback: static () => MetaManager.instance?.ForceReloadGame(), isCritical: true);
    }
}
