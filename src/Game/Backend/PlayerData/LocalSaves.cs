using System.IO.Hashing;
using System.Reflection;
using System.Runtime.ExceptionServices;
using System.Text;
using System.Text.Json.Nodes;

namespace Tolvane;

/// <summary>
/// Stores the save documents on this device: one file for each account, with backups. Files are written in the background.
/// </summary>
internal static class LocalSaves
{
    private const int NumBackups = 5;
    private const string Ending = ".json", AuxEnding = ".aux";

    /// <summary>Separates the account ID from the run ID in the name of another computer's save, see <see cref="KeepOther"/>.</summary>
    private const string CopyMark = "-";

    /// <summary>Precedes the original name of a file that has moved to a new account, see <see cref="KeepAsBackups"/>.</summary>
    private const string OriginMark = ".from-";

    /// <summary>Number of characters of an account ID.</summary>
    private const int IdLength = 32;

    private static Task writing = Task.CompletedTask, writingAux = Task.CompletedTask;

    /// <summary><see cref="PlayedChecksum"/> of the last saved document, to detect whether anything but income has changed since.</summary>
    private static ulong lastChecksum;

    /// <summary>The serialized save of the last finished write, whether that succeeded or failed.</summary>
    private static Copy? lastWritten;

    /// <summary>Error of the last attempt to serialize the save; null if it worked.</summary>
    internal static string? SerializeError { get; private set; }

    /// <summary>
    /// Whether the last write was left out, because the file is newer: another computer has played on, and a sync program has brought its
    /// save.
    /// </summary>
    internal static bool IsNewerOnDisk { get; private set; }

    /// <summary>
    /// Whether a save without an account waits until the game is updated, because a newer version has written it, and it is the only one or
    /// may be the current account's. In its place, the game would begin a new one, or open an older state. Set by
    /// <see cref="FindWithoutAccount"/>.
    /// </summary>
    internal static bool NeedsUpdate { get; private set; }

    /// <summary>Files that wait because this user account may not read them, for example a save copied from another one.</summary>
    internal static List<string> Denied { get; } = [];

    /// <summary>A serialized save, with its account, version number and last write ID.</summary>
    internal sealed record Copy(string Pid, uint Lock, string? LastWrite, byte[] Content)
    {
        internal Copy(dbPlayer document, byte[] content) : this(document.pid!, document.tollock, document.lineage.Last, content) { }
    }

    private static string Folder => Path.Combine(DataPath.persistentDataPath, "saves");

    /// <summary>Reads the newest save once in advance, if there is one: the first read compiles the code for it and is slow.</summary>
    internal static void WarmUp(Assembly module)
    {
        if (Files("*" + Ending).MaxBy(File.GetLastWriteTimeUtc) is { } newest)
            SerializerUtil.WarmUp(typeof(dbPlayer), File.ReadAllBytes(newest), module);
    }

    /// <summary>
    /// Returns the newest complete version of the save. If there is none, returns the newest with missing parts, which get their defaults.
    /// Unusable files are set aside, but not those of a newer version of the game.
    /// </summary>
    internal static dbPlayer? Load(string pid, out bool isDamaged)
    {
        dbPlayer? mended = null;
        (lastWritten, IsNewerOnDisk) = (null, false);
        if (SafeFile.Read(PathOf(pid), content => Read(content, pid, ref mended), out isDamaged) is { } document)
            return document;
        if (mended != null)
            Save(mended);
        WaitForWrites();
        return mended;
    }

    /// <summary>
    /// Serializes the document now and writes it in the background; <see cref="WaitForWrites"/> waits for the write.
    /// <paramref name="playedAt"/> is the time of the player's last input; null if the player has changed nothing. The save then gets no
    /// new write ID.
    /// </summary>
    internal static void Save(dbPlayer document, string run = "", DateTimeOffset? playedAt = null)
    {
        Action write;
        try
        {
            Copy copy = Take(document, run, playedAt);
            (write, SerializeError) = (() => Write(copy), null);
        }
        catch (SerializerException e)
        {
            // Throw the error in the background, after the queued writes, so that it is reported like a failed write.
            (write, SerializeError) = (() => ExceptionDispatchInfo.Throw(e), e.Message);
        }
        writing = writing.ContinueWith(_ => write(), TaskScheduler.Default);
    }

