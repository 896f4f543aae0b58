using Tolvane.Merrowdale.Lootboxes;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Says what the thing is; of a key, which box it opens.</summary>
public static class UIChestInfoTooltipExt
{
    public static void OnButtonClick(BaseGame game, BaseGameView gameView, UIChestInfoTooltip info)
    {
        string description = LootboxKeys.BoxOf(info.Chest!.specType)?.name ?? new StringParamLoc(info.Chest.GetLootDescription() ?? "");
        TooltipSubView.instance?.OpenTooltip(info.Transform, new StringParamLoc(info.Chest.GetLootName() ?? ""), description);
    }
}
