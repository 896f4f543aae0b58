using System.Diagnostics;

namespace Tolvane.StaticData;

public enum StaticDataLoadState { Initial = 0, LoadDeserialized = 1, LoadSetupDone = 2, Error = 3 }

/// <summary>The content of one static data file. The file has the name of the class.</summary>
public interface IStaticDataModel
{
    void Reset();

    byte[] ToExportFormat();

    StaticDataLoadState GetLoadState();

    /// <summary>The error message if the file could not be read; otherwise null.</summary>
    string? LoadError { get; }

    void Load_Deserialize(byte[] bytes) => Load_Deserialize(() => bytes);

    /// <summary>
    /// Reads the file. Never throws: for a missing or damaged file it sets the state to Error, and <see cref="LoadError"/> to the reason.
    /// </summary>
    void Load_Deserialize(Func<byte[]> readFile);

    void Load_Setup();

    void SetValue(object? value);

    object? GetData();

    /// <summary>Validates the data beyond its format. The content build calls this before it writes a file.</summary>
    void ExporterVerify();
}

public abstract class StaticDataModel<T> : IStaticDataModel where T : class
{
    protected StaticDataLoadState loadState = StaticDataLoadState.Initial;

    public T? data { get; protected set; }

    public string? LoadError { get; private set; }

    public void Load_Deserialize(Func<byte[]> readFile)
    {
        long start = Stopwatch.GetTimestamp();
        try
        {
            Load_Deserialize_Impl(readFile());
            TolDebug.Log($"[StaticDataModel] Model deserialize for {GetType().Name} took {Stopwatch.GetElapsedTime(start).TotalSeconds}");
        }
        catch (Exception e)
        {
            LoadError = e.Message;
            loadState = StaticDataLoadState.Error;
            TolDebug.LogWarning($"{GetType().FullName} loading error:\n{e}");
        }
    }

    public virtual void Load_Setup()
    {
        if (loadState == StaticDataLoadState.LoadDeserialized)
            loadState = StaticDataLoadState.LoadSetupDone;
    }

    public abstract void Reset();

    public abstract void SetValue(object? value);

    public virtual void ExporterVerify() { }

    public StaticDataLoadState GetLoadState() => loadState;

    public object? GetData() => data;

    public virtual byte[] ToExportFormat() => SerializerUtil.SerializeToBytes(data);

    protected virtual void Load_Deserialize_Impl(byte[] bytes)
    {
        data = (T?)SerializerUtil.Deserialize(typeof(T), bytes);
        loadState = StaticDataLoadState.LoadDeserialized;
    }
}

/// <summary>Base class for a file with a single record.</summary>
public abstract class SingleDataModel<T> : StaticDataModel<T> where T : class
{
    public override void Reset() => data = null;

    public override void SetValue(object? value) => data = value as T;
}