    private static Copy Take(dbPlayer document, string run, DateTimeOffset? playedAt)
    {
        byte[] content = SerializerUtil.SerializeToBytes(document);
        lastChecksum = PlayedChecksum.Of(content);
        if (playedAt is { } at && document.lineage.AddWrite(run, lastChecksum, at))
            content = SerializerUtil.SerializeToBytes(document);
        return new Copy(document, content);
    }

    private static void Write(Copy copy)
    {
        try
        {
            SafeFile.Write(PathOf(copy.Pid), copy.Content, NumBackups, () => MayReplaceFile(copy));
        }
        finally
        {
            lastWritten = copy;
        }
    }

    /// <summary>
    /// Makes sure that a write loses nothing played on another computer, whose save a sync program may have put in place of the last one.
    /// If that save continues this one, returns false: the file stays. If both were played, the other one is kept, too.
    /// </summary>
    private static bool MayReplaceFile(Copy copy)
    {
        string path = PathOf(copy.Pid);
        IsNewerOnDisk = false;
        if (!File.Exists(path))
            return true;
        try
        {
            byte[] present = SafeFile.ReadWhole(path);
            if (present.AsSpan().SequenceEqual(lastWritten?.Content))
                return true;
            SaveLineage ours = ReadLineage(copy.Content), theirs = ReadLineage(present);
            if (theirs.IsPartOf(ours))
                return true;
            IsNewerOnDisk = ours.IsPartOf(theirs);
            if (!IsNewerOnDisk)
                KeepOther(path, present);
        }
        catch (Exception e) when (e is not OutOfMemoryException)
        {
            // The file can't be read, or the disk is too full for a copy. Rename it like a conflict copy: the next start tries again.
            TolDebug.LogError("[LocalSaves].MayReplaceFile", e.Message);
            File.Move(path, PathOf(copy.Pid + CopyMark + SaveLineage.NewRun()));
        }
        return !IsNewerOnDisk;
    }

    /// <summary>
    /// Copies another computer's save to an account ID of its own, so that the next start offers it, unless another save on this device
    /// contains it. Later saves of the same run replace the copy.
    /// </summary>
    private static void KeepOther(string path, byte[] content)
    {
        SaveLineage lineage = ReadLineage(content);
        if (IsInOtherSave(lineage, path))
            return;
        JsonNode document = SerializerUtil.ParseGarden(content)!;
        string pid = (string)document["pid"]!, kept = pid + CopyMark + lineage.LastRun;
        CopyToAccount(document, pid, kept);
        // If no account is left on this device, the next start opens the newest file.
        File.SetLastWriteTimeUtc(PathOf(kept), File.GetLastWriteTimeUtc(path));
    }

    /// <summary>
    /// Reads the files that sync programs put beside a save if two computers have changed it, such as "ID (conflicted copy).json". One that
    /// continues the save replaces it; one that was played independently is kept, also if the save itself hasn't arrived yet. Copies that
    /// another save contains are set aside, also those of <see cref="KeepOther"/>. Copies of a newer version of the game stay as they are.
    /// Returns the files that have to wait for the next start, because they can't be opened or the disk is full.
    /// </summary>
    private static List<string> TakeInConflictCopies()
    {
        var waiting = new List<string>();
        foreach (string copy in SaveFiles().Where(static file => Path.GetFileNameWithoutExtension(file).Length > IdLength))
        {
            try
            {
                byte[] content = SafeFile.ReadWhole(copy);
                if (SerializerUtil.ReadIfTooNew(content) != null)
                {
                    NeedsUpdate = true;
                    continue;
                }
                SaveLineage theirs = ReadLineage(content);
                if (!IsInOtherSave(theirs, copy))
                {
                    string save = PathOf((string)SerializerUtil.ParseGarden(content)!["pid"]!);
                    if (save == copy)
                        continue;
                    if (File.Exists(save) && ReadLineage(SafeFile.ReadWhole(save)).IsPartOf(theirs))
                    {
                        // The save may be an older one that the player has just put back.
                        SafeFile.KeepBackup(save, NumBackups);
                        SafeFile.Write(save, content);
                    }
                    else
                    {
                        KeepOther(copy, content);
                    }
                }
                SafeFile.SetAside(copy);
            }
            catch (Exception e) when (e is not OutOfMemoryException)
            {
                LogWaiting(nameof(TakeInConflictCopies), e);
                if (e is IOException or UnauthorizedAccessException)
                    waiting.Add(copy);
            }
        }
        return waiting;
    }

