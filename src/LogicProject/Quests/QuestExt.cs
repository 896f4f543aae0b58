namespace Tolvane.Merrowdale.Model;

/// <summary>What a quest asks for, in a line and a picture.</summary>
public static class QuestExt
{
    public static StringParamLoc GetDescription(this Quest quest) => quest switch
    {
        QuestCropLvl { cropTemplateId: var id } when quest.tgtProgress == IdleNum.one => new("Quest/OpenFloor", View.FloorNames.Of(id)),
        QuestCropLvl { cropTemplateId: var id } => new("Quest/CropLvl", CropTemplate.GetCropById(id)!.name, quest.tgtProgress),
        // Every other kind is a text of its own name, which the check looks for.
        _ => new(TermOf(quest.GetType()), quest.tgtProgress),
    };

    /// <summary>What it brings: nothing, where rules of others have promised nothing.</summary>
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
