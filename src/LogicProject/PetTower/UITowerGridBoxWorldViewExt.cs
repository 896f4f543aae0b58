/*
 * Gives a box its sprites and its closed or opened state.
 */
using Lantern;

namespace Tolvane.Merrowdale.View;

public static class UITowerGridBoxWorldViewExt
{
    public static void Initialize(BaseGame game, BaseGameView gameView, UITowerGridBoxWorldView box, Vector2Int coord, bool isFancy,
        bool isRevealed)
    {
        // Fancy boxes use sprite 3. The others cycle through 0 to 2, so neighbours differ: (2, 5)
        // gives 1.
        int look = isFancy ? 3 : (coord.X + coord.Y) % 3;
        box.BoxSpriteSelector!.SetSpriteIndex(look);
        box.HoleSpriteSelector!.SetSpriteIndex(look);
        box.QuestionmarkGroup?.SetActive(!isRevealed);
        box.PlayAnimation(isRevealed ? UITowerGridBoxWorldView.AnimationClips.Hide : UITowerGridBoxWorldView.AnimationClips.Appear);
    }
}
