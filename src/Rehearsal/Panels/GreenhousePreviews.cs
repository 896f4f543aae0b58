/*
 * Lists the previews that take place in the greenhouse: the room as it is, a later state with
 * crops and tables, a crop's panel and the mama bear's presents. Each one calls Greenhouse.Enter
 * and works on the game and AI found there, not on the garden game passed in.
 */
using Tolvane.Merrowdale.Core;
using Tolvane.Merrowdale.Events;

namespace Tolvane.Merrowdale.View;

internal sealed class GreenhousePreviews : FeaturePreviews
{
    internal override Preview[] All { get; } =
    [
        new("greenhouse", static (_, _) => Greenhouse.Enter()) { Race = HasGreenhouse, IsPlace = true, HasNoPanel = true },
        new("greenhouse later", static (_, _) =>
        {
            CoreGameAI ai = Greenhouse.Enter()!.Ai;
            // The gold has to come first, since the crops, their levels and the tables are all
            // paid for below.
            ai.context.Game.GrantLoot(LootChest.ChestGold(new IdleNum(4e6)), AnalyticsSource.StartGrant);
            foreach (CropFloorDef crop in CropBeds.Defs(ai.context.Game))
            {
                ai.GetAISubController<CropAISubController>()!.ConsumeCostAndUnlockCrop(crop.defId);
                for (int lvl = 0; lvl < 12; lvl++)
                    ai.GetAISubController<CropAISubController>()!.ConsumeCostToLvlUpCrop(crop.defId);
            }
            // Unlocks tables 1 and 2. Table 0 is left out.
            for (int table = 1; table < 3; table++)
                ai.GetAISubController<TableAISubController>()!.ConsumeCostAndUnlockTable(table);
        }) { Race = HasGreenhouse, HasNoPanel = true },
        new("greenhouse crop", static (_, _) =>
        {
            GameLogicContext room = Greenhouse.Enter()!.Ai.context;
            room.Game.UnlockCrop(CropBeds.Defs(room.Game)[0].defId, default);
            CropLevelUpViewExt.Open(room.Game, room.View!, CropBeds.Defs(room.Game)[0].defId);
        }) { Race = HasGreenhouse },
        new("mama", static (_, _) =>
        {
            Greenhouse greenhouse = Greenhouse.Enter()!;
            // A ready time of 0 lies far in the past, so there is no wait.
            greenhouse.Ai.GetAISubController<MamaBearAISubController>()!.SetMamaBearReadyAtUnix(0);
            CoreGame room = greenhouse.Ai.context.Game;
            room.GetUnit(room.GetUnitIdByTemplateId("MamaBearGuestUnitTemplate"))!.SetUnitState(new UnitStateIdle());
            greenhouse.OpenPresents();
        }) { Race = HasGreenhouse },
    ];

    /// <summary>
    /// Also true without a race, unless IsBroughtBy accepts null.
    /// </summary>
    private static bool HasGreenhouse(LiveEventDef? race) => !EventGarden.IsBroughtBy(race);
}
