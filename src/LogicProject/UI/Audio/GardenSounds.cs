using System.Numerics;
using Tolvane.Merrowdale.Model;
using Tolvane.Merrowdale.View;

namespace Tolvane.Audio;

/// <summary>
/// Plays the sounds of the garden. Sounds of bears and items are played only if the player can see the place that they come from.
/// </summary>
internal static class GardenSounds
{
    internal static void Play(GardenGame game, GardenGameView view, EventData eventData)
    {
        if (!view.IsViewDisplayed)
            return;
        switch (eventData)
        {
            case ModelEventFloorLvlUpData data:
                AudioTrigger.PlaySound(data.oldLvl < 0 ? "unlock_floor" : data.rewards is { Length: > 0 } ? "star" : "level_up");
                break;
            case ModelEventQuestCompletedData: AudioTrigger.PlaySound("quest_done"); break;
            case ModelEventBlueprintCraftedData: AudioTrigger.PlaySound("perk"); break;
            case ModelEventTolStorePurchasedData: AudioTrigger.PlaySound("star"); break;
            case ModelEventItemDroppedData data when game.GetItem(data.itemInstanceId) is { } item:
                view.PlayAt(new(item.pos, 0), item.templateId == ItemTemplate.Crate ? "crate" : "tip");
                break;
            case ModelEventItemRemovedData data: view.PlayAt(new(data.item.pos, 0), "coin"); break;
            case ModelEventUnitStateChangedData data when view.GetSubView<UnitsSubView>()?.GetUnitView(data.unit.instanceId) is { } unit:
                view.PlayAt(unit.Transform.Position, Of(data.unitStateOld, data.unitStateNew));
                break;
        }
    }

    /// <summary>Plays the sound of opening a gift.</summary>
    internal static void Unwrap() => Lantern.Sounds.Play("chest_open", new Lantern.VoiceSound(0.5f));

    /// <summary>Plays the sound of a bear's step, if the player can see the bear.</summary>
    internal static void Step(this GardenGameView view, UnitSprite bear, bool isClimbing) =>
        view.PlayAt(bear.Transform.Position, isClimbing ? "ladder" : "footstep");

    /// <summary>
    /// Plays a sound, but only if the player can see the place that it comes from. While the player is away, the bears work in silence.
    /// </summary>
    internal static void PlayAt(this BaseGameView view, Vector3 place, string sound)
    {
        if (Lantern.Presence.IsAnybodyThere && view.Sees(place))
            AudioTrigger.PlaySound(sound);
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

    private static bool Sees(this BaseGameView view, Vector3 place)
    {
        if (!view.IsViewDisplayed || view.GetSubView<CameraSubView>()?.targetCamera is not { } camera)
            return false;
        Vector3 distance = place - camera.Transform.Position;
        return MathF.Abs(distance.X) < camera.WorldSize.X / 2 && MathF.Abs(distance.Y) < camera.WorldSize.Y / 2;
    }
}
