/*
 * Fills the hints about sources of biscuits from the current game state, and opens the trainer's
 * tower or says that he is away.
 */
using Tolvane.Merrowdale.Pets;

namespace Tolvane.Merrowdale.View;

/// <summary>
/// The part of the young pet's panel that shows when Granny's biscuits, Burdock's pet tower and the balloons with biscuits are available.
/// </summary>
internal static class PetHelp
{
    internal static void Show(GardenGame game, UIPetIncubatorView view)
    {
        UIPetGrandmaView granny = view.grandmaView!;
        bool isBaked = PetGranny.IsReady(game);
        granny.uiCollectPanel!.SetActive(isBaked);
        // A grown pet with no plate ready shows neither panel.
        granny.uiLockedPanel!.SetActive(!isBaked && !PetRaising.IsGrown(game));
        granny.embroidery!.SetActive(!isBaked);
        granny.lockedText!.Text = TimeUtil.GetTimeSpanStringShort(PetGranny.UntilReady(game));
        view.trainerTitleText!.Text = new StringParamLoc("Tower/Title");
        // Presence is tested first because starting a climb already uses up a visit: during the
        // week's last climb no visits are left, yet the trainer is still here.
        view.trainerValueText!.Text = PetTrainer.IsHere(game) ? ScriptLocalization.PetEvent.TrainerHere
            : PetTrainer.VisitsLeft(game) == 0 ? ScriptLocalization.PetEvent.TrainerDone
            : new StringParamLoc("PetEvent/TrainerIn", TimeUtil.GetTimeSpanStringShort(PetTrainer.UntilNext(game)));
        PetEventManager state = game.petEventManager;
        view.cratesValueText!.Text = state.GetFloorCrateCharges() is > 0 and var left ? new StringParamLoc("PetEvent/CratesLeft", left)
            : new StringParamLoc("PetEvent/CratesIn", WaitTime.Until(state.GetFloorCrateRefreshAt()));
    }

    internal static void VisitTrainer(GardenGame game, GardenGameView gameView)
    {
        // PetTrainer.Open does nothing while the trainer is away, so the check here is what gives
        // the player an answer.
        if (PetTrainer.IsHere(game))
            PetTrainer.Open(game, gameView);
        else
            Panel.Say("PetEvent/TrainerAway");
    }
}
