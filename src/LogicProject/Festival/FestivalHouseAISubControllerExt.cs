using Tolvane.Merrowdale.Core;
using Tolvane.Merrowdale.Festival;
using Tolvane.Merrowdale.View;

namespace Tolvane.Merrowdale.AI;

public static class FestivalHouseAISubControllerExt
{
    public static void OnFirstUpdate(FestivalHouseAISubController feature, HouseLogicContext context) => OnUpdateFourFPS(feature, context, 0);

    /// <summary>One festival follows the other, and between them the last tokens can be spent.</summary>
    public static void OnUpdateFourFPS(FestivalHouseAISubController feature, HouseLogicContext context, float deltaTime)
    {
        HouseGame game = context.Game;
        if (!Festivals.IsKnown(game))
            return;
        if (context.View != null && Festivals.IsLastChance(game))
        {
            if (Panel.IsScreenFree)
                UIFestivalEventViewExt.Open(context, isLastChance: true);
            return;
        }
        if (FestivalDef.GetActive() is not { } festival)
            return;
        if (game.festivalManager.eventId != festival.id)
            Festivals.Begin(game, festival);
        FestivalGuest.Refill(game);
        FestivalBear.Follow(game);
        if (CoreGameManager.instance?.gardenGameAI?.context is not { } garden)
            return;
        FestivalBear.Stand(garden);
        FestivalGuest.Visit(garden, deltaTime);
        FestivalTokens.Fall(garden, deltaTime);
    }
}
