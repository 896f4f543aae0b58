/*
 * Fills a line of the tower with boxes from its pool and passes refreshes on to them.
 */
using Lantern;

namespace Tolvane.Merrowdale.View;

public static class UITowerGridLineViewExt
{
    public static void Initialize(BaseGame game, BaseGameView gameView, UITowerGameView panel, UITowerGridLineView line,
        EventMediator mediator, int boxes)
    {
        line.DimLayer?.SetActive(line.IsFancy);
        for (int x = 0; x < boxes; x++)
        {
            UITowerGridBoxView box = line.BoxesPool!.Get<UITowerGridBoxView>()!;
            // Added in order of x, since UITowerGameViewExt uses the box's X as its index in this
            // list.
            line.Boxes.Add(box);
            // Boxes start closed; Restore opens those of a revealed line afterwards.
            box.Initialize(game, gameView, panel, mediator, new Vector2Int(x, line.LineId), line.IsFancy, isRevealed: false);
        }
    }

    public static void Refresh(BaseGame game, BaseGameView gameView, UITowerGameView panel, UITowerGridLineView line, int boxes)
    {
        foreach (UITowerGridBoxView box in line.Boxes)
            box.Refresh();
    }
}
