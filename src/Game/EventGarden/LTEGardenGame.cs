namespace Tolvane.Merrowdale.Model;

/// <summary>The model of an event's garden, whose gardeners are collected as cards.</summary>
public class LTEGardenGame : GardenGame
{
    public GameEvent<ModelEventLTECardCountChangedData> ModelEventLTECardCountChanged;

    public LTEGardenSaveGame? lteGardenSaveGame => gardenSaveGame as LTEGardenSaveGame;

    public LTECardsManager lteCardsManager => lteGardenSaveGame!.cardsManager;
}
