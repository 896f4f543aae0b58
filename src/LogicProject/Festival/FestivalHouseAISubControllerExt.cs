using Tolvane.Merrowdale.Festival;

namespace Tolvane.Merrowdale.AI;

public static class FestivalHouseAISubControllerExt
{
    public static void OnFirstUpdate(FestivalHouseAISubController feature, HouseLogicContext context) => OnUpdateFourFPS(feature, context, 0);

    /// <summary>One festival follows the other; money that was left over stays with the old one.</summary>
    public static void OnUpdateFourFPS(FestivalHouseAISubController feature, HouseLogicContext context, float deltaTime)
    {
        if (!Festivals.IsKnown(context.Game) || FestivalDef.GetActive() is not { } festival)
            return;
        if (context.Game.festivalManager.eventId != festival.id)
            Festivals.Begin(context.Game, festival);
        Festivals.RefillGuest(context.Game);
    }
}
