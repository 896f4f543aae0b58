/*
 * Shows a loot box by looking up its template from the chest's specType; without a template the
 * name stays empty.
 */
using Tolvane.Merrowdale.Lootboxes;

namespace Tolvane.Merrowdale.View;

public static class UIChestInfoLootBoxExt
{
    public static void OnInitialize(BaseGame game, BaseGameView gameView, UIChestInfoLootBox info)
    {
        LootboxTemplate? box = LootboxKeys.BoxOf(info.Chest!.specType);
        info.anchorBox?.SetPrefab(box?.Picture);
        info.anchorBox?.AddChild();
        info.nameText?.Text = box?.name ?? "";
    }
}
