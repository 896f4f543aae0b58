/*
 * Fills one cell of the heart list with its perk's icon, texts and values, then colours it as
 * reached or still ahead. Initialize sets everything for one level, while Refresh repeats only the
 * colouring with the game's current level. Both end in Show, which compares the cell's own
 * HeartLvl with the player's level, so the cell must already hold its level by then.
 */
using Lantern;

namespace Tolvane.Merrowdale.View;

public static class HeartLvlCellExt
{
    /// <summary>
    /// A perk without an entry gets the heart icon, through the default in Initialize.
    /// </summary>
    private static readonly Dictionary<SpecType, string> icons = new()
    {
        [SpecType.Perk_CoinHarvestMul] = "hud/coin",
        [SpecType.Perk_AfkSecMul] = "chest/closed",
        [SpecType.Perk_TipChance] = "items/gold_small",
        [SpecType.Perk_HoneyHarvestMul] = "hud/honey",
        [SpecType.Perk_AdBoostSecMul] = "props/lantern",
        [SpecType.Perk_AfkValueMul] = "chest/open",
        [SpecType.Perk_AdNoHibernate] = "items/tea",
        [SpecType.Perk_InvestorCoinMul] = "hud/gift",
        [SpecType.Perk_TipMul] = "items/gold_mid",
        [SpecType.Perk_AdBoostMul] = "props/lantern",
        [SpecType.Perk_InvestorGemChance] = "hud/gem",
        [SpecType.Perk_PartnersMvSpdMul] = "items/boot",
    };

    private static readonly Color road = new(0.95f, 0.43f, 0.61f), roadAhead = new(0.89f, 0.82f, 0.78f);

    public static void Initialize(BaseGame game, BaseGameView gameView, HeartLvlCell cell, int maxHeartLvl, int curHeartLvl, int heartLvl)
    {
        LootChest perk = HeartLvlTemplate.GetHeartLvlTemplate().GetPerkAtLvl(heartLvl)!;
        cell.icon!.Sprite = Assets.Load<Sprite>(icons.GetValueOrDefault(perk.specType, "hud/heart"));
        cell.heartLvlText!.Text = heartLvl.ToString(System.Globalization.CultureInfo.InvariantCulture);
        cell.perkDescText!.Text = new StringParamLoc("HeartPerk/" + perk.specType, Said(perk.specType, heartLvl));
        cell.perkLvlText!.Text = UiText.Level(HeartPerks.TimesUntil(perk.specType, heartLvl));
        // The change runs from the level before to this one, so the cell of level 1 asks for the
        // value at level 0.
        cell.perkValChangeText!.Text = new StringParamLoc("HeartPerk/Change", Said(perk.specType, heartLvl - 1),
            Said(perk.specType, heartLvl));
        // The road has no piece above level 1 and none below the last listed level.
        cell.barTop!.Enabled = heartLvl > 1;
        cell.barBot!.Enabled = heartLvl < maxHeartLvl;
        cell.unlockVfx?.SetActive(false);
        Show(cell, curHeartLvl);
    }

    /// <summary>Updates a cell that is on the screen, because the player may just have reached its level.</summary>
    public static void Refresh(BaseGame game, BaseGameView gameView, HeartLvlCell cell) => Show(cell, HeartLvlViewExt.LvlOf(game));

    private static void Show(HeartLvlCell cell, int lvl)
    {
        bool isReached = cell.HeartLvl <= lvl;
        cell.unlockedPanel!.SetActive(isReached);
        cell.barTop!.Color = isReached ? road : roadAhead;
        // The lower piece leads on to the next level, hence the strict comparison: for a player at
        // level 3, cell 3 has a reached top and a bottom still ahead.
        cell.barBot!.Color = cell.HeartLvl < lvl ? road : roadAhead;
        foreach (HeartLvlCell.ImageData change in cell.rndrsToChange)
            change.rndr!.Sprite = isReached ? change.unlockedSprite : change.lockedSprite;
        foreach (HeartLvlCell.ColorChangeData change in cell.graphicsToChangeColor)
            foreach (Graphic graphic in change.graphics)
                graphic.Color = isReached ? change.unlockedColor : change.lockedColor;
    }

    /// <summary>Returns a perk's value at a heart level as the perk's text shows it: in percent, in minutes or as a factor.</summary>
    private static double Said(SpecType perk, int heartLvl)
    {
        double value = HeartLvlTemplate.GetHeartLvlTemplate().GetPerkValueAtLvl(perk, heartLvl).Standard();
        // Tip chance is given relative to Rules.TipChance, so a value equal to it reads 100. Speed
        // shows only the gain: a factor of 1.15 reads 15.
        return perk switch
        {
            SpecType.Perk_TipChance => Math.Round(value / Rules.TipChance * 100),
            SpecType.Perk_InvestorGemChance => Math.Round(value * 100),
            SpecType.Perk_PartnersMvSpdMul => Math.Round((value - 1) * 100),
            SpecType.Perk_AdNoHibernate => value * Boosts.AwakeMinutes,
            _ => Math.Round(value, 2),
        };
    }
}
