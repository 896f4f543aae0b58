using Tolvane.Merrowdale.Core;
using Tolvane.Merrowdale.Festival;

namespace Tolvane.Merrowdale.AI;

public static class FestivalHouseAISubControllerExt
{
    public static void OnFirstUpdate(FestivalHouseAISubController feature, HouseLogicContext context) => OnUpdateFourFPS(feature, context, 0);

    public static void OnUpdateFourFPS(FestivalHouseAISubController feature, HouseLogicContext context, float deltaTime)
    {
        HouseGame game = context.Game;
        FestivalLife.Instance.Follow(game, context.View);
        if (Festivals.Running(game) != null)
        {
            FestivalGuest.Refill(game);
            FestivalBear.Follow(game);
        }
        if (!Festivals.IsKnown(game) || GameModes.instance?.gardenGameAI?.context is not { } garden)
            return;
        FestivalBear.Stand(garden);
        FestivalGuest.Visit(garden, deltaTime);
        FestivalTokens.Fall(garden, deltaTime);
    }
}
