using Tolvane.Merrowdale.Events;
using Tolvane.Merrowdale.View;

namespace Tolvane.Merrowdale.Pets;

/// <summary>
/// Burdock, who trains pets and brings the pet tower. The player can climb it about once a day, until the week's visits are used up.
/// Burdock is in the lounge only when the tower can be climbed.
/// </summary>
internal static class PetTrainer
{
    private const string Burdock = "BurdockPetTrainerUnitTemplate";
    private const long BetweenVisitsSec = 20 * 3600;

    internal static int VisitsLeft(BaseGame game) => game.petEventManager.specialGuestManager.charges;

    internal static TimeSpan UntilNext(BaseGame game) =>
        TimeSpan.FromSeconds(Math.Max(0, game.petEventManager.specialGuestManager.chargeCDStartAt + BetweenVisitsSec - ServerTime.Unix));

    internal static bool IsHere(GardenGame game) =>
        PetRaising.Running(game) != null && (PetTower.IsClimbing(game) || VisitsLeft(game) > 0 && UntilNext(game) == TimeSpan.Zero);

    internal static void Follow(GardenLogicContext context)
    {
        GardenGame game = context.Game;
        Unit? unit = game.GetUnit(game.GetUnitIdByTemplateId(Burdock));
        if (IsHere(game) == (unit != null))
            return;
        if (unit == null)
            Arrivals.VisitInTurn(context, Burdock)?.SetUnitState(PetTower.TrainerState(game));
        else
            Arrivals.SendAway(context, unit);
    }

    internal static void ShowState(GardenGame game) =>
        game.GetUnit(game.GetUnitIdByTemplateId(Burdock))?.SetUnitState(PetTower.TrainerState(game));

    /// <summary>
    /// Opens the pet tower: continues an unfinished climb, or begins a new one, which uses up one of the trainer's visits.
    /// </summary>
    internal static void Open(GardenGame game, GardenGameView gameView)
    {
        if (!IsHere(game))
            return;
        if (!PetTower.IsClimbing(game))
            TakeVisit(game);
        PetTower.Open(game, gameView);
    }

    internal static void TakeVisit(GardenGame game)
    {
        game.petEventManager.specialGuestManager.charges--;
        game.petEventManager.specialGuestManager.chargeCDStartAt = ServerTime.Unix;
    }
}
