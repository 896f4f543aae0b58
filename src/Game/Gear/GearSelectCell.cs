/*
 * Adds a hook of its own, which GearCell.Initialize reaches through OnInitialize once the cell's
 * fields are set.
 */
using Lantern;

namespace Tolvane.Merrowdale.View;

public class GearSelectCell : GearCell
{
    public GameObject? selectedPanel, dimPanel;

    [RuntimeOnly] public bool IsEquipped, IsSelected, IsInteractable;

    public override void OnInitialize() => this.Hook().Call(Game, GameView, this);
}
