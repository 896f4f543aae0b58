/*
 * Keeps a queue of steps in panel.ItemViews, where the position in the list is also the index of
 * the placement, and the first step is the one for sale. Initialize fills the placements through
 * Add. A click raises a request through Request, and the purchase event then starts MoveOn, which
 * removes the first step, moves the others up and adds a new one at the end. OnUnload stops that
 * routine before it clears the views.
 */
using System.Collections;
using Lantern;
using Tolvane.Merrowdale.Store;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>
/// The panel of the endless offer. After a purchase, the step disappears and the others move up one after the other; only then can the
/// player buy the next one.
/// </summary>
public static class EndlessOfferViewExt
{
    /// <summary>
    /// NextSec is shorter than MoveSec, so a step sets off 0.14 seconds after the one before it,
    /// which is still on its 0.45 second way.
    /// </summary>
    private const float LeaveSec = 0.25f, MoveSec = 0.45f, NextSec = 0.14f;

    internal static void Open(GardenGame game, GardenGameView gameView)
    {
        // Must come before IsRunning, which compares the eventId that Follow leaves with this
        // week's offer.
        EndlessOfferGardenAISubControllerExt.Follow(game);
        if (IsRunning(game))
            Panel.Open<EndlessOfferView>("store/endless", panel => panel.Initialize(game, gameView));
    }

    public static void Initialize(GardenGame game, GardenGameView gameView, EndlessOfferView panel)
    {
        // Add appends to ItemViews, so views left from before would push the list out of step with
        // the placements.
        Clear(panel);
        for (int i = 0; i < panel.offerPlacements.Length; i++)
            Add(game, gameView, panel, i);
        OnUpdateFourFPS(game, gameView, panel);
    }

    public static void OnUpdateFourFPS(GardenGame game, GardenGameView gameView, EndlessOfferView panel)
    {
        if (game == null)
            return;
        panel.timerText!.Text = TimeLeft.Of(OfferWeek.Left);
        // OfferWeek.Endless becomes null when the furniture series takes over on Friday. The
        // eventId no longer equals it, and the panel closes.
        if (!IsRunning(game))
            panel.RequestClose();
    }

    /// <summary>Whether the time of the player's series isn't over. A present that is left is paid as soon as no panel is open.</summary>
    private static bool IsRunning(GardenGame game) =>
        game.storeManager.endlessOfferData.eventId is { } series && series == OfferWeek.Endless;

    public static void OnModelEventEndlessOfferChanged(GardenGame game, GardenGameView gameView, EndlessOfferView panel,
        ModelEventEndlessOfferChangedData data) => panel.RequestClose();

    public static void OnModelEventEndlessOfferPurchased(GardenGame game, GardenGameView gameView, EndlessOfferView panel,
        ModelEventEndlessOfferPurchasedData data)
    {
        // The step just bought is the first one, as the others are locked. It must be read before
        // MoveOn takes it off the list.
        EndlessOfferItemView taken = panel.ItemViews[0];
        foreach (LootResult result in data.claimed)
            LootGain.FlyFrom(taken.itemInfo!, game, gameView, result.original);
        ShowPrices(game, gameView, panel);
        // Kept so that OnUnload can stop the routine if the panel closes halfway.
        panel.MainCoroutine = panel.StartRoutine(MoveOn(game, gameView, panel, taken));
    }

    /// <summary>Called when the shop has new offers, as on each new day, which also adds to the penny jar.</summary>
    public static void OnModelEventTolStoreUpdated(GardenGame game, GardenGameView gameView, EndlessOfferView panel,
        ModelEventTolStoreUpdatedData data) => ShowPrices(game, gameView, panel);

    /// <summary>Shows again which steps the player can pay.</summary>
    private static void ShowPrices(GardenGame game, GardenGameView gameView, EndlessOfferView panel)
    {
        foreach (EndlessOfferItemView step in panel.ItemViews)
            step.costButton!.Refresh(game, gameView);
    }

