/*
 * Lets the player preview the options for one growth step of the event pet and buy one of them.
 * Open raises the evolve request, wires the callbacks and has Initialize fill the texts, prices
 * and options. Each tap goes through Try, which stores SelectedOption, and the select button hands
 * that index to PetGrowth.Buy. Results return as model events: a changed choice plays the reveal,
 * and a reroll fills the options again.
 */
using Lantern;
using Tolvane.Merrowdale.Core;
using Tolvane.Merrowdale.Pets;

namespace Tolvane.Merrowdale.View;

/// <summary>The panel in which the player chooses a pet's next change. A tap on an option previews it, the button confirms it.</summary>
public static class UIPetEvolveCeremonyExt
{
    /// <summary>Seconds until the flash of light is over and the new look can be seen.</summary>
    private const float NewLookAfterSec = 0.62f;

    internal static void Open(GardenGame game, GardenGameView gameView)
    {
        // Raised before the panel is opened, so the request precedes the reading of the step and
        // the choices below.
        gameView.ViewEventPetEvolveRequested?.Invoke(EventDataPool.instance.GetViewEventPetEvolveRequestedData());
        Panel.Open<UIPetEvolveCeremony>("pets/coat", panel =>
        {
            // The panel asks about a single change. Remember which one, so that a second click doesn't decide about the next.
            int step = game.petEventManager.petEvolveTimes;
            // The captured step is a copy of the number. If the panel opened at step 1, Buy still
            // receives 1 after petEvolveTimes has gone up to 2.
            panel.OnOptionSelected = choice => PetGrowth.Buy(GameModes.instance!.gardenGameAI.context, step, choice);
            panel.OnSkipHatSelected = () =>
            {
                // Choose takes no step, so the comparison is made here. If the panel opened at
                // step 1 and the count is now 2, the click does nothing.
                if (game.petEventManager.petEvolveTimes == step)
                    PetGrowth.Choose(game, PetGrowth.LeaveAsItIs);
            };
            panel.Initialize(game, gameView);
        });
    }

    public static void Initialize(GardenGame game, GardenGameView gameView, UIPetEvolveCeremony view)
    {
        // The count is also the index of the step on offer. With 1, the names are Tier1 and Tier2
        // and Steps[1] is read, so it must be lower than the number of steps.
        int times = game.petEventManager.petEvolveTimes;
        PetMeadow.ShowProps(view.propView!, game.petEventManager.eventPet!);
        view.tierPanel!.SetActive(PetGrowth.BringsMore(game));
        view.tierNameOldText!.Text = new StringParamLoc($"PetEvent/Tier{times}");
        view.tierNameNewText!.Text = new StringParamLoc($"PetEvent/Tier{times + 1}");
        view.questionText!.Text = new StringParamLoc($"PetEvent/Choose{PetGrowth.KindOfChoice(game)}");
        // Names what the step brings only if the step has something other than None and BringsMore
        // agrees. Otherwise the text is emptied.
        view.bringsText!.Text = PetGrowth.Steps[times].Brings is not SpecType.None and var brings && PetGrowth.BringsMore(game)
            ? new StringParamLoc("PetEvent/" + brings)
            : "";
        CostButtons.Offer(game, gameView, view.rerollButton!, TeaBreak.Price(PetGrowth.Reroll), "PetEvent/Others", 1,
            () => gameView.ViewEventPetLootChoiceReroll?.Invoke(
                EventDataPool.instance.GetViewEventPetLootChoiceRerollData(game.petEventManager.eventPet!.templateId)));
        // Comes after Offer, so that HasOthers has the last word on whether the button can be
        // seen.
        view.rerollButton!.GameObject.SetActive(PetGrowth.HasOthers(game));
        ShowOptions(game, gameView, view);
    }

    public static void OnOptionButtonClick(GardenGame game, GardenGameView gameView, UIPetEvolveCeremony view, int optionIndex) =>
        Try(game, gameView, view, optionIndex);

    public static void OnSelectButtonClick(GardenGame game, GardenGameView gameView, UIPetEvolveCeremony view) =>
        view.OnOptionSelected?.Invoke(view.SelectedOption);

    public static void OnCloseButtonClick(GardenGame game, GardenGameView gameView, UIPetEvolveCeremony view) => view.RequestClose();

    public static void OnSkipHatButtonClick(GardenGame game, GardenGameView gameView, UIPetEvolveCeremony view) =>
        view.OnSkipHatSelected?.Invoke();

    public static void OnModelEventPetChoiceChanged(GardenGame game, GardenGameView gameView, UIPetEvolveCeremony view,
        ModelEventPetChoiceChangedData data)
    {
        // If the player leaves the pet as it is, an option may still be previewed.
        view.petInfo!.Initialize(game, gameView, game.petEventManager.eventPet!);
        view.anim!.SetTrigger("Change");
        // Waits until the flash is over, or the confetti would start while the new look is still
        // covered.
        view.CallLater(() => view.confetti!.Play(), NewLookAfterSec);
        // Compares the kind of choice with that of the first step, and asks for a name only while
        // the pet has none. The name dialog waits for onClose, so it doesn't cover the reveal.
        if (data.choiceType == PetGrowth.Steps[0].Kind && game.petEventManager.eventPet is { name: null } pet)
            view.onClose.AddListener(_ => UIPetNameChangeDialogExt.Open(game, gameView, pet));
    }

    public static void OnModelEventPetLootChoiceRerolled(GardenGame game, GardenGameView gameView, UIPetEvolveCeremony view,
        ModelEventPetLootChoiceRerolledData data) => ShowOptions(game, gameView, view);

    /// <summary>
    /// Fills the option slots on opening and after a reroll. The loop runs over the slots of the
    /// view, so there must be at least as many choices as slots.
    /// </summary>
    private static void ShowOptions(GardenGame game, GardenGameView gameView, UIPetEvolveCeremony view)
    {
        LootChoice[] choices = PetGrowth.Choices(game);
        // Stays 0 if no preview equals the present look. If several do, the last one wins, as the
        // loop doesn't stop at a match.
        int selected = 0;
        for (int i = 0; i < view.uiOptions.Length; i++)
        {
            Pet look = PetGrowth.Preview(game, i);
            // Begin with what the pet already has, so that a single touch doesn't replace it.
            if (look.IsSame(game.petEventManager.eventPet))
                selected = i;
            view.uiOptions[i].petInfo!.Initialize(game, gameView, look);
            view.uiOptions[i].uiCost!.Initialize(game, gameView, choices[i].GetCost(0));
            view.uiOptions[i].uiCost!.GameObject.SetActive(choices[i].GetCostCount() > 0);
        }
        Try(game, gameView, view, selected);
    }

    /// <summary>
    /// Selects an option without buying it. The confirm button carries the price of the selected
    /// option, so each change of selection has to go through here to keep mark, preview and price
    /// in step.
    /// </summary>
    private static void Try(GardenGame game, GardenGameView gameView, UIPetEvolveCeremony view, int choice)
    {
        view.SelectedOption = choice;
        for (int i = 0; i < view.uiOptions.Length; i++)
            view.uiOptions[i].selectedPanel!.SetActive(i == choice);
        view.petInfo!.Initialize(game, gameView, PetGrowth.Preview(game, choice));
        Tween.Punch(view.petInfo.Transform, 0.1f, 0.3f);
        CostButtons.Offer(game, gameView, view.confirmButton!, PetGrowth.Choices(game)[choice].GetCost(0), "PetEvent/Keep", 1);
    }
}
