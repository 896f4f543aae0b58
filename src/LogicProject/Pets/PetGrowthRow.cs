/*
 * Fills the growth display of the pet panel from the event state: a bar, the current pet, a
 * preview of its next look, and a row of level marks with rewards. Show redraws everything and
 * ends up calling ShowNext, which touches only the preview. ShowNext can be called again and
 * again, because view.ShownChoice remembers the option on display and the preview is rebuilt only
 * when the clock reaches another one.
 */
using System.Numerics;
using Lantern;
using Tolvane.Merrowdale.Pets;

namespace Tolvane.Merrowdale.View;

/// <summary>Shows the progress from the pet's last change to the next one, with the reward for each size.</summary>
internal static class PetGrowthRow
{
    private const double EachSec = 1.8;

    /// <summary>Shows how the pet could look after the next change: one of the three options at a time, in turns.</summary>
    internal static void ShowNext(GardenGame game, GardenGameView gameView, UIPetIncubatorView view)
    {
        if (game.petEventManager.petEvolveTimes >= PetGrowth.Steps.Length)
            return;
        // With three options, a time of 4.0 gives 2, and 6.0 gives 3, which wraps to 0.
        int choice = (int)(Clock.Time / EachSec) % PetGrowth.Choices(game).Length;
        if (choice == view.ShownChoice)
            return;
        view.ShownChoice = choice;
        view.nextPetInfo!.Initialize(game, gameView, PetGrowth.Preview(game, choice));
    }

    internal static void Show(GardenGame game, GardenGameView gameView, UIPetIncubatorView view)
    {
        PetEventManager state = game.petEventManager;
        // After the last change, petEvolveTimes equals the number of steps, so the row stays on
        // the last stretch.
        int step = Math.Min(state.petEvolveTimes, PetGrowth.Steps.Length - 1);
        int from = step == 0 ? 0 : PetGrowth.Steps[step - 1].Level, to = PetGrowth.Steps[step].Level;
        float within = PetRaising.IsGrown(game) ? 0 : state.petXp / (float)PetRaising.BiscuitsTo(game, state.petLvl);
        // From level 4 to 8, a pet at level 5 with half its biscuits is at (5 - 4 + 0.5) / 4 =
        // 0.375 of the bar.
        float way = Math.Clamp((state.petLvl - from + within) / (to - from), 0, 1);
        view.evolutionBar!.UpdateValue(view.evolveBarStartOverride + (view.evolveBarEndOverride - view.evolveBarStartOverride) * way);
        view.curPetInfo!.Initialize(game, gameView, state.eventPet);
        bool isFullyGrown = state.petEvolveTimes >= PetGrowth.Steps.Length;
        view.curEvolveWidget!.evolutionText!.Text = new StringParamLoc($"PetEvent/Tier{state.eventPet!.tier}");
        view.nextEvolveWidget!.evolutionText!.Text = PetGrowth.BringsMore(game)
            ? new StringParamLoc($"PetEvent/Tier{state.petEvolveTimes + 1}")
            : "";
        view.nextPetUnknownPanel!.SetActive(!isFullyGrown);
        view.nextAdoptPanel!.SetActive(isFullyGrown);
        // No option has the index -1, so ShowNext can't skip the preview as unchanged.
        view.ShownChoice = -1;
        ShowNext(game, gameView, view);
        view.levelWidgetPool!.ReleaseAll();
        float wayLength = ((RectTransform)view.levelWidgetPool.Transform).Size.X;
        // The level where the stretch begins gets no mark; the last mark sits at the full width.
        for (int level = from + 1; level <= to; level++)
        {
            UIPetLevelWidget widget = view.levelWidgetPool.Get<UIPetLevelWidget>()!;
            widget.Level = level;
            ((RectTransform)widget.Transform).AnchoredPosition = new Vector2(wayLength * (level - from) / (to - from), 0);
            widget.levelText!.Text = new StringParamLoc("{0}", level + 1);
            widget.rewardInfo!.Initialize(game, gameView, PetRaising.PresentFor(level));
            widget.rewardComplete!.SetActive(state.petRewardsClaimed >= level);
        }
    }
}
