using Lantern;

namespace Tolvane.UI;

/// <summary>Raises events when its object starts, is activated and is deactivated.</summary>
public class GameObjectTrigger : Component
{
    public readonly Signal onStart = new(), onEnable = new(), onDisable = new();

    protected override void FirstFrame() => onStart.Invoke();

    protected override void Activated() => onEnable.Invoke();

    protected override void Deactivated() => onDisable.Invoke();
}
