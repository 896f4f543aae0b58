using System.Numerics;
using Tolvane.Merrowdale.View;

namespace Tolvane.Audio;

/// <summary>What the garden sounds like. Work is heard only where it is seen; what the player did himself always.</summary>
internal static class GardenSounds
{
    internal static void Play(GardenGameView view, EventData eventData)
    {
        if (!view.IsViewDisplayed)
            return;
        switch (eventData)
        {
            case ModelEventFloorLvlUpData data: AudioTrigger.PlaySound(data.oldLvl == 0 ? "unlock_floor" : "level_up"); break;
            case ModelEventQuestCompletedData: AudioTrigger.PlaySound("quest_done"); break;
            case ModelEventBlueprintCraftedData: AudioTrigger.PlaySound("perk"); break;
            case ModelEventLootBoxOpenedData: AudioTrigger.PlaySound("chest_open"); break;
            case ModelEventTolStorePurchasedData: AudioTrigger.PlaySound("star"); break;
            case ModelEventItemDroppedData: AudioTrigger.PlaySound("crate"); break;
            case ModelEventItemRemovedData: AudioTrigger.PlaySound("coin"); break;
            case ModelEventUnitStateChangedData data when view.GetSubView<UnitsSubView>()?.GetUnitView(data.unit.instanceId) is { } unit && IsSeen(view, unit.Transform.Position):
                AudioTrigger.PlaySound(Of(data.unitStateOld, data.unitStateNew));
                break;
        }
    }

    /// <summary>Bears are heard where they walk and climb.</summary>
    internal static void Step(this GardenGameView view, UnitSprite bear, bool isClimbing)
    {
        if (view.IsViewDisplayed && IsSeen(view, bear.Transform.Position))
            AudioTrigger.PlaySound(isClimbing ? "ladder" : "footstep");
    }

    private static string Of(UnitState? before, UnitState? now) => (before, now) switch
    {
        (_, UnitStateHarvesting) => "pour",
        (UnitStateHarvesting, _) => "harvest",
        (_, UnitStateHibernate) => "yawn",
        (UnitStateHibernate, _) => "wake_up",
        (UnitStateWaitForCrop, _) => "guest_happy",
        _ => "",
    };

    private static bool IsSeen(GardenGameView view, Vector3 place)
    {
        if (view.GetSubView<CameraSubView>()?.targetCamera is not { } camera)
            return false;
        Vector3 distance = place - camera.Transform.Position;
        return MathF.Abs(distance.X) < camera.WorldSize.X / 2 && MathF.Abs(distance.Y) < camera.WorldSize.Y / 2;
    }
}
