using Tolvane.Merrowdale.Core;

namespace Tolvane.Merrowdale.View;

internal sealed class GreenhousePreviews : FeaturePreviews
{
    internal override Preview[] All { get; } =
    [
        new("greenhouse", static (_, _) => Greenhouse.Enter()) { IsPlace = true },
        new("greenhouse later", static (_, _) =>
        {
            CoreGameAI ai = Greenhouse.Enter()!.Ai;
            ai.context.Game.GrantLoot(LootChest.ChestGold(new IdleNum(4e6)), AnalyticsSource.StartGrant);
            foreach (CropFloorDef crop in CropBeds.Defs(ai.context.Game))
            {
                ai.GetAISubController<CropAISubController>()!.ConsumeCostAndUnlockCrop(crop.defId);
                for (int lvl = 0; lvl < 12; lvl++)
                    ai.GetAISubController<CropAISubController>()!.ConsumeCostToLvlUpCrop(crop.defId);
            }
            for (int table = 1; table < 3; table++)
                ai.GetAISubController<TableAISubController>()!.ConsumeCostAndUnlockTable(table);
        }),
        new("greenhouse crop", static (_, _) =>
        {
            GameLogicContext room = Greenhouse.Enter()!.Ai.context;
            room.Game.UnlockCrop(CropBeds.Defs(room.Game)[0].defId, default);
            CropLevelUpViewExt.Open(room.Game, room.View!, CropBeds.Defs(room.Game)[0].defId);
        }),
        new("mama", static (_, _) => Greenhouse.Enter()!.OpenPresents()),
    ];
}
