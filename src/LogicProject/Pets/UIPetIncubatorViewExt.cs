/*
 * Runs the panel in which the event pet is fed, grows and can be adopted. Initialize sets up the
 * fixed parts and then calls the refreshes that later events use: Show for the pet, ShowOffers for
 * the store. OnUpdateFourFPS renews the timer, closes the panel when the event is no longer
 * running, and opens the evolve panel when a choice is due. Feeding only raises a request, and the
 * food and XP events then lead back to Show. In the last-chance mode the panel has no timer and
 * stays open without a running event.
 */
using Lantern;
using Tolvane.Merrowdale.Pets;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>The panel of the young pet. While the player holds the feed button, the pet gets one bite after the other.</summary>
public static class UIPetIncubatorViewExt
{
    /// <summary>
    /// Amount sent with each feed request. The feed counter counts bites, not this amount, so the
    /// hint at the fourth bite comes when 4 x 5 = 20 have been requested.
    /// </summary>
    internal const int Bite = 5;

    private const int BitesUntilHint = 4;
    /// <summary>
    /// The first is the height of the level bar when the grandma view is hidden, the second the
    /// time in seconds before her cheering gives way to the idle animation.
    /// </summary>
    private const float WithoutHelp = 1380, GrannyGladSec = 1.6f;

    public static void Initialize(GardenGame game, GardenGameView gameView, UIPetIncubatorView view)
    {
        // Names can be typed by the player, so tags in them must appear as plain text instead of
        // changing the label's style.
        view.nameText!.RichText = false;
        view.grandmaView!.onButtonClick = () =>
            gameView.ViewEventPetBearClicked?.Invoke(EventDataPool.instance.GetViewEventPetBearClickedData());
        // The last-chance panel takes the place of the timer, the "more" panel and the grandma
        // view. IsLastChance must therefore be set before Initialize runs.
        view.timerPanel!.SetActive(!view.IsLastChance);
        view.morePanel!.SetActive(!view.IsLastChance);
        view.lastChancePanel!.SetActive(view.IsLastChance);
        view.grandmaView.GameObject.SetActive(!view.IsLastChance);
        if (view.IsLastChance)
            Panel.SetHeight(view.curLevelBar!, WithoutHelp);
        Show(game, gameView, view);
        ShowOffers(game, gameView, view);
        // Called at once, so that the timer has its text before the first regular update. It may
        // also close the panel right away if no event is running.
        OnUpdateFourFPS(game, gameView, view);
    }

    public static void OnUpdateFourFPS(GardenGame game, GardenGameView gameView, UIPetIncubatorView view)
    {
        if (PetRaising.Running(game) is { } running)
        {
            view.timerText!.Text = TimeLeft.Until(running.endAt);
            PetHelp.Show(game, view);
        }
        else if (!view.IsLastChance)
        {
            // Only the last-chance mode may outlive the running event. The return keeps a panel
            // that is about to close from opening the evolve panel below.
            view.RequestClose();
            return;
        }
        PetGrowthRow.ShowNext(game, gameView, view);
        // Requires this view to be in front. Once the evolve panel lies over it the check fails,
        // so further updates don't stack a second one. If the player closes that panel while the
        // choice is still due, a later update opens it again.
        if (PetGrowth.IsChoiceDue(game) && OverlaySubView.instance?.GetFrontOverlay() == view)
            UIPetEvolveCeremonyExt.Open(game, gameView);
    }

    public static void OnCloseButtonClick(GardenGame game, GardenGameView gameView, UIPetIncubatorView view) => view.RequestClose();

    public static void OnFeedButtonPressTick(GardenGame game, GardenGameView gameView, UIPetIncubatorView view)
    {
        // Stops before the request when there is nothing to feed. As this runs on each tick of a
        // held button, the message can come repeatedly.
        if (PetRaising.Biscuits(game) <= 0)
        {
            Panel.Say("PetEvent/NoBiscuits");
            Tween.Punch(view.foodStackView!.Transform, 0.06f);
            return;
        }
        // A grown pet or a pending choice skips the flying biscuit and the counter, but the
        // request below is still sent.
        if (!PetRaising.IsGrown(game) && !PetGrowth.IsChoiceDue(game))
        {
            PetMeadow.FlyBiscuit(view);
            // Tests for equality, so that single presses show the hint just once: the counter goes
            // 1, 2, 3, 4 and then beyond.
            if (++view.feedCounter == BitesUntilHint)
                TooltipSubView.instance?.OpenTooltip(view.feedButton!.Transform, ScriptLocalization.PetEvent.Feed,
                    ScriptLocalization.PetEvent.HoldToFeed);
        }
        gameView.ViewEventPetFeedRequested?.Invoke(EventDataPool.instance.GetViewEventPetFeedRequestedData(Bite));
    }

