/*
 * Moves the game from the loaded scenes to those of one set. The constructor sorts the scenes into
 * lists and starts Run as a routine on the host, which unloads, waits for conditionPreLoad and
 * then loads one scene after another. Run and SetAllowSceneActivationTrue both end in CheckDone,
 * which sets up the scenes and reports through the callback once.
 */
using System.Collections;
using Lantern;
using Tolvane.AssetBundle;

namespace Tolvane;

/// <summary>
/// Changes from one scene set to another: unloads scenes that the new set doesn't contain, loads missing ones, and activates them once
/// <see cref="allowSceneActivation"/> is true.
/// </summary>
public sealed class SceneSetTransition
{
    private readonly SceneSetConfig sceneSetConfig;
    private readonly Action<bool> callback;
    private readonly List<Scene> scenesToUnload = [];
    private readonly List<SceneConfig> scenesToLoad = [];
    private readonly List<SceneConfig> scenesToKeep = [];
    private readonly List<SceneLoad> asyncOperationList = [];
    private bool hasIssuedLoads;

    /// <summary>Starts the change to a scene set. The callback's argument tells whether all scenes of the set were loaded.</summary>
    public SceneSetTransition(SceneSetConfig sceneSetConfig, Action<bool> callback, bool allowSceneActivation, Component host)
    {
        this.sceneSetConfig = sceneSetConfig;
        this.callback = callback;
        this.allowSceneActivation = allowSceneActivation;
        foreach (Scene scene in Scenes.All)
            if (!sceneSetConfig.sceneConfigArray.Any(c => c.name == scene.Name && !(c.isOptional && TolAssetBundle.IsLowMemory())))
                scenesToUnload.Add(scene);
        // An optional scene that isn't loaded goes into neither list, so its absence doesn't count
        // as a failure.
        foreach (SceneConfig config in sceneSetConfig.sceneConfigArray)
        {
            if (Scenes.Find(config.name) != null)
                scenesToKeep.Add(config);
            else if (!config.isOptional)
                scenesToLoad.Add(config);
        }
        host.StartRoutine(Run());
    }

    public bool allowSceneActivation { get; private set; }

    public bool isDone { get; private set; }

    public void SetAllowSceneActivationTrue()
    {
        // Set before the loop, because loads that Run starts later take their permission from this
        // property.
        allowSceneActivation = true;
        foreach (SceneLoad load in asyncOperationList)
            load.AllowActivation = true;
        CheckDone();
    }

    private IEnumerator Run()
    {
        // Unloads up front only if a scene of the set stays or nothing is to be loaded. Otherwise
        // the first load below isn't additive and takes the place of the old scenes.
        if (scenesToUnload.Count > 0 && (scenesToKeep.Count > 0 || scenesToLoad.Count == 0))
            foreach (Scene scene in scenesToUnload)
                Scenes.Unload(scene);
        while (sceneSetConfig.conditionPreLoad?.Invoke() == false)
            yield return null;
        for (int i = 0; i < scenesToLoad.Count; i++)
        {
            SceneLoad load = Scenes.Load(scenesToLoad[i].name, isAdditive: i > 0 || scenesToKeep.Count > 0);
            load.AllowActivation = allowSceneActivation;
            asyncOperationList.Add(load);
            yield return load;
        }
        // Until now the list may be empty or incomplete, and CheckDone would take that for
        // finished if activation were allowed early.
        hasIssuedLoads = true;
        yield return null;
        while (sceneSetConfig.conditionPostLoad?.Invoke() == false)
            yield return null;
        while (!allowSceneActivation)
            yield return null;
        CheckDone();
    }

    private void CheckDone()
    {
        // Two callers can get here, so isDone keeps the callback from running twice.
        if (isDone || !hasIssuedLoads || asyncOperationList.Exists(static l => !l.IsDone))
            return;
        isDone = true;
        foreach (SceneConfig config in sceneSetConfig.sceneConfigArray)
            if (Scenes.Find(config.name) is { } scene)
                TolSceneManager.ConfigureSceneRoot(scene, config.isEnabled);
        if (Scenes.Find(sceneSetConfig.activeSceneName) is { } active)
            Scenes.Active = active;
        // Comes last, so the callback finds the roots configured and the active scene chosen. With
        // nothing to load, the result is true.
        callback(!asyncOperationList.Exists(static l => l.HasFailed));
    }
}
