using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Panel that lists the perks on sale for the garden's floors, the cheapest first.</summary>
public class UIGardenPerksView : GamePanel<GardenGame, GardenGameView>
{
    public UIGardenPerksScroller? scroller;
    public Lantern.Label? emptyText;

    /// <summary>Pool of the player's keepsakes, which are permanent perks from finished gardens.</summary>
    public UIObjectPool? keepsakes;

    /// <summary>Floors whose perks were bought while the panel was open.</summary>
    public List<string>? PerkLvledUpFloorIds { get; set; }

    public void Initialize(GardenGame game, GardenGameView gameView)
    {
        Bind(game, gameView);
        this.Hook().Call(game, gameView, this);
    }

    public override void OnClose() => this.Hook().Call(Game, GameView, this);

    protected override void Unloading()
    {
        scroller?.Unload();
        keepsakes?.ReleaseAll();
        PerkLvledUpFloorIds?.Clear();
    }
}
