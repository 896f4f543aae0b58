/*
 * Initialize stores the item, binds the game and lets the rules fill the lists; OnUnload empties
 * them again so that the panel can show another item.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Panel about one merge item: what it merges into, and where it comes from.</summary>
public class UIMergeItemInfoView : GamePanel<HouseGame, HouseGameView>
{
    public UIMergeItemInfoList? itemInfoList;
    public UIObjectPool? itemsSeries;
    public Label? bottomText;
    public UIObjectPool? itemsBottom;
    public GameObject? nextLvlGroup;
    public UIObjectPool? itemsNextLvl;

    public MBItemTemplate? Item { get; private set; }

    public void Initialize(HouseGame game, HouseGameView gameView, MBItemTemplate item)
    {
        // Set before Bind and the rules, so both already find the new item.
        Item = item;
        Bind(game, gameView);
        this.Hook("OnInitialize").Call(game, gameView, this, item);
    }

    public override void OnUnload()
    {
        Item = null;
        itemInfoList?.Unload();
        // Returns the list entries to their pools; otherwise they would remain beside the next
        // item's.
        itemsBottom?.ReleaseAll();
        itemsSeries?.ReleaseAll();
        itemsNextLvl?.ReleaseAll();
        base.OnUnload();
    }
}
