namespace Tolvane.Merrowdale.View;

/// <summary>
/// Panel in which the player chooses one of a few decorations for a place in the yard. Each can be previewed at the place.
/// </summary>
public class DecorSlotSelectView : GamePanel<YardGame, YardGameView>
{
    public DecorLootChoiceView?[] lootChoiceViews = [];

    public string? DecorSlotId { get; private set; }

    public void Initialize(YardGame game, YardGameView gameView, string decorSlotId, LootChoice[] secondaryChoices)
    {
        DecorSlotId = decorSlotId;
        Bind(game, gameView);
        this.Hook().Call(game, gameView, this, decorSlotId, secondaryChoices);
    }

    public override void OnOpen()
    {
        base.OnOpen();
        this.Hook().Call(Game, GameView, this);
    }

    public override void OnClose()
    {
        this.Hook().Call(Game, GameView, this);
        base.OnClose();
    }

    public override void OnUnload()
    {
        foreach (DecorLootChoiceView? choice in lootChoiceViews)
            choice?.Unload();
        DecorSlotId = null;
        base.OnUnload();
    }
}
