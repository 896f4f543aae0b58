/*
 * Gives the icon the sprite of its item template, or null without a template.
 */
namespace Tolvane.Merrowdale.View;

public static class UIMergeItemInfoIconExt
{
    public static void OnInitialize(BaseGame game, BaseGameView? gameView, UIMergeItemInfoIcon icon) =>
        icon.spriteRndr?.SetAndUpdateSprite(icon.GetItemTemplate()?.iconSprite);
}
