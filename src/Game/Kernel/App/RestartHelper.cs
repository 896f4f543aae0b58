using System.Collections;
using Lantern;

namespace Tolvane;

/// <summary>
/// Restarts the game inside the running program: destroys the application root, whose services save first, drops pending backend calls and
/// loads the start scene again.
/// </summary>
public class RestartHelper : Component
{
    public static int numTimesRestarted { get; private set; }

    public static bool isRestarting { get; private set; }

    /// <summary>Called during a restart, before the start scene is loaded. Cleared after each restart.</summary>
    public static Action? onRestart;

    protected override void FirstFrame()
    {
        numTimesRestarted++;
        Scenes.Keep(GameObject);
        StartRoutine(Restart());
    }

    protected override void Destroyed() => onRestart = null;

    private IEnumerator Restart()
    {
        isRestarting = true;
        TolCrashlytics.SetReportingSuppressed(true);
        yield return null;
        TolDebug.Log("[RestartHelper] Restarting...");
        foreach (GameObject root in Scenes.FindByTag("MetaManager"))
            GameObject.Destroy(root);
        TolRestAPI.ForgetCalls();
        Tween.StopAll();
        yield return null;
        onRestart?.Invoke();
        yield return Scenes.Load("Start");
        // During the restart, drawing was paused to keep the last picture on the screen. Now the loading screen can be drawn.
        isRestarting = GameHost.IsDrawingPaused = false;
        TolCrashlytics.SetReportingSuppressed(false);
        GameObject.Destroy(GameObject);
    }
}
