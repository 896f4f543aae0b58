using Lantern;
using Tolvane.AssetBundle;

namespace Tolvane;

public enum InitialLoadState { Initial, VersionCheck, LoadPlayer, LoadStaticData, LoadAssets, LoadUI }

/// <summary>Converts the progress of the services at start-up into one progress bar with a message.</summary>
public sealed class MetaLoadProgress
{
    private const float FakeDurationMax = 10, MaxValue = 100;

    /// <summary>The share of each start-up stage in the progress bar, in percent.</summary>
    private static readonly int[] stateValue = [1, 2, 2, 6, 85, 4];

    private static readonly string[] terms =
    [
        "Loading...", "Loading/Version", "Loading/Player", "Loading/StaticData", "Loading/Assets", "Loading/UI"
    ];

    public bool isVersionCheckDone;

    private double fakeTimeStart = -1;

    public InitialLoadState GetCurState() =>
        !isVersionCheckDone ? InitialLoadState.VersionCheck
        : MetaManager.instance?.GetSubManager<StaticDataSubManager>()?.IsInit() != true ? InitialLoadState.LoadStaticData
        : TolAssetBundleDownloadSubManager.instance?.IsDoneDownloadingRequired() == false ? InitialLoadState.LoadAssets
        : InitialLoadState.LoadUI;

    public bool IsDone() => GetCurState() == InitialLoadState.LoadUI;

    /// <summary>
    /// Returns the progress of the start-up and the message for it. Called in each frame, even while some services don't exist yet.
    /// </summary>
    public void UpdateLoadingStatus(out float progressValue, out float maxValue, out string msg)
    {
        try
        {
            InitialLoadState state = GetCurState();
            string text = GetMessageFromState(state);
            (float ratio, msg) = state switch
            {
                InitialLoadState.LoadStaticData => Data(text),
                InitialLoadState.LoadAssets => Packs(TolAssetBundleDownloadSubManager.instance!, text),
                InitialLoadState.LoadUI =>
                    (Math.Min((float)(Clock.RealTime - (fakeTimeStart = fakeTimeStart < 0 ? Clock.RealTime : fakeTimeStart))
                        / FakeDurationMax, 0.9f), text),
                _ => (0.5f, text),
            };
            GetStateValues(state, out float start, out float end);
            (progressValue, maxValue) = (start + (end - start) * ratio, MaxValue);
        }
        catch (Exception e)
        {
            (progressValue, maxValue, msg) = (0.5f, 1, terms[0]);
            TolDebug.LogError("[MetaLoadProgress] UpdateLoadingStatus", e.Message);
        }
    }

    /// <summary>Returns the values of the progress bar at the start and at the end of a start-up stage.</summary>
    public static void GetStateValues(InitialLoadState state, out float startValue, out float endValue)
    {
        startValue = 0;
        for (int i = 0; i < (int)state; i++)
            startValue += stateValue[i];
        endValue = startValue + stateValue[(int)state];
    }

    public static string GetMessageFromState(InitialLoadState state) => CommonUtil.LString(terms[(int)state]);

    private static (float, string) Data(string text)
    {
        int loaded = 0, all = 1;
        StaticDataSubManager.instance?.GetLoadProgress(out loaded, out all);
        return ((float)loaded / all, all > 1 ? $"{text} [{loaded}/{all}]" : text);
    }

    private static (float, string) Packs(TolAssetBundleDownloadSubManager packs, string text)
    {
        float all = Math.Max(1, packs.requiredDownloadsInitialSizeKb), done = packs.GetRequiredFilesDownloadedLengthKb(),
            left = (all - done) / 1024;
        string name = packs.curDownloadEntry is { } entry ? $" [{entry.bundle}]" : "";
        return (Math.Clamp(done / all, 0, 1),
            left <= 1 ? ScriptLocalization.Loading.VerifyAssets : $"{text} {left.ToString("0.0", DeviceLocale.Numbers)} MB{name}");
    }
}
