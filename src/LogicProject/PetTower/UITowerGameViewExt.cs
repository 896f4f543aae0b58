/*
 * Plays the climb on screen in answer to model events. When a line is revealed, Reveal opens the
 * picked box, then the others, and publishes a view event; when the current line changes, MoveTo
 * shifts the border and sets the new boxes hopping. Restore brings a line back to its saved state
 * when the grid builds or refreshes it. Line views are found by line id in UITowerGridView.Lines,
 * where an entry is null until the grid has built that line.
 */
using System.Collections;
using Lantern;
using Tolvane.Audio;

namespace Tolvane.Merrowdale.View;

public static class UITowerGameViewExt
{
    /// <summary>
    /// Times in seconds. ClimbSec is both the travel time of the border and the wait before the
    /// first hop, so the boxes start when the border arrives.
    /// </summary>
    private const float OpenSec = 0.55f, LookSec = 0.7f, ClimbSec = 0.5f, HopSec = 0.18f, CallAgainSec = 2.5f;

    public static void Initialize(GardenGame game, GardenGameView gameView, UITowerGameView panel, EventMediator mediator, Vector2Int size)
    {
        mediator.Subscribe<ModelEventLineRevealedData>(revealed =>
            panel.StartRoutine(Reveal(panel, revealed.PickedCoord, revealed.LineData)));
        mediator.Subscribe<ModelEventCurrentLineUpdatedData>(climbed => MoveTo(panel, climbed.LineId));
        // Show the pet that accompanies the player's bear or, if there is none, the young pet of the week.
        if (game.petManager.GetPet(game.avatarManager.you?.petId ?? "") is { } pet || (pet = game.petEventManager.eventPet) != null)
            panel.PetPlacement!.GetComponent<UIPetInfoIcon>()!.Initialize(game, gameView, pet);
        panel.RewardsWidget!.Initialize(game, gameView, panel, mediator);
        // Loot from a climb already under way is put back into the widget, so panel.Climb must be
        // set before this method runs.
        foreach (LootChest loot in panel.Climb!.Loot)
            panel.RewardsWidget.AddLoot(loot, panel.RewardsWidget.Transform.Position);
        panel.UITowerGridView!.Initialize(game, gameView, panel, mediator, size);
        // CurrentLine counts from 0, the label from 1.
        panel.UITowerGridView.CurrentLineText!.Text = new StringParamLoc("Tower/Line", panel.CurrentLine + 1);
    }

    /// <summary>Shows a line of boxes in its saved state. The current line also gets a frame.</summary>
    internal static void Restore(UITowerGameView panel, UITowerGridLineView line)
    {
        if (panel.Climb!.GetLineData(line.LineId) is { IsRevealed: true } revealed)
            Show(panel, revealed);
        // The border and the hopping belong to the current line only.
        if (line.LineId != panel.CurrentLine)
            return;
        panel.UITowerGridView!.CurrentLineBorder!.SetTarget(line.Transform);
        Call(panel, line);
    }

    /// <summary>Opens the chosen box, then the others. At the end, sends the event that makes PetTower apply the chosen box.</summary>
    private static IEnumerator Reveal(UITowerGameView panel, Vector2Int picked, PetTowerGridLineData line)
    {
        // Y is the line id and X the box within the line.
        UITowerGridLineView shown = panel.UITowerGridView!.Lines![picked.Y]!;
        PetTowerGridItemData box = line.Boxes[picked.X];
        Open(panel, shown.Boxes[picked.X], box);
        AudioTrigger.PlaySound(box.IsBomb ? "deny" : "chest_open");
        // A box with bees has no Loot and adds nothing to the widget.
        if (box.Loot is { } loot)
            panel.RewardsWidget!.AddLoot(loot, shown.Boxes[picked.X].Transform.Position);
        yield return Wait.Seconds(OpenSec);
        Show(panel, line);
        // Together with the wait before it, this holds the event back until about 1.25 seconds
        // after the pick, so the whole line can be seen first.
        yield return Wait.Seconds(LookSec);
        panel.Mediator?.Publish(EventDataPool.instance.GetViewEventLineRevealedData(picked));
    }

    private static void Show(UITowerGameView panel, PetTowerGridLineData line)
    {
        UITowerGridLineView shown = panel.UITowerGridView!.Lines![line.LineId]!;
        for (int i = 0; i < line.Boxes.Count; i++)
        {
            // A box view that has Data counts as open, so its opening animation doesn't play
            // again.
            if (shown.Boxes[i].Data == null)
                Open(panel, shown.Boxes[i], line.Boxes[i]);
            // The picked box keeps its full opacity and gets no cross.
            if (line.Boxes[i].State == PetTowerGridItemData.States.picked)
                continue;
            // Dim the boxes that the player didn't choose, and cross out the loot that was missed.
            shown.Boxes[i].GetComponent<CanvasGroup>()!.Alpha = 0.6f;
            // Boxes with bees stay uncrossed, since no loot was missed there.
            shown.Boxes[i].LootInfo!.InitializePetItem(panel.Game!, panel.GameView!, line.Boxes[i], isCrossed: !line.Boxes[i].IsBomb);
        }
    }

    private static void Open(UITowerGameView panel, UITowerGridBoxView box, PetTowerGridItemData data)
    {
        box.MyWorldView!.PlayHighlight("Open");
        box.InitializeLoot(panel.Game!, panel.GameView!, panel, data);
    }

    /// <summary>Lets the boxes of the current line hop, one after the other, until the player has chosen one.</summary>
    private static void Call(UITowerGameView panel, UITowerGridLineView line)
    {
        // Restore and MoveTo can both call for the same line, so the earlier routine is stopped
        // first; otherwise two would hop at once.
        line.StopRoutine(line.BoxesHighlight);
        line.BoxesHighlight = line.StartRoutine(Hop(panel, line));
    }

    private static IEnumerator Hop(UITowerGameView panel, UITowerGridLineView line)
    {
        yield return Wait.Seconds(ClimbSec);
        // Ends when the climb moves on or a box has been opened. With 3 boxes, a round takes 0.54
        // seconds of hops and 2.5 of rest.
        while (panel.CurrentLine == line.LineId && line.Boxes.TrueForAll(static box => box.Data == null))
        {
            foreach (UITowerGridBoxView box in line.Boxes)
            {
                // Checked again before each hop, because a box can be opened during the waits.
                if (box.Data != null)
                    yield break;
                box.MyWorldView!.PlayHighlight(UITowerGridBoxWorldView.HighlightTrigger);
                yield return Wait.Seconds(HopSec);
            }
            yield return Wait.Seconds(CallAgainSec);
        }
    }

    private static void MoveTo(UITowerGameView panel, int line)
    {
        // Set even if the line has no view yet: it ends the hopping on the old line, and Restore
        // compares with it once the new line is built.
        panel.CurrentLine = line;
        UITowerGridView grid = panel.UITowerGridView!;
        // Null stands both for a line beyond the last and for one that the grid hasn't built.
        if (grid.Lines!.ElementAtOrDefault(line) is not { } next)
            return;
        grid.CurrentLineText!.Text = new StringParamLoc("Tower/Line", line + 1);
        panel.StartRoutine(grid.MoveCurrentLineBorderTo(next.Transform, ClimbSec));
        Call(panel, next);
        AudioTrigger.PlaySound("ladder");
    }
}
