namespace Tolvane.Merrowdale.View;

/// <summary>
/// The page for shards of an outfit. The next page can follow once the animation of the progress bar for the shards has ended.
/// </summary>
public class UIChestOpeningItemPageOutfit : UIChestOpeningItemPage
{
    public UIOutfitInfo? outfitInfo;
    public UIOutfitInfoLevel? levelInfo;

    public bool IsAnimPlaying { get; set; }

    public override bool IsCanGoToNextAnimation() => base.IsCanGoToNextAnimation() && this.Hook().Ask(true, Game, GameView, this);

    public override void OnInitialize() => this.Hook().Call(Game, GameView, this);

    public override void OnScreenButtonClick() => this.Hook().Call(Game, GameView, this);

    public override void OnUnload()
    {
        outfitInfo?.Unload();
        levelInfo?.Unload();
        IsAnimPlaying = false;
        StopAllRoutines();
        base.OnUnload();
    }
}

public class UIChestOpeningItemPageEquipment : UIChestOpeningItemPage
{
    public UIGearInfo? gearInfo;

    public override void OnInitialize() => gearInfo?.Initialize(Game!, GameView, Chest!.dropLvl);

    public override void OnUnload()
    {
        gearInfo?.Unload();
        base.OnUnload();
    }
}
