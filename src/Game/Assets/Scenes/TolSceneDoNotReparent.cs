using Lantern;

namespace Tolvane;

/// <summary>Marks what stands by itself in its scene and is not switched with the rest.</summary>
public class TolSceneDoNotReparent : Component;
