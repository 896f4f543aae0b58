/*
 * Draws a floor's level, star progress and next price on its button, and hands presses and clicks
 * to HeldButton, which the floor's panel uses too. Refresh takes its values from the model, so it
 * must run again when the level or the gold changes.
 */
using Tolvane.Merrowdale.Income;

namespace Tolvane.Merrowdale.View;

/// <summary>Button on a floor's beam that shows the floor's level and buys the next one.</summary>
public static class UIFloorLevelButtonExt
{
    public static void Initialize(GardenGame game, GardenGameView gameView, FloorView floorView, UIFloorLevelButton button) =>
        Refresh(game, floorView.FloorId!, button);

    public static void OnButtonPress(UIFloorLevelButton button) => HeldButton.Press();

    public static void OnButtonClick(UIFloorLevelButton button)
    {
        FloorView floor = button.FloorView!;
        HeldButton.Grow(floor.Game!, floor.GameView!, floor.FloorId!);
    }

    internal static void Refresh(GardenGame game, string floorId, UIFloorLevelButton button)
    {
        int lvl = game.floorManager.GetOrAddFloor(floorId).lvl, highest = FloorPrices.HighestLvl(game);
        // A closed floor has no level to show, so the button is left as it is.
        if (lvl < 0)
            return;
        button.levelText!.Text = UiText.Level(lvl + 1);
        button.progress!.FillAmount = TowardsStar(lvl, highest + 1);
        button.grownPanel!.SetActive(lvl >= highest);
        button.button!.GameObject.SetActive(lvl < highest);
        if (lvl >= highest)
            return;
        IdleNum price = FloorPrices.Level(game, game.Template.GetFloorDefById(floorId)!, lvl + 1);
        button.costText!.Text = price.ToString();
        button.button.IsGray = price > game.GetResourceCount(SpecType.Gold);
    }

    /// <summary>
    /// Share of the way from the last star reached to the next, measured in shown levels (lvl + 1).
    /// If stars stood at 10 and 25, lvl 14 would give (15 - 10) / (25 - 10), a third. Without a
    /// further star it is 1, which also avoids dividing by zero. Star.All must be in ascending
    /// order.
    /// </summary>
    internal static float TowardsStar(int lvl, int cap)
    {
        int from = Star.All.LastOrDefault(s => s.CropLvl <= lvl + 1).CropLvl, to = Star.NextAfter(lvl, cap)?.CropLvl ?? from;
        return to == from ? 1 : (lvl + 1f - from) / (to - from);
    }
}