    /// <summary>
    /// Prevents the hint to hold the feed button, as the player is already holding it. The next bite raises the counter above the value at
    /// which the hint appears.
    /// </summary>
    public static void OnFeedLongPressStart(GardenGame game, GardenGameView gameView, UIPetIncubatorView view) =>
        view.feedCounter = BitesUntilHint;

    /// <summary>
    /// Opens the adoption dialog if adoption is possible, or else names the level it takes. Levels
    /// count from 0 inside and from 1 on screen, so an AdoptFrom of 4 is shown as 5. If the pet is
    /// home already and can't be adopted, a click does nothing.
    /// </summary>
    public static void OnAdoptButtonClick(GardenGame game, GardenGameView gameView, UIPetIncubatorView view)
    {
        if (PetRaising.CanAdopt(game))
            UIPetAdoptAndEquipDialogExt.Open(game, gameView);
        else if (!PetRaising.IsHome(game))
            Panel.Say("PetEvent/AdoptFrom", PetRaising.AdoptFrom + 1);
    }

    public static void OnNameEditButtonClick(GardenGame game, GardenGameView gameView, UIPetIncubatorView view) =>
        UIPetNameChangeDialogExt.Open(game, gameView, game.petEventManager.eventPet!);

    public static void OnTrainerButtonClick(GardenGame game, GardenGameView gameView, UIPetIncubatorView view) =>
        PetHelp.VisitTrainer(game, gameView);

    public static void OnCrateInfoButtonClick(GardenGame game, GardenGameView gameView, UIPetIncubatorView view) =>
        TooltipSubView.instance?.OpenTooltip(view.cratesInfoPosition!, new StringParamLoc("PetEvent/Balloons"),
            new StringParamLoc("PetEvent/BalloonsDes"));

    /// <summary>
    /// Show refills the whole pet part of the panel, including the cards of all owned pets, so
    /// updates of other resources are left out.
    /// </summary>
    public static void OnModelEventResourceUpdated(GardenGame game, GardenGameView gameView, UIPetIncubatorView view,
        ModelEventResourceUpdatedData data)
    {
        if (data.specType == SpecType.PetFood)
            Show(game, gameView, view);
    }

    public static void OnModelEventTolStoreUpdated(GardenGame game, GardenGameView gameView, UIPetIncubatorView view,
        ModelEventTolStoreUpdatedData data) => ShowOffers(game, gameView, view);

    /// <summary>
    /// The content belongs to the event that was current on opening, so the panel closes instead of
    /// switching to another pet.
    /// </summary>
    public static void OnModelEventPetEventIdChanged(GardenGame game, GardenGameView gameView, UIPetIncubatorView view,
        ModelEventPetEventIdChangedData data) => view.RequestClose();

    public static void OnModelEventPetXpUpdated(GardenGame game, GardenGameView gameView, UIPetIncubatorView view,
        ModelEventPetXpUpdatedData data) => Show(game, gameView, view);

    public static void OnModelEventPetLvlRewardClaimed(GardenGame game, GardenGameView gameView, UIPetIncubatorView view,
        ModelEventPetLvlRewardClaimedData data)
    {
        Panel.Say("PetEvent/Prize");
        LootGain.FlyFrom(view.petInfo!, game, gameView, data.reward);
        Show(game, gameView, view);
    }

    public static void OnModelEventPetChoiceChanged(GardenGame game, GardenGameView gameView, UIPetIncubatorView view,
        ModelEventPetChoiceChangedData data)
    {
        Show(game, gameView, view);
        Tween.Punch(view.petInfo!.Transform, 0.25f, 0.6f);
    }

    public static void OnModelEventPetAdopted(GardenGame game, GardenGameView gameView, UIPetIncubatorView view,
        ModelEventPetAdoptedData data) => Show(game, gameView, view);

    public static void OnModelEventPetNameChanged(GardenGame game, GardenGameView gameView, UIPetIncubatorView view,
        ModelEventPetNameChangedData data) => Show(game, gameView, view);

