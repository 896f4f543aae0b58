namespace Tolvane.Merrowdale.Model;

/// <summary>The garden of an event, whose gardeners come as cards.</summary>
public class LTEGardenGame : GardenGame
{
    public GameEvent<ModelEventLTECardCountChangedData> ModelEventLTECardCountChanged;

    public LTEGardenSaveGame? lteGardenSaveGame => gardenSaveGame as LTEGardenSaveGame;

    public LTECardsManager lteCardsManager => lteGardenSaveGame!.cardsManager;
}
