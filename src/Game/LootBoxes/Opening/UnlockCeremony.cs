using System.Collections;
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Presents something new.</summary>
public class UnlockCeremony : UIOverlay
{
    public Animator? anim;

    /// <summary>What the icon is drawn with.</summary>
    public Material? iconMaterial;

    public void Initialize(BaseGame game, BaseGameView gameView)
    {
        OnInitialize(game, gameView);
        InitIcon(GetIcon());
    }

    /// <summary>Waits until the player has seen enough.</summary>
    public IEnumerator WaitForLootGainDone()
    {
        while (this.IsAlive() && IsOpen)
            yield return null;
    }

    public virtual void OnInitialize(BaseGame game, BaseGameView gameView) { }

    public virtual GameObject? GetIcon() => null;

    /// <summary>The animation moves the icon by its name, from the beginning.</summary>
    protected void InitIcon(GameObject? iconObj)
    {
        if (iconObj == null)
            return;
        iconObj.Name = "Icon";
        if (iconObj.GetComponent<Graphic>() != null)
            (iconObj.GetComponent<UIColorOverride>() ?? iconObj.AddComponent<UIColorOverride>()).material = iconMaterial;
        anim?.Rebind();
    }
}

/// <summary>Presents a piece of gear.</summary>
public class GearUnlockCeremony : UnlockCeremony
{
    public UIGearInfo? gearinfo;

    private long gearId_;

    public void Initialize(BaseGame game, BaseGameView gameView, long gearId)
    {
        gearId_ = gearId;
        Initialize(game, gameView);
    }

    public override void OnInitialize(BaseGame game, BaseGameView gameView) => gearinfo?.Initialize(game, gameView, gearId_);

    public override void OnUnload()
    {
        gearinfo?.Unload();
        base.OnUnload();
    }
}
