using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>A prop that a floor shows from a certain level or perk on.</summary>
public class PropView : GardenObjectView
{
    /// <summary>Anchors for the prop's sprites. Not used by the shipped logic module.</summary>
    [MayBeMissing] public List<Anchor> anchorPropSprites = [];

    public GardenGame? Game { get; private set; }

    public GardenGameView? GameView { get; private set; }

    public bool IsDisplayed { get; set; }

    public void Initialize(GardenGame game, GardenGameView gameView, FloorView floorView, bool isDisplay)
    {
        (Game, GameView) = (game, gameView);
        this.Hook().Call(game, gameView, this, isDisplay);
        OnInitialize(floorView, null);
    }

    public override void OnUnload()
    {
        foreach (Anchor place in anchorPropSprites.Live())
            place.Unload();
        (Game, GameView) = (null, null);
    }
}
