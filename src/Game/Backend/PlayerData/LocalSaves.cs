using System.Reflection;
using System.Runtime.ExceptionServices;
using System.Text;
using System.Text.Json.Nodes;

namespace Tolvane;

/// <summary>The save documents on this device: a file for each account, written beside the frame, with older versions kept.</summary>
internal static class LocalSaves
{
    private const int NumBackups = 5;
    private const string Ending = ".json", AuxEnding = ".aux";

    private static Task writing = Task.CompletedTask, writingAux = Task.CompletedTask;

    /// <summary>Of the document that was taken last.</summary>
    private static ulong lastMark;

    /// <summary>The latest that the disk has got, or has refused.</summary>
    private static Copy? written;

    /// <summary>Why no file can hold what the rules have put into the garden; null while one can.</summary>
    internal static string? Hindrance { get; private set; }

    /// <summary>A document as it was taken.</summary>
    internal sealed record Copy(string Pid, uint Lock, string? LastWrite, byte[] Content)
    {
        internal Copy(dbPlayer document, byte[] content) : this(document.pid!, document.tollock, document.lineage.Last, content) { }
    }

    private static string Folder => Path.Combine(DataPath.persistentDataPath, "saves");

    /// <summary>Makes the start's own reading of the save a quick one, where there is any to practise on.</summary>
    internal static void Practise(Assembly module)
    {
        if (Files("*" + Ending).MaxBy(File.GetLastWriteTimeUtc) is { } newest)
            SerializerUtil.Practise(typeof(dbPlayer), File.ReadAllBytes(newest), module);
    }

    /// <summary>The newest version that can be played; one that can't is set aside.</summary>
    internal static dbPlayer? Load(string pid, out bool isDamaged)
    {
        dbPlayer? mended = null;
        written = null;
        if (SafeFile.Read(PathOf(pid), content => Read(content, pid, ref mended), out isDamaged) is { } document)
            return document;
        if (mended != null)
            Save(mended);
        Finish();
        return mended;
    }

    /// <summary>
    /// Takes the document as it is now, and notes in which run somebody has tended it, if somebody has. It is on the disk when
    /// <see cref="Finish"/> returns.
    /// </summary>
    internal static void Save(dbPlayer document, string run = "", DateTimeOffset? tendedAt = null)
    {
        Action write;
        try
        {
            Copy copy = Take(document, run, tendedAt);
            (write, Hindrance) = (() => Write(copy), null);
        }
        catch (SerializerException e)
        {
            // It fails in its turn, like any other write: the one before it goes on.
            (write, Hindrance) = (() => ExceptionDispatchInfo.Throw(e), e.Message);
        }
        writing = writing.ContinueWith(_ => write(), TaskScheduler.Default);
    }

    private static Copy Take(dbPlayer document, string run, DateTimeOffset? tendedAt)
    {
        byte[] content = SerializerUtil.SerializeToBytes(document);
        lastMark = IncomeMark.Of(content);
        if (tendedAt is { } at && document.lineage.Tend(run, lastMark, at))
            content = SerializerUtil.SerializeToBytes(document);
        return new Copy(document, content);
    }

    private static void Write(Copy copy)
    {
        try
        {
            SafeFile.Write(PathOf(copy.Pid), copy.Content, NumBackups);
        }
        finally
        {
            written = copy;
        }
    }

    /// <summary>
    /// What may be sent of a garden. No backend is to be ahead of what a killed program finds on its disk, and a disk that takes nothing
    /// keeps nothing from the backend. Before its first save a garden is as it was read.
    /// </summary>
    internal static Copy WrittenOf(dbPlayer document) =>
        written is { } copy && copy.Pid == document.pid ? copy : new Copy(document, SerializerUtil.SerializeToBytes(document));

    /// <summary>Keeps what the backend writes of an account, for the next backend.</summary>
    internal static void SaveAux(string pid, string text) =>
        writingAux = writingAux.ContinueWith(_ => SafeFile.TryWrite(PathOf(pid, AuxEnding), text), TaskScheduler.Default);

    internal static string? LoadAux(string pid)
    {
        writingAux.Wait();
        return SafeFile.Read(PathOf(pid, AuxEnding), Encoding.UTF8.GetString, out _);
    }

    /// <summary>Makes what is kept here of an account later than what a backend has of it, so that it counts there.</summary>
    internal static void PreferAux(string pid, string? theirs)
    {
        if (LoadAux(pid) is not { } text || JsonNode.Parse(text) is not { } ours || theirs == null)
            return;
        ours["playerAuxData"]!["revision"] = 1 + (JsonNode.Parse(theirs)!["playerAuxData"]!["revision"]?.GetValue<long>() ?? 0);
        SaveAux(pid, ours.ToJsonString());
    }