    /// <summary>
    /// Returns saves to the accounts that they came from, unless these have other saves now. Two computers that share this folder, but not
    /// their accounts, take turns in moving each save to an account of their own: with a new one each time, there would soon be hundreds.
    /// On a full disk, adds the save to those that wait for the next start. If it belongs to the current account, throws instead: the game
    /// would otherwise open an older state. Saves of a newer version of the game stay where they are.
    /// </summary>
    private static void ReturnToAccounts(Predicate<string> isUsable, string? current, List<string> waiting)
    {
        foreach (string pid in SaveFiles().Select(static file => Path.GetFileNameWithoutExtension(file))
            .Where(pid => pid.Length == IdLength && !isUsable(pid)))
        {
            string? home = Files(pid + Ending + OriginMark + "*").OrderByDescending(File.GetLastWriteTimeUtc)
                .Select(static origin => AccountOf(origin.Split(OriginMark)[^1]))
                .FirstOrDefault(origin => origin != null && isUsable(origin) && !SafeFile.Exists(PathOf(origin)));
            if (home == null)
                continue;
            try
            {
                if (SerializerUtil.ReadIfTooNew(SafeFile.ReadWhole(PathOf(pid))) != null)
                    continue;
                CopyToAccount(pid, home);
                KeepAsBackups(pid, home);
            }
            catch (Exception e) when (e is IOException or UnauthorizedAccessException && home != current)
            {
                LogWaiting(nameof(ReturnToAccounts), e);
                waiting.Add(PathOf(pid));
            }
        }
    }

    /// <summary>Whether a save on this device, except that in the given file, contains everything played in this one.</summary>
    private static bool IsInOtherSave(SaveLineage lineage, string path, bool needsAccount = false) => Array.Exists(SaveFiles(), file =>
    {
        try
        {
            return file != path && (!needsAccount || Guid.TryParse(Path.GetFileNameWithoutExtension(file), out _))
                && lineage.IsPartOf(ReadLineage(File.ReadAllBytes(file)));
        }
        catch (Exception e) when (e is not OutOfMemoryException)
        {
            return false;
        }
    });

    /// <summary>
    /// Whether another account on this device has a save that contains everything played in this one. Only files named by an account ID
    /// count: a conflict copy may have arrived since the start, and has no account yet.
    /// </summary>
    internal static bool IsInOtherAccount(dbPlayer document) =>
        IsInOtherSave(document.lineage, PathOf(document.pid!), needsAccount: true);

    private static SaveLineage ReadLineage(byte[] save) =>
        SerializerUtil.Deserialize<SaveLineage>(SerializerUtil.ParseGarden(save)!["lineage"]?.ToJsonString() ?? "{}")!;

    /// <summary>
    /// Returns the save to send to the backend: the one whose write ended last, even if the write failed. A newer save that is still being
    /// written isn't sent yet, since after a crash the disk would have an older save than the backend. Before the first write has ended,
    /// returns the document as it is now.
    /// </summary>
    internal static Copy GetCopyToSend(dbPlayer document) =>
        lastWritten is { } copy && copy.Pid == document.pid ? copy : new Copy(document, SerializerUtil.SerializeToBytes(document));

