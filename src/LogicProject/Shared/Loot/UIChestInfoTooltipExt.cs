using Tolvane.Merrowdale.Lootboxes;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Explains a reward or price; for a key, it names the box that it opens.</summary>
public static class UIChestInfoTooltipExt
{
    public static void OnButtonClick(BaseGame game, BaseGameView gameView, UIChestInfoTooltip info)
    {
        string description = LootboxKeys.BoxOf(info.Chest!.specType)?.name ?? new StringParamLoc(info.Chest.GetLootDescription() ?? "");
        TooltipSubView.instance?.OpenTooltip(info.Transform, new StringParamLoc(info.Chest.GetLootName() ?? ""), description);
    }
}
