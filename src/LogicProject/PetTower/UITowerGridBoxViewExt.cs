/*
 * Sets up one box of the tower, shows what is in it and handles taps. A box begins with its loot
 * hidden; InitializeLoot reveals it, and Refresh redraws it once there is Data.
 */
using System.Numerics;
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

public static class UITowerGridBoxViewExt
{
    public static void Initialize(BaseGame game, BaseGameView gameView, UITowerGameView panel, UITowerGridBoxView box,
        EventMediator mediator, Vector2Int coord, bool isFancy, bool isRevealed)
    {
        box.MyWorldView = UIUtil.CreateUI<UITowerGridBoxWorldView>(box.MyWorldViewPrefab, box.RandomShiftGroup)!;
        box.MyWorldView.Initialize(game, gameView, panel, box, coord, isFancy, isRevealed);
        box.LootGroup!.SetActive(false);
        // Also sets the opacity back to 1 if the box was dimmed by an earlier reveal.
        box.SetVisible(true);
    }

    public static void InitializeLoot(BaseGame game, BaseGameView gameView, UITowerGameView panel, UITowerGridBoxView box,
        PetTowerGridItemData data)
    {
        box.LootGroup!.SetActive(true);
        box.LootInfo!.InitializePetItem(game, gameView, data, isCrossed: false);
        // InitializePetItem scales the item's inner LootInfo instead, so growing from 0.3 to 1
        // here leaves the factor for big icons untouched.
        box.LootInfo.Transform.LocalScale = new Vector3(0.3f);
        Tween.Scale(box.LootInfo.Transform, 1, 0.35f);
    }

    public static void Refresh(this UITowerGridBoxView box)
    {
        if (box.Data is { } data)
            box.LootInfo!.InitializePetItem(box.Game!, box.GameView!, data, isCrossed: false);
    }

    public static void SetVisible(this UITowerGridBoxView box, bool isVisible)
    {
        box.IsVisible = isVisible;
        box.GetComponent<CanvasGroup>()!.Alpha = isVisible ? 1 : 0;
    }

    public static void OnButtonClick(BaseGame game, BaseGameView gameView, UITowerGameView towerView, UITowerGridBoxView box)
    {
        // The event goes out even for an opened box, so its receiver has to cope with repeated
        // taps. On other lines, an unopened box only makes the border twitch to point at the
        // current line.
        if (box.Coord.Y == towerView.CurrentLine)
            box.Mediator!.Publish(EventDataPool.instance.GetViewEventBoxClickedData(box.Coord));
        else if (box.Data == null)
            Tween.Punch(towerView.UITowerGridView!.CurrentLineBorder!.Transform, 0.05f);
    }
}