    /// <summary>
    /// Stores a copy of the data that the backend keeps for an account (name, race, rooms), so that another backend can take it over. A
    /// file with a higher revision than the given one stays: a sync program has brought it, and the next start sends it.
    /// </summary>
    internal static void SaveAux(string pid, string text, long revision = long.MaxValue) => writingAux = writingAux.ContinueWith(_ =>
    {
        if (!HasNewerAux(pid, revision))
            SafeFile.TryWrite(PathOf(pid, AuxEnding), text);
    }, TaskScheduler.Default);

    private static bool HasNewerAux(string pid, long revision)
    {
        try
        {
            return ReadAux(pid) is { } known && RevisionOf(JsonNode.Parse(known)!) > revision;
        }
        catch (Exception e) when (e is not OutOfMemoryException)
        {
            // A file that can't be read is replaced.
            return false;
        }
    }

    internal static string? LoadAux(string pid)
    {
        writingAux.Wait();
        return ReadAux(pid);
    }

    private static string? ReadAux(string pid) => SafeFile.Read(PathOf(pid, AuxEnding), Encoding.UTF8.GetString, out _);

    /// <summary>
    /// Gives the local copy of the name, race and rooms a higher revision than the backend's own data, so that the backend accepts the
    /// copy.
    /// </summary>
    internal static void PreferAux(string pid, string? theirs)
    {
        if (LoadAux(pid) is not { } text || JsonNode.Parse(text) is not { } ours || theirs == null)
            return;
        ours["playerAuxData"]!["revision"] = 1 + RevisionOf(JsonNode.Parse(theirs)!);
        SaveAux(pid, ours.ToJsonString());
    }

    private static long RevisionOf(JsonNode aux) => aux["playerAuxData"]?["revision"]?.GetValue<long>() ?? 0;

    /// <summary>Whether nothing but income has changed since the last save.</summary>
    internal static bool IsSavedButForIncome(dbPlayer document)
    {
        try
        {
            return PlayedChecksum.Of(SerializerUtil.SerializeToBytes(document)) == lastChecksum;
        }
        catch (SerializerException)
        {
            return false;
        }
    }

    /// <summary>Whether all writes have ended.</summary>
    internal static bool IsIdle => writing.IsCompleted;

    /// <summary>Copies the current save file to the backups. Call this before replacing the save.</summary>
    internal static void KeepBackup(string pid)
    {
        WaitForWrites();
        SafeFile.KeepBackup(PathOf(pid), NumBackups);
    }

    /// <summary>Waits for all writes. Returns whether the last one succeeded; <see cref="TakeWriteError"/> returns its error.</summary>
    internal static bool WaitForWrites()
    {
        writingAux.Wait();
        writing.ContinueWith(static _ => { }, TaskScheduler.Default).Wait();
        return writing.IsCompletedSuccessfully;
    }

    /// <summary>
    /// Replaces the save by its newest older version that <paramref name="suits"/> accepts. That version takes over the latest version
    /// number and write IDs, so that the backend accepts it as newer. Returns false if there is no such version, or if the latest one is
    /// accepted and nothing needs to be replaced.
    /// </summary>
    internal static bool RestoreOlderVersion(dbPlayer latest, Func<dbPlayer, bool> suits)
    {
        WaitForWrites();
        string path = PathOf(latest.pid!);
        dbPlayer? mended = null;
        if (SafeFile.Find(path, content => Read(content, latest.pid!, ref mended) is { IsTooNew: false } document && suits(document))
            is not { } older || older == path)
            return false;
        JsonNode document = SerializerUtil.ParseGarden(File.ReadAllBytes(older))!;
        document["tollock"] = latest.tollock;
        document["lineage"] = JsonNode.Parse(SerializerUtil.SerializeToBytes(latest.lineage));
        SafeFile.SetAside(path);
        SafeFile.Write(path, document.ToJsonString());
        return true;
    }

