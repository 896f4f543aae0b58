using Tolvane.Merrowdale.Income;

namespace Tolvane.Merrowdale.AI;

/// <summary>
/// The guests in the lounge. After a while, each wishes for one of the most valuable crops. The next delivery of this crop is worth more,
/// since the guest pays extra for it.
/// </summary>
internal sealed class GuestTable
{
    private const int Thanks = 8;

    private const int FromQuest = 4;

    internal static readonly string[] GuestIds =
        [
            "BrambleGuestUnitTemplate", "RustyGuestUnitTemplate", "PoppyGuestUnitTemplate", "TansyGuestUnitTemplate",
            "BiscuitGuestUnitTemplate", "SageGuestUnitTemplate"
        ];

    private readonly List<Seat> seats = [];
    private int nextGuest;

    private sealed class Seat
    {
        public long Guest;
        public string? Wish;
        public double SecTillWish;
    }

    internal void OnUpdate(GardenLogicContext context, float deltaTime)
    {
        GardenGame game = context.Game;
        if (GardenProgress.QuestsDone(game) < FromQuest && GardenProgress.GardensFinished(game) == 0)
            return;
        int free = AIDispatchCoreGarden.Of(context).Visitors.SeatsForGuests(game);
        int wanted = Math.Min(free, (int)Rules.GuestSeatsBase + GardenProgress.OpenFloors(game) / 2);
        while (seats.Count < wanted)
            seats.Add(Welcome(context, seats.Count));
        for (; seats.Count > wanted; seats.RemoveAt(wanted))
            if (game.GetUnit(seats[wanted].Guest) is { } guest)
                Arrivals.SendAway(context, guest);
        foreach (Seat seat in seats)
            if (seat.Wish == null && (seat.SecTillWish -= deltaTime) <= 0)
                MakeWish(game, seat);
    }

    /// <summary>
    /// Returns the factor for a delivery's value, which is higher if a guest has waited for the crop. That guest leaves, and the next one
    /// comes.
    /// </summary>
    internal double Serve(GardenLogicContext context, string cropTemplateId)
    {
        for (int i = 0; i < seats.Count; i++)
        {
            if (seats[i].Wish != cropTemplateId)
                continue;
            if (context.Game.GetUnit(seats[i].Guest) is { } guest)
            {
                View.BearTalk.SayGoodbye(context, guest, $"Guest/Thanks{context.Game.rng.Range(0, Thanks)}");
                Arrivals.SendAway(context, guest);
            }
            seats[i] = Welcome(context, i);
            return 1 + Rules.GuestPay;
        }
        return 1;
    }

    private Seat Welcome(GardenLogicContext context, int index)
    {
        // Guests come in a fixed order, so that none is there twice at the same time.
        string guestId = GuestIds[nextGuest++ % GuestIds.Length];
        Unit guest = Arrivals.Bring(context, context.Game.Template.loungeFloorDef.defId, guestId, GardenPlaces.Seat(index), null);
        guest.MoveTo(GardenPlaces.Behind(GardenPlaces.Seat(index)));
        guest.SetUnitState(new UnitStateIdle());
        return new Seat { Guest = guest.instanceId, SecTillWish = context.Game.rng.Range(25f, 50f) };
    }

    private static void MakeWish(GardenGame game, Seat seat)
    {
        int open = GardenProgress.OpenFloors(game);
        if (open == 0)
            return;
        // Crops are worth more with each floor, so the highest open floors have the most valuable ones.
        seat.Wish = game.Template.cropFloorDefs[open - 1 - game.rng.Range(0, Math.Min(3, open))].defId;
        game.GetUnit(seat.Guest)?.SetUnitState(new UnitStateWaitForCrop([new CropOrder(seat.Wish, 1)]));
    }
}
