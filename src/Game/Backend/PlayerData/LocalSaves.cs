namespace Tolvane;

/// <summary>The save documents on this device: a file for each account, written beside the frame, with older versions kept.</summary>
internal static class LocalSaves
{
    private const int NumBackups = 5;

    private static Task writing = Task.CompletedTask;

    /// <summary>The newest readable version; one that can't be read is set aside.</summary>
    internal static dbPlayer? Load(string pid, out bool isDamaged) =>
        SafeFile.Read(PathOf(pid), content => SerializerUtil.Deserialize(typeof(dbPlayer), content) is dbPlayer document && document.pid == pid ? document : null, out isDamaged);

    /// <summary>Takes the document as it is now. It is on the disk when <see cref="Finish"/> returns.</summary>
    internal static void Save(dbPlayer document)
    {
        byte[] content = SerializerUtil.SerializeToBytes(document);
        string path = PathOf(document.pid!);
        writing = writing.ContinueWith(_ => SafeFile.Write(path, content, NumBackups), TaskScheduler.Default);
    }

    /// <summary>Keeps the file as it is now, before something else takes its place.</summary>
    internal static void KeepBackup(string pid)
    {
        Finish();
        SafeFile.KeepBackup(PathOf(pid), NumBackups);
    }

    internal static void Finish() => writing.Wait();

    internal static void Delete(string pid)
    {
        Finish();
        SafeFile.Delete(PathOf(pid));
    }

    /// <summary>Why the last write failed, told once.</summary>
    internal static string? TakeError()
    {
        if (!writing.IsFaulted)
            return null;
        string message = writing.Exception.InnerException!.Message;
        writing = Task.CompletedTask;
        return message;
    }

    private static string PathOf(string pid) => Path.Combine(DataPath.persistentDataPath, "saves", Uri.EscapeDataString(pid) + ".json");
}
