using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>Targets of flying rewards. They register themselves, and hop when something arrives.</summary>
public static class LootFlyUpReceiverExt
{
    /// <summary>Pitch factors for rewards that land shortly after each other: up an octave and down again, in the music's key.</summary>
    private static readonly float[] steps = [1, 9 / 8f, 4 / 3f, 3 / 2f, 16 / 9f, 2, 16 / 9f, 3 / 2f, 4 / 3f, 9 / 8f];

    private const double ShowerSec = 0.7;

    /// <summary>Gold from the till arrives all the time, so its sound is softer.</summary>
    private const float ByItselfVolume = 0.6f;

    private static double lastAt = double.MinValue;
    private static int step;

    public static void OnEnable(LootFlyUpReceiver receiver)
    {
        if (receiver.specType == SpecType.None && receiver.GetComponent<ResourceView>() is { } counter)
            receiver.specType = counter.specType;
        else
            LootGainSubView.instance?.RegisterFlyUpReceiver(receiver);
    }

    public static void OnDisable(LootFlyUpReceiver receiver) => LootGainSubView.instance?.UnregisterFlyUpReceiver(receiver);

    public static void OnLootSendStart(this LootFlyUpReceiver receiver, LootFlyUpSender sender, Transform? parent) =>
        receiver.onLootSendStart.Invoke();

    /// <summary>
    /// Rewards that are attached to a game view come from the garden itself. They sound softer than those that the player has just taken.
    /// </summary>
    public static void OnLootReceived(this LootFlyUpReceiver receiver, LootFlyUpSender sender, Transform? parent)
    {
        receiver.onLootReceived.Invoke();
        Ring(receiver.specType, parent?.GetComponentInParent<BaseGameView>() != null ? ByItselfVolume : 1);
        Tween.Punch(receiver.location ?? receiver.Transform, 0.12f, 0.25f);
    }

    private static void Ring(SpecType landed, float volume)
    {
        step = Clock.UnscaledTime - lastAt < ShowerSec ? (step + 1) % steps.Length : 0;
        lastAt = Clock.UnscaledTime;
        Sounds.Play(landed == SpecType.Gold ? "gold_landing" : "prize_landing", new VoiceSound(volume, steps[step]));
    }
}
