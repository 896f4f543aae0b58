using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>
/// Counter beside an offer in the store. It shows how many of the offered item the player already has, not the price. When the player gets
/// more, icons of the item fly here.
/// </summary>
public class StoreItemPriceFlyUpReciever : LootFlyUpReceiver
{
    public Label? Label;

    public BaseGame? Game { get; private set; }

    public BaseGameView? GameView { get; private set; }

    public LootChest? Loot { get; private set; }

    public void Initialize(BaseGame? game, BaseGameView? gameView, LootChest? loot)
    {
        if (game == null || gameView == null)
            return;
        (Game, GameView, Loot) = (game, gameView, loot);
        Label ??= GetComponent<Label>();
        game.ModelEventResourceUpdated.Subscribe(OnModelEventResourceUpdated);
        this.Hook().Call(game, gameView, this, loot);
    }

    protected override void Destroyed()
    {
        if (Game == null)
            return;
        this.Hook("OnDestroy").Call(Game, GameView, this, Loot);
        Game.ModelEventResourceUpdated.Unsubscribe(OnModelEventResourceUpdated);
    }

    /// <summary>Updates the counter. The rule gets <see cref="Loot"/> as its last argument instead of the event's data.</summary>
    private void OnModelEventResourceUpdated(ModelEventResourceUpdatedData data) => this.Hook().Call(Game, GameView, this, Loot);
}
