namespace Tolvane.Merrowdale.View;

/// <summary>Panel in which the player chooses one of three gardeners for a floor.</summary>
public class GardenerLootChoiceSelectView : GamePanel<GardenGame, GardenGameView>
{
    public LootChoiceView[] lootChoiceViews = [];
    public UICostButton? rerollButton;
    public Lantern.Label? placeText;

    public string? FloorId { get; private set; }

    /// <summary>Called with the indices of the chosen gardener and price. Not used by the shipped logic module.</summary>
    public Action<int, int>? onSelected { get; set; }

    public void Initialize(GardenGame game, GardenGameView gameView, string floorId, LootChoice[] choices)
    {
        FloorId = floorId;
        Bind(game, gameView);
        this.Hook().Call(game, gameView, this, floorId, choices);
    }

    public override void OnClose() => this.Hook().Call(Game, GameView, this);

    protected override void Unloading()
    {
        foreach (LootChoiceView? view in lootChoiceViews)
            view?.Unload();
        rerollButton?.Unload();
        onSelected = null;
    }
}
