using System.Collections;
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Presents something that was just unlocked. An animation of the ceremony's own moves what is called "Icon".</summary>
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

    /// <summary>Lasts until the ceremony is closed or gone.</summary>
    public IEnumerator WaitForLootGainDone()
    {
        while (this.IsAlive() && IsOpen)
            yield return null;
    }
}
