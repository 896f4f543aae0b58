using System.Collections;
using Lantern;

namespace Tolvane.Merrowdale.Core;

/// <summary>Removes the finished garden while the loading screen is shown. Then the main scene opens the next one.</summary>
public class RenovationGameManager : Component
{
    private const string LoadLock = "Renovation";
    private const float Seconds = 2.5f;

    public IEnumerator Renovate()
    {
        TolSceneManager scenes = TolSceneManager.instance!;
        scenes.LoadingStart(LoadLock);
        for (float timePassed = Clock.Delta; timePassed <= Seconds; timePassed += Clock.Delta)
            yield return null;
        scenes.SetTolScene(TolScene.Main, allowSceneActivation: true);
        scenes.LoadingEnd(LoadLock);
    }

    protected override void FirstFrame()
    {
        if (MetaManager.instance?.GetSubManager<PlayerDataSubManager>()?.GetDbPlayer() is { } db)
            db.playerData.gardenSave = null;
        StartRoutine(Renovate());
    }
}

/// <summary>Runs the scene in which the player moves to another yard. The rules control it.</summary>
public class YardPrestigeGameManager : Component
{
    protected override void FirstFrame() => this.Hook("OnStart").Call(this);
}
