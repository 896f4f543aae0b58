/*
 * Keeps the account given to Initialize and passes it on to a hook, together with the cell itself,
 * through which the hook can reach the labels, button and icon.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>List cell that shows one account of this device.</summary>
public class ChooseAccountCell : EnhancedGridCell
{
    public Label? pidText, heartLvlText, goldCountText, gemCountText, chapterNameText, lastUpdatedText;
    public UIButton? selectButton;
    public GameObject? selectedIcon;

    public Action<string>? onSelected;

    public dbPlayer? Player { get; private set; }

    public void Initialize(dbPlayer player, string? curPid)
    {
        Player = player;
        this.Hook().Call(this, player, curPid);
    }

    /// <summary>
    /// Drops the references to the account and the callback before the base class unloads.
    /// </summary>
    public override void OnUnload()
    {
        (Player, onSelected) = (null, null);
        base.OnUnload();
    }
}
