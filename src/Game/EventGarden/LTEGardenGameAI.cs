using Lantern;
using Tolvane.Merrowdale.View;

namespace Tolvane.Merrowdale.AI;

/// <summary>Runs the garden of an event: the same rules as any garden, with fewer features.</summary>
public class LTEGardenGameAI(LTEGardenGame lteGardenGame, GardenGameView? lteGardenGameView) :
    GardenGameAI(lteGardenGame, lteGardenGameView)
{
    /// <summary>
    /// Starts a new garden if the saved one belongs to another event than the one that runs now. Does nothing while no event runs.
    /// </summary>
    public static new void PreInitialization(PlayerData playerData)
    {
        if (LiveEventDef.GetActive() is not { } active
            || GardenTemplate.GetGardenTemplateById(active.eventType.ToLTEGardenTemplateId()) is not { } template)
        {
            Log.Warning("[LTEGardenGameAI].PreInitialization No event with a garden is running");
            return;
        }
        if (playerData.eventSave?.eventId == active.id)
        {
            Log.Info("[CoreGameAI].PreInitialization Valid State");
            return;
        }
        var garden = new LTEGardenSaveGame(active.id) { gardenTemplateId = template.templateId, status = 0 };
        GrantFirstFloor(garden);
        playerData.eventSave = garden;
        Log.Info("[LTEGardenGameAI].PreInitialization Garden has been set to: " + template.templateId);
    }

    protected override AISubController[] GetInitialAISubControllers() =>
    [
        new FloorAISubController(), new BearAISubController(), new InvestorGardenAISubController(), new AFKGardenAISubController(),
        new QuestAISubController(),
        new LootboxGardenAISubController(), new TolStoreGardenAISubController(),
    ];
}
