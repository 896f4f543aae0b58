/*
 * Plays random steps on the cooking school's model and checks that the panel ends up showing the
 * same state. Cook changes the model through the game's rules, the frame loop lets the panel catch
 * up, and Model and Screen describe both sides as text in the same format. The clock, the scene
 * objects and the frame loop reach beyond one instance, which is why the test cleans up after
 * itself.
 */
using System.Numerics;
using Lantern;
using Tolvane;
using Tolvane.Merrowdale.AI;
using Tolvane.Merrowdale.Core;
using Tolvane.Merrowdale.Merge;
using Tolvane.Merrowdale.Model;
using Tolvane.Merrowdale.Template;
using Tolvane.Merrowdale.View;

namespace Merrowdale.Tests.Houses;

/// <summary>The panel of the cooking school, while the items on its board change.</summary>
public sealed class SchoolPanelTests : IDisposable
{
    private readonly GameClock clock = new();
    private readonly HouseGame game;
    private readonly UIMergeEventView panel;
    /// <summary>
    /// A fixed seed makes the steps repeatable, so a failure can be played again.
    /// </summary>
    private readonly Random chance = new(1);

    public SchoolPanelTests()
    {
        GameContent.Open(GameContent.FindFolder());
        PlayedGame.OpenRules();
        // Set a date on which the cooking school is open.
        MergeEventDef school = LoadedData.Get<MergeEventDefModel>().All.First();
        // One minute after the start of the first event in the data; this is set before the game
        // begins so that the game starts within the event.
        clock.Now = DateTimeOffset.FromUnixTimeSeconds(school.startAt + 60);
        game = PlayedGame.Begin(luck: 2).houseGame;
        game.mergeEventManager.ResetToNewEvent(school.id);
        MergeTable.LayOut(game);
        OrderRules.Fill(game);
        // The panel is created after the board and the orders have been filled, so it must show an
        // existing state before it follows any changes.
        panel = GameObject.Instantiate(Templates.Load<UIMergeEventView>("merge/merge")!);
        panel.Initialize(game, GameObject.Instantiate(Templates.Load<HouseGameView>("houses/game")!), game.mergeEventManager.eventId!);
    }

    private MergeBoard Board => game.mergeEventManager.board;

    private MergeOrders Guests => game.mergeEventManager.orders;

    public void Dispose()
    {
        clock.Dispose();
        Scenes.Clear();
    }

    [Fact]
    public void The_school_panel_matches_its_model_after_random_cooking_and_serving()
    {
        int served = 0;
        // The X position at which each guest was first seen, by order id.
        Dictionary<uint, float> places = [];
        for (int step = 0; step < 600; step++)
        {
            string done = Cook();
            served += done == "served" ? 1 : 0;
            // A short frame after every step lets new changes arrive while earlier animations may
            // still be running. Only about one step in four goes on to the wait and the
            // comparison.
            FrameLoop.Run(0.05f);
            if (chance.Next(4) > 0)
                continue;
            // The served guests leave one by one; wait until all are gone.
            for (int i = 0; i < 45; i++)
                FrameLoop.Run(0.1f);
            // The last action is on both sides so that a failure message names it; it can't cause
            // a difference itself.
            Assert.Equal((done, Model()), (done, Screen()));
            // Guests keep their places, whichever of them can be served.
            foreach (UIMergeOrderCell guest in panel.orderScroller!.orderPool!.GetActiveObjects<UIMergeOrderCell>())
            {
                // TryAdd keeps the first position, so a guest who moves at any later check fails
                // the next line.
                places.TryAdd(guest.OrderId, guest.Transform.Position.X);
                Assert.Equal(places[guest.OrderId], guest.Transform.Position.X);
            }
        }
        // Guards against a run that passes because hardly anything was served.
        Assert.InRange(served, 10, 600);
    }

    /// <summary>
    /// Does one random step and returns its name. A guest who can be served is served two times in
    /// three; otherwise a roll of ten may move, sell or delete an item, and the rest goes on to
    /// merging or bringing new items.
    /// </summary>
    private string Cook()
    {
        // Allow up to two new guests, and sometimes none.
        Guests.orderCharges.charges = chance.Next(3);
        OrderRules.Fill(game);
        if (Guests.orders.Find(OrderRules.IsReady) is { } ready && chance.Next(3) > 0)
        {
            OrderRules.Complete(game, ready.orderId);
            return "served";
        }
        MergeItem[] all = [.. Board.GetAll()];
        MergeItem any = all[chance.Next(all.Length)];
        switch (chance.Next(10))
        {
            case 0:
                MergeTable.Drop(game, any, new Vector2Int(chance.Next(7), chance.Next(8)));
                return "moved";
            // An item with another status can't be sold here, so this roll then falls through to
            // merging.
            case 1 when any.status == MergeItemStatus.None:
                MergeItemActions.Sell(game, any);
                return "sold";
            case 2:
                MergeItemActions.Delete(game, any);
                return "away";
        }
        // Each item with a partner has a two in three chance, and the first success ends the step,
        // as the list no longer matches the board.
        foreach (MergeItem one in all)
            if (Array.Find(all, other => MergeTable.Next(one, other) != null) is { } same && chance.Next(3) > 0)
            {
                MergeTable.Drop(game, one, Board.GetItemCoordinate(same.uuid));
                return "merged";
            }
        // Bringing gets one energy and refills empty boxes, so that the board doesn't run dry
        // during 600 steps.
        game.mergeEventManager.ModifyEnergy(1);
        foreach (MergeGenItem box in all.OfType<MergeGenItem>().Where(static i => i.status == MergeItemStatus.None))
        {
            if (box.charges == 0)
                MergeTable.Refill(game, box);
            MergeTable.Bring(game, Board.GetItemCoordinate(box.uuid).X, Board.GetItemCoordinate(box.uuid).Y);
        }
        return "brought";
    }

    /// <summary>
    /// Sorted by id, since the model and the views may list things in different orders. The last
    /// line is present even when empty, to keep both texts alike.
    /// </summary>
    private string Model() => string.Join('\n',
        Board.GetAll().OrderBy(static i => i.uuid)
        .Select(i => $"{i.uuid} {Board.GetItemCoordinate(i.uuid)} {i.status == MergeItemStatus.None && Guests.IsNeedItem(i.templateId)}")
        .Concat(Guests.orders.OrderBy(static o => o.orderId).Select(static o => $"guest {o.orderId} {OrderRules.IsReady(o)}"))
        .Append(Guests.orders.Count < 3 ? "somebody comes" : ""));

    /// <summary>
    /// Reads cells back from the views' positions, so an item left halfway shows up as a
    /// difference. The panel for the next guest counts only if it is active and doesn't stand in a
    /// guest's place.
    /// </summary>
    private string Screen()
    {
        UIMergeBoardView table = panel.boardView!;
        UIMergeOrderScroller row = panel.orderScroller!;
        return string.Join('\n',
            table.ItemViews.OrderBy(static i => i.Key)
            .Select(i => $"{i.Key} {UIMergeBoardViewExt.CellAt(table, i.Value.Transform.Position)} {i.Value.completePanels[0].ActiveSelf}")
            .Concat(row.orderPool!.GetActiveObjects<UIMergeOrderCell>().OrderBy(static c => c.OrderId)
                .Select(static c => $"guest {c.OrderId} {c.button!.GameObject.ActiveSelf}"))
            .Append(row.nextGuestPanel!.ActiveSelf
                && row.orderPool.GetActiveObjects().All(c => c.Transform.Position.X != row.nextGuestPanel.Transform.Position.X)
                ? "somebody comes"
                : ""));
    }
}
