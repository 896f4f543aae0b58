using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>Counters take their own kind without being told, and hop when something arrives.</summary>
public static class LootFlyUpReceiverExt
{
    public static void OnEnable(LootFlyUpReceiver receiver)
    {
        if (receiver.specType == SpecType.None && receiver.GetComponent<ResourceView>() is { } counter)
            receiver.specType = counter.specType;
        else
            LootGainSubView.instance?.RegisterFlyUpReceiver(receiver);
    }

    public static void OnDisable(LootFlyUpReceiver receiver) => LootGainSubView.instance?.UnregisterFlyUpReceiver(receiver);

    public static void OnLootReceived(LootFlyUpReceiver receiver)
    {
        receiver.onLootReceived.Invoke();
        Tween.Punch(receiver.location ?? receiver.Transform, 0.12f, 0.25f);
    }
}
