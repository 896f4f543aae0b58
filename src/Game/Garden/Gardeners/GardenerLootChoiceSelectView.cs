namespace Tolvane.Merrowdale.View;

/// <summary>Three bears at the door of a floor: pick one.</summary>
public class GardenerLootChoiceSelectView : GamePanel<GardenGame, GardenGameView>
{
    public LootChoiceView[] lootChoiceViews = [];
    public UICostButton? rerollButton;
    public Lantern.Label? placeText;

    public string? FloorId { get; private set; }

    /// <summary>For the rules: nothing runs it by itself.</summary>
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
