/*
 * Shows an outfit's level and its progress in shards towards the next one, with text, colour and
 * bar all drawn from the same two numbers.
 */
namespace Tolvane.Merrowdale.View;

public static class UIOutfitInfoLevelExt
{
    public static void OnInitialize(BaseGame game, BaseGameView gameView, UIOutfitInfoLevel info)
    {
        Outfit? outfit = info.Outfit ?? info.GetOutfit();
        // No outfit means level -1 with no shards: the level text stays empty and one shard is
        // wanted.
        int lvl = outfit?.lvl ?? -1, shards = outfit?.shards ?? 0;
        OutfitTemplate template = info.GetOutfitTemplate()!;
        bool isComplete = template.IsAtMaxLvl(lvl);
        int wanted = template.GetShardsToNextLvl(lvl);
        info.lockPanel?.SetActive(lvl < 0 && !info.IsShowTemplateOnly);
        info.levelText?.Text = lvl < 0 ? "" : info.showNumberOnly ? $"{lvl + 1}" : new StringParamLoc("Common/LevelNum", lvl + 1);
        info.shardsCountText?.Text = isComplete ? ScriptLocalization.Word.Max : CountOf(shards, wanted);
        // Full or enough shards, then some, then none: the order matters, since enough also means
        // some.
        info.shardsCountText?.Color = isComplete || shards >= wanted ? info.canLevelColor : shards > 0
            ? info.hasShardsColor
            : info.noShardsColor;
        if (info.shardsBar == null)
            return;
        // The shards are capped at the wanted number, so the bar can't overflow; the top level
        // shows 1 of 1.
        info.shardsBar.UpdateMaxValue(isComplete ? 1 : wanted);
        info.shardsBar.UpdateValue(isComplete ? 1 : Math.Min(shards, wanted));
    }

    /// <summary>
    /// With 5 wanted, 5 or more reads as ready, and 3 gives the count.
    /// </summary>
    internal static string CountOf(int shards, int wanted) =>
        shards >= wanted ? ScriptLocalization.Outfit.Ready : new StringParamLoc("Outfit/Shards", shards, wanted);
}
