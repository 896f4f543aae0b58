using Lantern;

namespace Tolvane;

public enum InitialLoadState { Initial, VersionCheck, LoadPlayer, LoadStaticData, LoadAssets, LoadUI }

/// <summary>Turns the state of the services at start-up into one bar with a line of text.</summary>
public sealed class MetaLoadProgress
{
    private const float FakeDurationMax = 10;

    /// <summary>The share of each stage, of a hundred in all.</summary>
    private static readonly int[] stateValue = [1, 2, 2, 6, 85, 4];

    private static readonly string[] terms = ["Loading...", "Loading/Version", "Loading/Player", "Loading/StaticData", "Loading/Assets", "Loading/UI"];

    public bool isVersionCheckDone;

    private double fakeTimeStart = -1;

    public InitialLoadState GetCurState() =>
        !isVersionCheckDone ? InitialLoadState.VersionCheck
        : MetaManager.instance?.GetSubManager<StaticDataSubManager>()?.IsInit() != true ? InitialLoadState.LoadStaticData
        : InitialLoadState.LoadUI;

    public bool IsDone() => GetCurState() == InitialLoadState.LoadUI;

    public void UpdateLoadingStatus(out float progressValue, out float maxValue, out string msg)
    {
        InitialLoadState state = GetCurState();
        float ratio = 0.5f;
        if (state == InitialLoadState.LoadUI)
        {
            fakeTimeStart = fakeTimeStart < 0 ? Clock.RealTime : fakeTimeStart;
            ratio = Math.Min((float)(Clock.RealTime - fakeTimeStart) / FakeDurationMax, 0.9f);
        }
        float start = 0;
        for (int i = 0; i < (int)state; i++)
            start += stateValue[i];
        progressValue = start + stateValue[(int)state] * ratio;
        maxValue = 100;
        msg = CommonUtil.LString(terms[(int)state]);
    }
}