    /// <summary>
    /// Deletes all files of an account's save, even damaged ones, backups taken over from an earlier account, and copies from other
    /// computers.
    /// </summary>
    internal static void Delete(string pid)
    {
        WaitForWrites();
        foreach (string file in Files("*").Where(file => AccountOf(file) == pid))
            File.Delete(file);
    }

    /// <summary>
    /// Returns the error of the last write and clears it. Empty if the write succeeded; null if nothing was written since the last call.
    /// </summary>
    internal static string? TakeWriteError()
    {
        if (writing == Task.CompletedTask || !writing.IsCompleted)
            return null;
        string outcome = writing.Exception?.InnerException?.Message ?? "";
        writing = Task.CompletedTask;
        return outcome;
    }

    /// <summary>
    /// Logs why a file has to wait for the next start, and adds it to <see cref="Denied"/> if access was denied. A file that a sync program
    /// has yet to bring fails with another error.
    /// </summary>
    private static void LogWaiting(string method, Exception e)
    {
        TolDebug.LogError("[LocalSaves]." + method, e.Message);
        if (e is ClosedFileException { InnerException: UnauthorizedAccessException } closed)
            Denied.Add(closed.Path);
    }

    /// <summary>
    /// Returns the IDs of accounts that have a save on this device but can't be signed in to any more, the newest save last.
    /// </summary>
    internal static List<string> FindWithoutAccount(TolAuthModel accounts)
    {
        Denied.Clear();
        NeedsUpdate = false;
        List<string> waiting = TakeInConflictCopies();
        string? current = accounts.GetCur()?.pid;
        // A save that can't be read yet waits, too, if the current account has its own here, or if the player is about to choose one or has
        // just done so. Otherwise it may be the current account's, moved by another computer, and an older state would open.
        bool mayWait = current != null && File.Exists(PathOf(current)) || MetaManager.overrideInitGameState != TolScene.Invalid;
        // Without a current account, the newest of these saves gets one and is opened.
        if (current != null && !TolRestAPI.isBackendOwn)
            ReturnToAccounts(IsUsable, current, waiting);
        List<string> found = [.. Files("*" + Ending + "*")
            .Select(static file => (File: file, Pid: Uri.UnescapeDataString(Path.GetFileName(file).Split(Ending)[0])))
            .Where(f => AccountOf(f.File) != null && !waiting.Contains(PathOf(f.Pid))
                && (f.File == PathOf(f.Pid) || SafeFile.IsBackup(PathOf(f.Pid), f.File)))
            .GroupBy(static f => f.Pid, static f => File.GetLastWriteTimeUtc(f.File))
            .Where(garden => !IsUsable(garden.Key) && CanOpen(garden.Key))
            .OrderBy(static garden => garden.Max())
            .Select(static garden => garden.Key)];
        NeedsUpdate &= !mayWait && (found.Count == 0 || current != null && IsUsable(current));
        return found;

        bool IsUsable(string pid) => !string.IsNullOrEmpty(accounts.GetTolAuthByPid(pid)?.password);

        bool CanOpen(string pid)
        {
            try
            {
                dbPlayer? save = Load(pid, out _);
                NeedsUpdate |= save is { IsTooNew: true };
                if (save is not { IsTooNew: false })
                    return false;
                // For a copy, this reads the save of the account that it gets.
                _ = AccountFor(pid);
                // A new account on a shared backend also takes over the name, race and rooms.
                if (mayWait)
                    _ = ReadAux(pid);
                return true;
            }
            catch (ClosedFileException e) when (mayWait)
            {
                LogWaiting(nameof(FindWithoutAccount), e);
                return false;
            }
        }
    }

