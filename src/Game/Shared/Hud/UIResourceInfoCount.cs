using Lantern;

namespace Tolvane.Merrowdale.View;

public class UIResourceInfoCount : UIResourceInfo
{
    public enum ColorChangeMode { None = 0, Free = 1, NotEnough = 2 }

    public Label? text;
    public bool showFreeOnZero;

    /// <summary>Whether to show a "+" before the number, to tell a gain from a price.</summary>
    public bool isGain;
    public ColorChangeMode colorChangeMode = ColorChangeMode.Free;
    public Color defaultColor = Color.White, freeColor = new(14 / 255f, 242 / 255f, 232 / 255f, 1), enoughColor = Color.White,
        notEnoughColor = new(1, 92 / 255f, 92 / 255f, 1);

    public override void OnResourceChanged() => this.Hook().Call(Game, this);
}
