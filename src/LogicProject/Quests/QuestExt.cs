namespace Tolvane.Merrowdale.Model;

/// <summary>A quest's description, icon and rewards.</summary>
public static class QuestExt
{
    public static StringParamLoc GetDescription(this Quest quest) => quest switch
    {
        QuestCropLvl { cropTemplateId: var id } when quest.tgtProgress == IdleNum.one => new("Quest/OpenFloor", View.FloorNames.Of(id)),
        QuestCropLvl { cropTemplateId: var id } => new("Quest/CropLvl", CropTemplate.GetCropById(id)!.name, quest.tgtProgress),
        // All other quests have a text named after their class; the program's `--check` command verifies that it exists.
        _ => new(TermOf(quest.GetType()), quest.tgtProgress),
    };

    /// <summary>The quest's rewards; empty if another version of the logic module created the quest without any.</summary>
    internal static LootChest[] Rewards(this Quest quest) => quest.rewardChoice?.rewards ?? [];

    public static string TermOf(Type kind) => "Quest/" + kind.Name[nameof(Quest).Length..];

    public static TolAssetSprite? GetIconSprite(this Quest quest) => quest switch
    {
        QuestCropLvl { cropTemplateId: var id } => CropTemplate.GetCropById(id)?.iconSprite,
        QuestCollectCoins => new TolAssetSprite("items/till"),
        QuestCollectGold => new TolAssetSprite("hud/coin"),
        QuestTotalCropLvl => new TolAssetSprite("items/sprout"),
        _ => new TolAssetSprite("hud/quest"),
    };
}