    private static IEnumerator MoveOn(GardenGame game, GardenGameView gameView, EndlessOfferView panel, EndlessOfferItemView taken)
    {
        // Locks the bought step at once, so that it can't be clicked again while it shrinks.
        taken.SetIsCanClaim(false);
        Tween.Scale(taken.Transform, 0, LeaveSec, Ease.InQuad);
        yield return Wait.Seconds(LeaveSec);
        Remove(panel, taken);
        // With the bought step gone, each index is already the new place: the step that was at 1
        // is now at 0 and moves to placement 0.
        for (int i = 0; i < panel.ItemViews.Count; i++)
        {
            MoveTo(panel.offerPlacements[i], panel.ItemViews[i]);
            yield return Wait.Seconds(NextSec);
        }
        // Count is the first empty place. With 4 placements, 3 steps are left and the new one goes
        // to place 3. This counts on NextIndex having moved on with the purchase, or the last step
        // would appear twice.
        Add(game, gameView, panel, panel.ItemViews.Count);
        Transform last = panel.ItemViews[^1].Transform;
        last.LocalScale = System.Numerics.Vector3.Zero;
        Tween.Scale(last, 1, MoveSec);
        // Lets the new step finish growing. The last move began NextSec earlier, so it is over by
        // then too.
        yield return Wait.Seconds(MoveSec);
        // MoveTo locked this step, and it is unlocked here, after all the movement.
        panel.ItemViews[0].SetIsCanClaim(true);
        Tween.Punch(panel.ItemViews[0].costButton!.Transform);
    }

    public static void OnUnload(GardenGame game, GardenGameView gameView, EndlessOfferView panel)
    {
        // Must come before Clear, or the routine could go on with views that are destroyed.
        panel.MainCoroutine?.Stop();
        Clear(panel);
    }

    private static void Add(GardenGame game, GardenGameView gameView, EndlessOfferView panel, int place)
    {
        // Place 0 is the next step to buy, place 1 the one after it. Where the series has no such
        // step, the placement stays empty.
        if (EndlessOfferGardenAISubControllerExt.GetEndlessOffer(game,
            EndlessOfferGardenAISubControllerExt.NextIndex(game) + place) is not { } offer)
            return;
        EndlessOfferItemPlacement placement = panel.offerPlacements[place];
        EndlessOfferItemView step = UIUtil.CreateUI<EndlessOfferItemView>(panel.itemViewPrefab, placement.itemParent)!;
        panel.ItemViews.Add(step);
        placement.SetItemView(step);
        step.Initialize(game, gameView, offer);
        step.SetIsCanClaim(place == 0);
        step.onButtonClick = index =>
        {
            if (offer.cost == null)
                Request(gameView, index);
            else
                OfferPurchase.Confirm(game, gameView, "", offer.cost, [offer.buy!], () => Request(gameView, index));
        };
    }

    private static void Request(GardenGameView gameView, int index) =>
        gameView.ViewEventEndlessOfferPurchaseRequested?.Invoke(
            EventDataPool.instance.GetViewEventEndlessOfferPurchaseRequestedData(index));

    private static void MoveTo(EndlessOfferItemPlacement placement, EndlessOfferItemView step)
    {
        placement.SetItemView(step);
        step.Transform.SetParent(placement.itemParent!);
        // Keeps the step locked on its way, even the one that moves to the first place.
        step.SetIsCanClaim(false);
        BezierCurveFollow way = step.curveFollow!;
        (way.curve, way.isByPercent, way.Enabled) = (placement.curveToPlacement, true, true);
        // Moves the step along the curve by its percentage, then switches the curve off so that it
        // no longer steers the step.
        Tween.Run(step, MoveSec, Ease.OutCubic, part => way.percent = part, () => way.Enabled = false);
    }

    private static void Remove(EndlessOfferView panel, EndlessOfferItemView step)
    {
        // Leaves the list first, so that loops over ItemViews such as ShowPrices don't meet a
        // destroyed view.
        panel.ItemViews.Remove(step);
        step.Unload();
        GameObject.Destroy(step.GameObject);
    }

    private static void Clear(EndlessOfferView panel)
    {
        // Remove shortens the list, so this takes the first view until none is left; a foreach
        // would fail on the changed list.
        while (panel.ItemViews.Count > 0)
            Remove(panel, panel.ItemViews[0]);
        foreach (EndlessOfferItemPlacement placement in panel.offerPlacements)
            placement.Unload();
    }
}
