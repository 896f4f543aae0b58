using Tolvane.Merrowdale.Core;
using Tolvane.Merrowdale.Festival;

namespace Tolvane.Merrowdale.AI;

public static class FestivalHouseAISubControllerExt
{
    public static void OnFirstUpdate(FestivalHouseAISubController feature, HouseLogicContext context) =>
        OnUpdateFourFPS(feature, context, 0);

    public static void OnUpdateFourFPS(FestivalHouseAISubController feature, HouseLogicContext context, float deltaTime)
    {
        HouseGame game = context.Game;
        // Call this first: when the next festival begins, it removes the costumes of the last one.
        Skins.Follow(game);
        FestivalLife.Instance.Follow(game, context.View);
        if (Festivals.Running(game) != null)
        {
            FestivalGuest.Refill(game);
            FestivalBear.Follow(game);
        }
        // The festival takes place in the main garden, not in the garden of a race.
        if (!Festivals.IsKnown(game) || GameModes.instance?.gardenGameAI.context is not { Game: not LTEGardenGame } garden)
            return;
        FestivalBear.Stand(garden);
        FestivalGuest.Visit(garden, deltaTime);
        FestivalTokens.Fall(garden, deltaTime);
    }
}
