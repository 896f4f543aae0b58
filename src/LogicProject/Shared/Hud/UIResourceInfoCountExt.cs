/*
 * Writes a resource amount into its label and picks the label's color.
 */
namespace Tolvane.Merrowdale.View;

public static class UIResourceInfoCountExt
{
    public static void OnResourceChanged(BaseGame? game, UIResourceInfoCount info)
    {
        bool isFree = info.showFreeOnZero && info.Count.isZero;
        Span<char> digits = stackalloc char[32];
        // A gain is written from index 1, behind the plus sign; any other number starts at index 0
        // and overwrites it.
        int start = info.isGain ? 1 : 0;
        digits[0] = '+';
        info.text!.SetText(isFree
            ? ScriptLocalization.Word.Free
            : digits[..(start + IdleNumUtil.Write(info.Count.coefficient, info.Count.magnitude, digits[start..]))]);
        // Without a game, the comparison with null is false, which gives notEnoughColor.
        info.text.Color = info.colorChangeMode switch
        {
            UIResourceInfoCount.ColorChangeMode.Free => isFree ? info.freeColor : info.defaultColor,
            UIResourceInfoCount.ColorChangeMode.NotEnough =>
                game?.GetResourceCount(info.SpecType) >= info.Count ? info.enoughColor : info.notEnoughColor,
            _ => info.defaultColor,
        };
    }
}
