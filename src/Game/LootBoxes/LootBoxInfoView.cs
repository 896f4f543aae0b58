/*
 * Shows what a loot box may contain. Initialize stores the id and binds the game before it calls
 * the hook that gets the panel, and OnUnload lets go of the widgets before the base panel unloads.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Panel with the possible contents of a loot box.</summary>
public class LootBoxInfoView : GamePanel<BaseGame, BaseGameView>
{
    public UIAnchor? anchorIcon;
    public Label? nameText, itemCountText;
    public UIObjectPool? gearViewPool, outfitViewPool, decorPool;
    public GameObject? featuredPanel;
    public FeaturedOutfitScroller? outfitScroller;
    public UIButton? chancesButton;

    public string? LootboxTemplateId { get; private set; }

    public void Initialize(BaseGame game, BaseGameView gameView, string lootboxTemplateId)
    {
        // Set before the hook runs, so code that gets only the panel can read the id.
        LootboxTemplateId = lootboxTemplateId;
        Bind(game, gameView);
        this.Hook().Call(game, gameView, this, lootboxTemplateId);
    }

    public override void OnUnload()
    {
        anchorIcon?.Unload();
        // Pooled views go back to their pools instead of being unloaded one by one.
        gearViewPool?.ReleaseAll();
        outfitViewPool?.ReleaseAll();
        decorPool?.ReleaseAll();
        outfitScroller?.Unload();
        base.OnUnload();
    }
}
