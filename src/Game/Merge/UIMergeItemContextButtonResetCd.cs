/*
 * Adds a cost and a cooldown text to the common button. Unlike the base class, it passes the
 * four-per-second update on to the rules, so that the text can follow the time.
 */
using Lantern;

namespace Tolvane.Merrowdale.View;

public class UIMergeItemContextButtonResetCd : UIMergeItemContextButton
{
    public UICostButton? costButton;
    public SpecType costSpec;
    public Label? cooldownText;

    public override void OnUpdateFourFPS(HouseGame game, HouseGameView gameView) => this.Hook().Call(Game, GameView, this);

    protected override HookRef Rule(string method) => Hook.For<UIMergeItemContextButtonResetCd>(method);
}
