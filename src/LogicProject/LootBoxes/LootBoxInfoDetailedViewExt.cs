using Lantern;
using Tolvane.Merrowdale.Lootboxes;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

public static class LootBoxInfoDetailedViewExt
{
    /// <summary>
    /// Height in canvas units of the list of items if the panel's second list, with the odds for each number of shards, is hidden.
    /// </summary>
    private const float LongList = 780;

    public static void Initialize(this LootBoxInfoDetailedView panel, BaseGame game, BaseGameView gameView, string lootboxTemplateId)
    {
        LootboxTemplate box = LootboxTemplate.GetLootboxTemplateById(lootboxTemplateId)!;
        BoxHead.Show(panel.anchorIcon, panel.nameText, panel.itemCountText, box);
        panel.featuredShardDescText?.Text = LootboxRolls.UntilGuaranteed(game, box) switch
        {
            0 => "",
            1 => ScriptLocalization.LootBox.GuaranteedNow,
            var boxes => new StringParamLoc("LootBox/GuaranteedIn", boxes),
        };
        panel.outfitScroller?.Initialize(game, gameView, lootboxTemplateId, isDelayLoad: false);
        bool hasShards = LootBoxChances.OutfitsIn(game, box).Any();
        panel.shardCountScroller?.GameObject.SetActive(hasShards);
        if (!hasShards && panel.outfitScroller?.Transform is RectTransform list)
            list.SizeDelta = list.SizeDelta with { Y = LongList };
        if (hasShards)
            panel.shardCountScroller?.Initialize(game, gameView, lootboxTemplateId, isDelayLoad: false);
    }
}

/// <summary>Shows a box's picture, its name and the number of items in it.</summary>
internal static class BoxHead
{
    internal static void Show(UIAnchor? icon, Label? name, Label? count, LootboxTemplate box)
    {
        icon?.SetPrefab(box.Picture);
        icon?.AddChild();
        name?.Text = box.name;
        count?.Text = new StringParamLoc("LootBox/Contents", box.numLootRolls);
    }
}
