/*
 * Fills the chest opening pages for the different kinds of item. The base page's Initialize stores
 * Game, GameView and Chest and then calls OnInitialize, where a page hands them to its info
 * widget, to a hook, or to both. On unload a page releases its own widgets first and calls the
 * base last, which sets Game and GameView to null.
 */
using Lantern;

namespace Tolvane.Merrowdale.View;

public class UIChestOpeningItemPageResource : UIChestOpeningItemPage
{
    public UIResourceInfo? resourceInfo;

    /// <summary>
    /// Chest is set by the base Initialize just before this call; calling it on its own, without a
    /// chest, would fail once resourceInfo is set.
    /// </summary>
    public override void OnInitialize() => resourceInfo?.Initialize(Game!, Chest!.specType, Chest.dropCount);

    public override void OnUnload()
    {
        resourceInfo?.Unload();
        base.OnUnload();
    }
}

public class UIChestOpeningItemPageBattlePass : UIChestOpeningItemPage
{
    public Label? nameText, descText;

    public override void OnInitialize() => this.Hook().Call(Game, GameView, this);
}

public class UIChestOpeningItemPagePerk : UIChestOpeningItemPage
{
    public Label? perkDesc;
    public TolAssetSpriteRenderer? perkIcon;

    public override void OnInitialize() => this.Hook().Call(Game, GameView, this);

    public override void OnUnload()
    {
        perkIcon?.Unload();
        base.OnUnload();
    }
}

public class UIChestOpeningItemPageSkin : UIChestOpeningItemPage
{
    public UISkinInfo? skinInfo;

    /// <summary>
    /// A skin needs a dropType, while the unit and furniture pages pass theirs on even when it is
    /// null.
    /// </summary>
    public override void OnInitialize() => skinInfo?.Initialize(Game!, GameView, Chest!.dropType!);

    public override void OnUnload()
    {
        skinInfo?.Unload();
        base.OnUnload();
    }
}

public class UIChestOpeningItemPageUnit : UIChestOpeningItemPage
{
    public UIUnitInfo? unitInfo;

    public override void OnInitialize() => unitInfo?.Initialize(Game!, GameView, Chest!.dropType);

    public override void OnUnload()
    {
        unitInfo?.Unload();
        base.OnUnload();
    }
}

/// <summary>Clothes: the pieces fill a bar before the page goes on.</summary>
public class UIChestOpeningItemPageOutfit : UIChestOpeningItemPage
{
    public UIOutfitInfo? outfitInfo;
    public UIOutfitInfoLevel? levelInfo;

    /// <summary>
    /// Reset on unload, so that a page used again doesn't start out as still playing.
    /// </summary>
    public bool IsAnimPlaying { get; set; }

    /// <summary>
    /// The hook is asked only once the base check passes, that is, when the animator is in a state
    /// tagged IsCanNext or there is no animator. Either check can hold the page back, and
    /// WaitForAnimation repeats them frame by frame while an animator is set.
    /// </summary>
    public override bool IsCanGoToNextAnimation() => base.IsCanGoToNextAnimation() && this.Hook().Ask(true, Game, GameView, this);

    /// <summary>
    /// Runs before the base sets LootStartCount for this chest, so the new count isn't available
    /// yet.
    /// </summary>
    public override void OnInitialize() => this.Hook().Call(Game, GameView, this);

    public override void OnScreenButtonClick() => this.Hook().Call(Game, GameView, this);

    public override void OnUnload()
    {
        outfitInfo?.Unload();
        levelInfo?.Unload();
        IsAnimPlaying = false;
        // Stopped before the base clears Game and GameView, so no routine of this page goes on
        // without them.
        StopAllRoutines();
        base.OnUnload();
    }
}

public class UIChestOpeningItemPageEquipment : UIChestOpeningItemPage
{
    public UIGearInfo? gearInfo;

    /// <summary>
    /// Gear is described by dropLvl here, not by dropType.
    /// </summary>
    public override void OnInitialize() => gearInfo?.Initialize(Game!, GameView, Chest!.dropLvl);

    public override void OnUnload()
    {
        gearInfo?.Unload();
        base.OnUnload();
    }
}

public class UIChestOpeningItemPageHouseDecor : UIChestOpeningItemPage
{
    public UIHouseDecorInfo? houseDecorInfo;
    public Label? headerText;

    public override void OnInitialize()
    {
        // The widget is filled first, so the hook that follows works on a page that already shows
        // its item.
        houseDecorInfo?.Initialize(Game!, GameView, Chest!.dropType);
        this.Hook().Call(Game, GameView, this);
    }

    public override void OnUnload()
    {
        houseDecorInfo?.Unload();
        base.OnUnload();
    }
}
