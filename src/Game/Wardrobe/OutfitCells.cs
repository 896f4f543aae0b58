/*
 * Provides list cells for outfits and pets over a shared base that keeps the template id and
 * reports clicks. Initialize stores the data and then calls OnInitialize, where a subclass fills
 * itself through a hook; Refresh runs a second hook for later changes. Unloading goes from the
 * subclass's info to the base, which clears everything, the click callback included.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Something to wear in a list.</summary>
public abstract class OutfitCellBase : EnhancedGridCell
{
    public UIButton? button;
    public GameObject? equippedPanel;
    public UIAvatarIcon? equippedAvatarIcon;
    public Action<string>? onClick;

    public string? TemplateId { get; private set; }

    public BaseGame? Game { get; private set; }

    public BaseGameView? GameView { get; private set; }

    public void Initialize(BaseGame game, BaseGameView? gameView, string templateId)
    {
        (Game, GameView, TemplateId) = (game, gameView, templateId);
        OnInitialize();
    }

    public virtual void OnInitialize() { }

    public override void OnUnload()
    {
        equippedAvatarIcon?.Unload();
        (onClick, TemplateId, Game, GameView) = (null, null, null, null);
        base.OnUnload();
    }

    /// <summary>
    /// Added and removed with activation, so an inactive cell does not react to its button.
    /// </summary>
    protected override void Activated() => button?.onClick.AddListener(OnButtonClick);

    protected override void Deactivated() => button?.onClick.RemoveListener(OnButtonClick);

    private void OnButtonClick()
    {
        // Guards against a press on a cell that holds no item, before Initialize or after
        // unloading.
        if (TemplateId != null)
            onClick?.Invoke(TemplateId);
    }
}

public class OutfitCell : OutfitCellBase
{
    public CanvasGroup? lockedPanel;
    public UIOutfitInfo? outfitInfo;

    public override void OnInitialize() => this.Hook().Call(Game, GameView, this);

    public override void Refresh()
    {
        // The base refresh comes first, so the hook has the last word on how the cell looks.
        base.Refresh();
        this.Hook().Call(Game, GameView, this);
    }

    public override void OnUnload()
    {
        outfitInfo?.Unload();
        base.OnUnload();
    }
}

public class OutfitPetCell : OutfitCellBase
{
    public UIPetInfo? petInfo;

    public override void OnInitialize() => this.Hook().Call(Game, GameView, this);

    public override void Refresh()
    {
        base.Refresh();
        this.Hook().Call(Game, GameView, this);
    }

    public override void OnUnload()
    {
        // The pet info goes first, while the cell still has its game and id.
        petInfo?.Unload();
        base.OnUnload();
    }
}
