using System.Collections;
using Lantern;

namespace Tolvane;

/// <summary>
/// Starts the game anew inside the running program: the old root goes, its services save and say goodbye, calls under way are
/// forgotten, and the first scene builds everything again.
/// </summary>
public class RestartHelper : Component
{
    public static int numTimesRestarted { get; private set; }

    public static bool isRestarting { get; private set; }

    /// <summary>Told just before the game begins anew; each restart forgets who asked.</summary>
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
        // The loading screen stands.
        isRestarting = GameHost.KeepsPicture = false;
        TolCrashlytics.SetReportingSuppressed(false);
        GameObject.Destroy(GameObject);
    }
}
