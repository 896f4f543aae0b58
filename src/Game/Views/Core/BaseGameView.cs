using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>The view of a mode.</summary>
public abstract class BaseGameView : Component;
