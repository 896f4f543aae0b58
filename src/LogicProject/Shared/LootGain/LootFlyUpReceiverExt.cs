using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>The targets of flying rewards, such as counters. They register themselves, and are animated when a reward arrives.</summary>
public static class LootFlyUpReceiverExt
{
    /// <summary>
    /// Pitch factors for the sounds of rewards that land shortly after each other: up an octave and down again, in the key of the music.
    /// </summary>
    private static readonly float[] steps = [1, 9 / 8f, 4 / 3f, 3 / 2f, 16 / 9f, 2, 16 / 9f, 3 / 2f, 4 / 3f, 9 / 8f];

    private const double ShowerSec = 0.7;

    /// <summary>
    /// Volume for rewards that come without an action of the player, such as gold from the till. They are softer because there are many of
    /// them.
    /// </summary>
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
    /// Plays the sound and the animation for a reward that has arrived. The sound is softer if <paramref name="parent"/> belongs to a game
    /// view, as it does for rewards that come without an action of the player. There is none while the player is away.
    /// </summary>
    public static void OnLootReceived(this LootFlyUpReceiver receiver, LootFlyUpSender sender, Transform? parent)
    {
        receiver.onLootReceived.Invoke();
        if (Presence.IsAnybodyThere)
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
