using System.Collections;
using Lantern;
using Tolvane.Merrowdale.View;

namespace Tolvane;

/// <summary>The scene in which a player with several accounts on this computer chooses which one to open.</summary>
public class ChooseAccountManager : Component
{
    public ChooseAccountView? view;

    private readonly List<dbPlayer> validPlayers = [];

    private static AccountSubManager Accounts => MetaManager.instance!.GetSubManager<AccountSubManager>()!;

    public dbPlayer? GetLoadedDbPlayer(string pid) => validPlayers.Find(p => p.pid == pid);

    public void OnPlayerConfirmed(string pid)
    {
        try
        {
            LocalSaves.Load(pid, out _);
            LocalSaves.LoadAux(pid);
        }
        catch (ClosedFileException)
        {
            // The next start couldn't open it either, and offers no other one. A sync program may have brought only the file's name.
            new SystemDialog { Title = "Word/Error", Content = "Save/Closed", Accept = "Word/Ok" }.Show();
            return;
        }
        Accounts.SetCurTolAuthPid(pid);
        Accounts.LocalSaveTolAuthModel();
        bool isComplete = GetLoadedDbPlayer(pid)?.playerData.metaSave.avatarManager.IsValid() ?? false;
        MetaManager.instance!.ForceReloadGame(isComplete ? TolScene.Main : TolScene.ChooseAvatar);
    }

    protected override void FirstFrame() => StartRoutine(WaitToLoad());

    /// <summary>Opens the first or the second garden of the list when the player presses the key 1 or 2.</summary>
    protected override void EachFrame()
    {
        int chosen = InputState.WasPressed(Key.One) ? 0 : InputState.WasPressed(Key.Two) ? 1 : -1;
        if (chosen >= 0 && view is { IsInitialized: true, scroller.Players: var players } && chosen < players.Count)
            OnPlayerConfirmed(players[chosen].pid!);
    }

    private IEnumerator WaitToLoad()
    {
        bool isFailed = false;
        yield return Find(validPlayers, () => isFailed = true);
        if (isFailed)
        {
            SystemDialog.ShowAndRestart("Account/LoadFailed", "Word/Retry", "Word/Error", isCritical: false);
            yield break;
        }
        view!.Initialize(validPlayers, Accounts.GetCurTolAuthClient()?.pid);
        view.onConfirm -= OnPlayerConfirmed;
        view.onConfirm += OnPlayerConfirmed;
    }

    /// <summary>
    /// Finds the saves of this device's accounts, each in its latest state. Leaves out those that need a newer version of the game.
    /// </summary>
    internal static IEnumerator Find(List<dbPlayer> found, Action onFailed)
    {
        List<TolAuthClient> accounts = [.. Accounts.UsableAccounts];
        bool isDone = false;
        string? failure = null;
        PlayerDataSubManager saves = MetaManager.instance!.GetSubManager<PlayerDataSubManager>()!;
        saves.ServerGetMulti([.. accounts.Select(static a => a.pid!)], (error, documents) =>
        {
            (isDone, failure) = (true, error);
            foreach (string document in documents ?? [])
                if (Read(document) is { } player)
                    found.Add(player);
        });
        while (!isDone)
            yield return null;
        if (TolRestAPI.IsValidErr(failure))
        {
            TolDebug.LogError("[ChooseAccountManager].Find Has Error", failure);
            onFailed();
            yield break;
        }
        // Offer the save on the disk if the backend has none that can be read, or an older one: a sync program may have brought the save of
        // another computer.
        foreach (TolAuthClient account in accounts)
        {
            dbPlayer? known = found.Find(p => p.pid == account.pid);
            if (LoadLocal(account.pid!) is not { } local || known != null && !IsLater(local, known))
                continue;
            found.Remove(known!);
            found.Add(local);
        }
        found.RemoveAll(static save => save.IsTooNew);
    }

    /// <summary>
    /// Whether a save continues another one. If each was played without the other, the one that was played last counts as later: the game
    /// asks which to open. With a shared backend, the backend's save is then the later one, since other devices play on with it. One that
    /// needs a newer version of the game always counts as later.
    /// </summary>
    private static bool IsLater(dbPlayer save, dbPlayer than) => save.IsTooNew || !than.IsTooNew
        && (than.lineage.IsPartOf(save.lineage)
            || TolRestAPI.isBackendOwn && !save.lineage.IsPartOf(than.lineage) && save.PlayedAt > than.PlayedAt);

    private static dbPlayer? LoadLocal(string pid)
    {
        try
        {
            return LocalSaves.Load(pid, out _);
        }
        catch (ClosedFileException)
        {
            return null;
        }
    }

    /// <summary>Parses a save. Returns null if it can't be read, so that the player can still open one of the others.</summary>
    private static dbPlayer? Read(string document)
    {
        try
        {
            return SerializerUtil.DeserializeGarden(document);
        }
        catch (SerializerException e)
        {
            TolDebug.LogWarning("[ChooseAccountManager] " + e.Message);
            return null;
        }
    }
}