    public static void OnModelEventPetEventBearDropCurrency(GardenGame game, GardenGameView gameView, UIPetIncubatorView view,
        ModelEventPetEventBearDropCurrencyData data)
    {
        Panel.Say("PetEvent/GrannyGave", data.dropCount);
        Tween.Punch(view.grandmaView!.Transform, 0.12f, 0.4f);
        // Without restart, a gift that arrives during the cheering might not be seen as a new one.
        view.grandmaView.grandma!.Play("cheer", restart: true);
        view.CallLater(() => view.grandmaView.grandma.Play("idle"), GrannyGladSec);
        PetHelp.Show(game, view);
    }

    /// <summary>
    /// Common refresh for the pet events. It reads everything from the game's state, not from the
    /// event data, so it can be called after any change. Without an event pet, it leaves the view
    /// as it was.
    /// </summary>
    private static void Show(GardenGame game, GardenGameView gameView, UIPetIncubatorView view)
    {
        PetEventManager state = game.petEventManager;
        if (state.eventPet is not { } pet)
            return;
        int needed = PetRaising.BiscuitsTo(game, state.petLvl);
        bool isGrown = PetRaising.IsGrown(game), canAdopt = PetRaising.CanAdopt(game);
        view.petInfo!.Initialize(game, gameView, pet);
        PetMeadow.Show(game, view);
        view.nameText!.Text = PetRaising.NameOf(pet);
        view.evolveAndLevelText!.Text = new StringParamLoc("PetEvent/Level", state.petLvl + 1);
        // The cast avoids integer division: 30 of 120 gives 0.25, not 0. A grown pet gets a full
        // bar without dividing, so the needed amount doesn't matter then.
        view.curLevelBar!.UpdateValue(isGrown ? 1 : state.petXp / (float)needed);
        view.curXpText!.Text = isGrown ? ScriptLocalization.PetEvent.Grownup : new StringParamLoc("Quest/Progress", state.petXp, needed);
        view.foodCountText!.Text = new IdleNum(PetRaising.Biscuits(game)).ToString();
        view.feedButton!.GameObject.SetActive(!isGrown);
        view.feedButton.button!.IsGray = PetRaising.Biscuits(game) <= 0;
        // Mark the feed button if there are enough biscuits for the next size.
        view.anchorFeedAlert!.AddOrRemoveChild(PetRaising.HasEnoughForNext(game));
        // The button disappears once the pet is home. Before that it stays visible, grey and with
        // a lock until adoption is possible.
        view.adoptButton!.GameObject.SetActive(!PetRaising.IsHome(game));
        view.adoptButton.IsGray = !canAdopt;
        view.anchorAdoptLock!.AddOrRemoveChild(!canAdopt);
        PetGrowthRow.Show(game, gameView, view);
        ShowHome(game, gameView, view);
    }

    private static void ShowOffers(GardenGame game, GardenGameView gameView, UIPetIncubatorView view)
    {
        // Puts the daily sets before the other offer sets, and the cells are filled in that order.
        // Missing store data or a missing list counts as empty, but each set must have its offers.
        TolStore.TolSpecialOffer[] offers = [
            .. (game.storeManager.tolStoreData?.petDailySets ?? []).Concat(game.storeManager.tolStoreData?.petOfferSets ?? [])
                .SelectMany(static set => set.offers!)];
        view.noOffersPanel?.SetActive(offers.Length == 0);
        // Goes through the cells, not the offers. With 2 offers and 3 cells the third cell is
        // hidden, and with 4 offers the last one isn't shown.
        for (int i = 0; i < view.offerCells.Length; i++)
        {
            view.offerCells[i]!.GameObject.SetActive(i < offers.Length);
            if (i < offers.Length)
                view.offerCells[i]!.Initialize(game, gameView, offers[i]);
        }
    }

    /// <summary>Lists the pets that have already moved in with the player.</summary>
    private static void ShowHome(GardenGame game, GardenGameView gameView, UIPetIncubatorView view)
    {
        // Returns the old cards first, or each refresh would add the same pets again.
        view.homePool!.ReleaseAll();
        view.noFriendsPanel!.SetActive(game.petManager.GetPetCount() == 0);
        foreach (Pet friend in game.petManager.GetAllPets())
        {
            UIPetCard card = view.homePool.Get<UIPetCard>()!;
            card.petInfo!.Initialize(game, gameView, friend);
            // Each pass of the loop has its own friend, so each card opens its own pet. Assigning
            // also replaces the handler a reused card may still have.
            card.OnClick = () => UIPetInfoViewExt.Open(game, gameView, friend);
        }
    }
}
