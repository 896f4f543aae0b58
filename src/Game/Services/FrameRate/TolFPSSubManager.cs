using System.Globalization;
using Lantern;

namespace Tolvane;

/// <summary>
/// Chooses the frame rate and measures it: all that the screen can show while somebody looks, half of that while the window is
/// behind others. The garden goes on either way.
/// </summary>
public class TolFPSSubManager : MetaSubManager
{
    private const int Measured = 30, LowRate = 30;
    private const string ReadoutLabel = "FPS";

    private readonly float[] frameTimes = new float[Measured];
    private int numFrames;
    private bool isHighPowerState = true;

    /// <summary>Shows the rate on the screen of a development build.</summary>
    public bool isEnabled;

    public static TolFPSSubManager? GetInstance() => MetaManager.instance?.GetSubManager<TolFPSSubManager>();

    public static bool IsTouching() => InputState.IsHeld(0);

    public override bool IsReadyToInit(MetaManager root, dbPlayer? db) => m_initState == InitState.ReadyToInit;

    public string GetFPS()
    {
        int count = Math.Min(numFrames, Measured);
        float sum = 0;
        for (int i = 0; i < count; i++)
            sum += frameTimes[i];
        return (count / (sum + 0.000001f)).ToString("0.0", CultureInfo.InvariantCulture);
    }

    public override void OnUpdate(MetaManager root, dbPlayer? db)
    {
        base.OnUpdate(root, db);
        frameTimes[numFrames++ % Measured] = Clock.UnscaledDelta;
        bool isWanted = GameHost.Current?.Window.IsFocused ?? true;
        if (isWanted == isHighPowerState)
            return;
        isHighPowerState = isWanted;
        GameHost.TargetFrameRate = isWanted ? 0 : LowRate;
    }

    public override void OnUpdateFourFPS(MetaManager root, float deltaTime)
    {
        if (isEnabled)
            DebugUtil.SetLabel(ReadoutLabel, "FPS: " + GetFPS());
        else
            DebugUtil.RemoveLabel(ReadoutLabel);
    }
}
