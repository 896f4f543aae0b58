using Lantern;

namespace Tolvane.UI;

/// <summary>Destroys another object, after a delay or when this component's own object is destroyed.</summary>
public class DestroyObject : Component
{
    public GameObject? objectToDestroy;
    public float delay = -1;

    public void DestroyWithDelay(float seconds) => CallLater(Destroy, seconds);

    public void Destroy() => GameObject.Destroy(objectToDestroy);

    protected override void FirstFrame()
    {
        if (delay >= 0)
            DestroyWithDelay(delay);
    }

    protected override void Destroyed()
    {
        if (objectToDestroy != GameObject)
            Destroy();
    }
}
