using Lantern;

namespace Tolvane;

/// <summary>Marks an object that stays at the root of its scene, so that it isn't deactivated with the scene's other objects.</summary>
public class TolSceneDoNotReparent : Component;
