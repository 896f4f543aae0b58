using System.Collections;
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>
/// Panel that presents something newly unlocked. The object from <see cref="GetIcon"/> is renamed to "Icon", the name by which the panel's
/// animation finds it.
/// </summary>
public class UnlockCeremony : UIOverlay
{
    public Animator? anim;
    public Material? iconMaterial;

    public void Initialize(BaseGame game, BaseGameView gameView)
    {
        OnInitialize(game, gameView);
        InitIcon(GetIcon());
    }

    public virtual void OnInitialize(BaseGame game, BaseGameView gameView) { }

    public virtual GameObject? GetIcon() => null;

    public void InitIcon(GameObject? iconObj)
    {
        if (iconObj == null)
            return;
        iconObj.Name = "Icon";
        if (iconObj.GetComponent<Graphic>() != null)
            (iconObj.GetComponent<UIColorOverride>() ?? iconObj.AddComponent<UIColorOverride>()).material = iconMaterial;
        anim?.Rebind();
    }

    /// <summary>Coroutine that ends once the panel is closed or destroyed. There is no loot animation to wait for.</summary>
    public IEnumerator WaitForLootGainDone()
    {
        while (this.IsAlive() && IsOpen)
            yield return null;
    }
}
