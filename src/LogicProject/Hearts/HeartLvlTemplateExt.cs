/*
 * Extends the perk cache to the wanted level, keeping each perk's index equal to its level.
 */
namespace Tolvane.Merrowdale.Template;

public static class HeartLvlTemplateExt
{
    public static void InitPerkCache(HeartLvlTemplate template, int tgtHeartLvl)
    {
        for (int lvl = template.runtimePerksCache.Count; lvl <= tgtHeartLvl; lvl++)
            template.runtimePerksCache.Add(HeartPerks.At(lvl));
    }
}