    /// <summary>
    /// Returns the ID of a save's account. A copy of <see cref="KeepOther"/> gets one that is the same on all computers. A later copy gets
    /// another one: if two computers kept an early and a late copy under the same ID, a sync program would replace one by the other.
    /// </summary>
    internal static string AccountFor(string pid)
    {
        if (pid.Length == IdLength)
            return pid;
        SaveLineage lineage = LineageOf(pid) ?? new();
        string account = pid + lineage.Last;
        do
            account = new Guid(XxHash128.Hash(Encoding.UTF8.GetBytes(account))).ToString("N");
        while (LineageOf(account)?.IsPartOf(lineage) == false);
        return account;

        static SaveLineage? LineageOf(string pid) => SafeFile.Read(PathOf(pid), ReadLineage, out _);
    }

    /// <summary>Copies a save to another account. The JSON is changed directly, so that everything else in it stays as it is.</summary>
    internal static void CopyToAccount(string from, string to)
    {
        if (SafeFile.Read(PathOf(from), static content => SerializerUtil.ParseGarden(content), out _) is not { } document)
            return;
        SafeFile.KeepBackup(PathOf(to), NumBackups);
        CopyToAccount(document, from, to);
    }

    private static void CopyToAccount(JsonNode document, string from, string to)
    {
        // Read this before the save is written: if it can't be read yet, each start would otherwise add another copy of the save. LoadAux
        // would wait for other writes, but MayReplaceFile is called during one.
        string? aux = ReadAux(from);
        document["pid"] = to;
        SafeFile.Write(PathOf(to), document.ToJsonString());
        if (aux != null)
            SafeFile.TryWrite(PathOf(to, AuxEnding), aux.Replace(from, to, StringComparison.Ordinal));
        TolDebug.Log($"[LocalSaves].CopyToAccount {from} continues as {to}");
    }

    /// <summary>
    /// Keeps the old account's save files as backups beside those of the new account. Each is named after the account that it was written
    /// for: with all accounts that it has been through, its name would grow too long.
    /// </summary>
    internal static void KeepAsBackups(string from, string to)
    {
        foreach (string file in Files(from + Ending + "*"))
            File.Move(file, PathOf(to) + OriginMark + Path.GetFileName(file).Split(OriginMark)[^1], overwrite: true);
        FileUtil.SafeDeleteFile(PathOf(from, AuxEnding));
    }

    /// <summary>
    /// Parses a save. If parts are missing, returns null and keeps the save in <paramref name="mended"/> as a fallback, with defaults for
    /// these parts. A save of a newer version of the game is returned whatever its name, so that it isn't set aside.
    /// </summary>
    private static dbPlayer? Read(byte[] content, string pid, ref dbPlayer? mended)
    {
        if (SerializerUtil.DeserializeGarden(content, out bool hasGaps) is not { } document || document.pid != pid && !document.IsTooNew)
            return null;
        if (!hasGaps)
            return document;
        mended ??= document;
        return null;
    }

    /// <summary>Returns the latest file of each save and its copies, without backups, also those of <see cref="KeepAsBackups"/>.</summary>
    private static string[] SaveFiles() => Array.FindAll(Files("*" + Ending),
        static file => AccountOf(file) != null && !Path.GetFileName(file).Contains(Ending + ".", StringComparison.Ordinal));

    /// <summary>
    /// Returns the account ID with which a file's name begins. Null if there is none: the file is then the player's own, for example a copy
    /// of an older save, and is left alone.
    /// </summary>
    private static string? AccountOf(string file) =>
        Path.GetFileName(file) is { Length: > IdLength } name && Guid.TryParse(name.AsSpan(0, IdLength), out _) ? name[..IdLength] : null;

    /// <summary>Whether this device has any save, also one without an account.</summary>
    internal static bool HasAny => SaveFiles().Length > 0;

    /// <summary>Whether this device has a save of the account, or a backup of it.</summary>
    internal static bool Exists(string pid) => SafeFile.Exists(PathOf(pid));

    private static string[] Files(string pattern) => Directory.Exists(Folder) ? Directory.GetFiles(Folder, pattern) : [];

    private static string PathOf(string pid, string ending = Ending) => Path.Combine(Folder, Uri.EscapeDataString(pid) + ending);
}
