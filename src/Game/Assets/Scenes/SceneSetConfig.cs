namespace Tolvane;

/// <summary>
/// One scene of a set. If isEnabled is false, its root object is deactivated. An optional scene isn't loaded for the set, only kept if it
/// is already loaded and memory isn't low.
/// </summary>
public sealed record SceneConfig(string name, bool isEnabled, bool isOptional = false);

/// <summary>The scenes that are loaded together for one state of the game.</summary>
public sealed record SceneSetConfig(string activeSceneName, SceneConfig[] sceneConfigArray, Func<bool>? conditionPreLoad = null,
    Func<bool>? conditionPostLoad = null)
{
    private static readonly Dictionary<TolScene, SceneSetConfig> sets = Enum.GetValues<TolScene>().Where(s => s != TolScene.Invalid)
        .ToDictionary(s => s, Of);

    public static SceneSetConfig? For(TolScene scene) => sets.GetValueOrDefault(scene);

    /// <summary>
    /// Returns the set for a scene. "Empty" is part of every set, because one scene must stay loaded while the others change.
    /// </summary>
    private static SceneSetConfig Of(TolScene scene) =>
        new(scene.ToString(), [new SceneConfig(scene.ToString(), isEnabled: true), new SceneConfig("Empty", isEnabled: false)]);
}