    /// <summary>Whether nothing but income has changed since the last time.</summary>
    internal static bool IsSavedButForIncome(dbPlayer document)
    {
        try
        {
            return IncomeMark.Of(SerializerUtil.SerializeToBytes(document)) == lastMark;
        }
        catch (SerializerException)
        {
            return false;
        }
    }

    /// <summary>Nothing is being written.</summary>
    internal static bool IsDone => writing.IsCompleted;

    /// <summary>Keeps the file as it is now, before something else takes its place.</summary>
    internal static void KeepBackup(string pid)
    {
        Finish();
        SafeFile.KeepBackup(PathOf(pid), NumBackups);
    }

    /// <summary>Waits for what is being written, and answers whether it is on the disk. Why not, <see cref="TakeOutcome"/> says.</summary>
    internal static bool Finish()
    {
        writingAux.Wait();
        writing.ContinueWith(static _ => { }, TaskScheduler.Default).Wait();
        return writing.IsCompletedSuccessfully;
    }

    /// <summary>
    /// Puts the newest version that suits in the place of the latest, as its successor: no copy elsewhere beats it. False where the
    /// latest suits too, or none does.
    /// </summary>
    internal static bool GoBack(dbPlayer latest, Func<dbPlayer, bool> suits)
    {
        Finish();
        string path = PathOf(latest.pid!);
        dbPlayer? mended = null;
        if (SafeFile.Find(path, content => Read(content, latest.pid!, ref mended) is { } document && suits(document)) is not { } older
            || older == path)
            return false;
        JsonNode document = SerializerUtil.ParseGarden(File.ReadAllBytes(older))!;
        document["tollock"] = latest.tollock;
        document["lineage"] = JsonNode.Parse(SerializerUtil.SerializeToBytes(latest.lineage));
        SafeFile.SetAside(path);
        SafeFile.Write(path, document.ToJsonString());
        return true;
    }

    /// <summary>Deletes all that is left of an account's garden, damaged versions and inherited ones too.</summary>
    internal static void Delete(string pid)
    {
        Finish();
        foreach (string file in (string[])[.. Files(pid + Ending + "*"), .. Files(pid + AuxEnding)])
            File.Delete(file);
    }

    /// <summary>How the last write ended, told once: an empty text is a success, none means that nothing was written since.</summary>
    internal static string? TakeOutcome()
    {
        if (writing == Task.CompletedTask || !writing.IsCompleted)
            return null;
        string outcome = writing.Exception?.InnerException?.Message ?? "";
        writing = Task.CompletedTask;
        return outcome;
    }

    /// <summary>Whose gardens lie here although no account opens them any more, the newest last.</summary>
    internal static List<string> FindWithout(TolAuthModel accounts) =>
    [
        .. Files("*" + Ending + "*")
            .Select(static file => (File: file, Pid: Uri.UnescapeDataString(Path.GetFileName(file).Split(Ending)[0])))
            .Where(f => f.File == PathOf(f.Pid) || SafeFile.IsBackup(PathOf(f.Pid), f.File))
            .GroupBy(static f => f.Pid, static f => File.GetLastWriteTimeUtc(f.File))
            .Where(garden => string.IsNullOrEmpty(accounts.GetTolAuthByPid(garden.Key)?.password) && Load(garden.Key, out _) != null)
            .OrderBy(static garden => garden.Max())
            .Select(static garden => garden.Key),
    ];

    /// <summary>Gives a garden to another account, with everything that only a newer game knows of it.</summary>
    internal static void HandDown(string from, string to)
    {
        JsonNode? document = SafeFile.Read(PathOf(from), static content => SerializerUtil.ParseGarden(content), out _);
        if (document == null)
            return;
        document["pid"] = to;
        SafeFile.Write(PathOf(to), document.ToJsonString());
        if (LoadAux(from) is { } aux)
            SaveAux(to, aux.Replace(from, to, StringComparison.Ordinal));
        TolDebug.Log($"[LocalSaves].HandDown {from} goes on as {to}");
    }

    /// <summary>What was handed down stays, beside the files of its heir.</summary>
    internal static void Retire(string from, string to)
    {
        foreach (string file in Files(from + Ending + "*"))
            File.Move(file, $"{PathOf(to)}.from-{Path.GetFileName(file)}", overwrite: true);
        FileUtil.SafeDeleteFile(PathOf(from, AuxEnding));
    }

    /// <summary>One with gaps is only good for want of a better: what was in them starts anew.</summary>
    private static dbPlayer? Read(byte[] content, string pid, ref dbPlayer? mended)
    {
        if (SerializerUtil.DeserializeGarden(content, out bool hasGaps) is not { } document || document.pid != pid)
            return null;
        if (!hasGaps)
            return document;
        mended ??= document;
        return null;
    }

    private static string[] Files(string pattern) => Directory.Exists(Folder) ? Directory.GetFiles(Folder, pattern) : [];

    private static string PathOf(string pid, string ending = Ending) => Path.Combine(Folder, Uri.EscapeDataString(pid) + ending);
}
