using Tolvane;

namespace Merrowdale.Tests;

public sealed class ReminderTests : IDisposable
{
    private sealed class Client : INotificationClient
    {
        internal readonly List<string> Scheduled = [];
        internal int Cleared;
        private readonly Dictionary<int, string> messages = [];

        public void Send(TolNotificationData notification) => Scheduled.Add(messages[notification.uuid] = notification.message);

        public void Cancel(int uuid) => Scheduled.Remove(messages.GetValueOrDefault(uuid, ""));

        public void CancelAll() => Scheduled.Clear();

        public void ClearDelivered() => Cleared++;

        public void OnUpdate() { }
    }

    private readonly GameRun game = new();

    public void Dispose() => game.Dispose();

    /// <summary>The latest reminders of a type replace all earlier ones of that type, also after a restart.</summary>
    [Fact]
    public void New_reminders_replace_all_earlier_ones_of_the_same_type()
    {
        game.Start();
        DateTimeOffset soon = DateTimeOffset.UtcNow.AddHours(1);
        Client client = new();
        TolNotificationsSubManager service = Open(client);
        Register(service, NotificationType.Quest, "late", "early");
        Register(service, NotificationType.Generic, "other");
        Assert.Equal(["early", "late", "other"], client.Scheduled);

        // Reminders that are changed and changed back before the service processes them stay scheduled as they were.
        service.RegisterNotifications(NotificationType.Generic, [new(soon, NotificationType.Generic, "changed")]);
        Register(service, NotificationType.Generic, "other");
        Assert.Equal(["early", "late", "other"], client.Scheduled);
        Register(service, NotificationType.Quest);
        Assert.Equal(["other"], client.Scheduled);

        // When the player is back, the reminders already shown are removed.
        int cleared = client.Cleared;
        service.OnApplicationResume();
        Assert.Equal(cleared + 1, client.Cleared);

        Client next = new();
        service = Open(next);
        Assert.Equal(["other"], next.Scheduled);
        Register(service, NotificationType.Generic);
        Assert.Empty(next.Scheduled);
        Register(service, NotificationType.Generic, "other");
        service.CancelAllScheduledNotifications();
        next = new();
        Open(next);
        Assert.Empty(next.Scheduled);

        void Register(TolNotificationsSubManager to, NotificationType type, params string[] messages)
        {
            to.RegisterNotifications(type, [.. messages.Select((m, i) => new TolNotificationData(soon.AddMinutes(-i), type, m))]);
            to.OnUpdateFourFPS(MetaManager.instance!, 0);
        }
    }

    private static TolNotificationsSubManager Open(Client client)
    {
        var service = new TolNotificationsSubManager { Client = client };
        service.OnStart();
        return service;
    }
}
