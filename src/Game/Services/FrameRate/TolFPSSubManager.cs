using System.Globalization;
using Lantern;

namespace Tolvane.Analytics;

/// <summary>
/// Chooses and measures the frame rate: that of the screen while the player is active, and 30 frames per second while the window is in the
/// background or after a minute without input.
/// </summary>
public class TolFPSSubManager : MetaSubManager
{
    public const float BANNER_FPS_EVAL_SEC = 8;

    private const int Measured = 30, LowRate = 30;
    private const float HighPowerSec = 60, PauseAtStart = 1.5f, PauseAfterResume = 3;
    private const string ReadoutLabel = "FPS";

    private readonly float[] frameTimes = new float[Measured];
    private readonly Queue<float> bannerFrameSec = new();
    private int numFrames;
    private float highPowerSec = HighPowerSec, resumePause = PauseAtStart, bannerTotalSec;
    private bool isHighPowerState = true;

    /// <summary>Whether to show the frame rate on the screen.</summary>
    public bool isEnabled;

    public static TolFPSSubManager? GetInstance() => MetaManager.instance?.GetSubManager<TolFPSSubManager>();

    /// <summary>Whether there is any input, including pointer movement.</summary>
    public static bool IsTouching() => InputState.IsHeld(0) || InputState.Events.Count > 0;

    public override bool IsReadyToInit(MetaManager root, dbPlayer? db) => m_initState == InitState.ReadyToInit;

    public string GetFPS()
    {
        int count = Math.Min(numFrames, Measured);
        float sum = 0;
        for (int i = 0; i < count; i++)
            sum += frameTimes[i];
        return (count / (sum + 0.000001f)).ToString("0.0", CultureInfo.InvariantCulture);
    }

    /// <summary>
    /// Returns the total duration of the measured frames, in seconds: the latest frames with a visible banner, up to
    /// <see cref="BANNER_FPS_EVAL_SEC"/> seconds.
    /// </summary>
    public float GetBannerTotalSec() => bannerTotalSec;

    public int GetBannerFramesCount() => bannerFrameSec.Count;

    public override void OnApplicationResume() => resumePause = PauseAfterResume;

    public override void OnUpdate(MetaManager root, dbPlayer? db)
    {
        base.OnUpdate(root, db);
        frameTimes[numFrames++ % Measured] = Clock.UnscaledDelta;
        highPowerSec = IsTouching() ? HighPowerSec : highPowerSec - Clock.UnscaledDelta;
        bool isWanted = highPowerSec > 0 && (GameHost.Current?.Window.IsFocused ?? true);
        if (isWanted != isHighPowerState)
        {
            isHighPowerState = isWanted;
            GameHost.TargetFrameRate = isWanted ? 0 : LowRate;
        }
        MeasureBanner(root);
    }

    public override void OnUpdateFourFPS(MetaManager root, float deltaTime)
    {
        if (isEnabled)
            DebugUtil.SetLabel(ReadoutLabel, "FPS: " + GetFPS(), isForPlayers: true);
        else
            DebugUtil.RemoveLabel(ReadoutLabel);
    }

    private void MeasureBanner(MetaManager root)
    {
        if (root.isShowPleaseWaitCanvas || (resumePause -= Clock.UnscaledDelta) > 0
            || TolAdsSubManager.instance?.GetBannerAdStatus() != TolAdsSubManager.BannerAdStatus.Showing)
            return;
        bannerFrameSec.Enqueue(Clock.UnscaledDelta);
        bannerTotalSec += Clock.UnscaledDelta;
        while (bannerTotalSec >= BANNER_FPS_EVAL_SEC && bannerFrameSec.TryDequeue(out float oldest))
            bannerTotalSec = bannerFrameSec.Count == 0 ? 0 : bannerTotalSec - oldest;
    }
}
