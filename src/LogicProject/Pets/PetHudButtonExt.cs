using Lantern;
using Tolvane.Merrowdale.Pets;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

public static class PetHudButtonExt
{
    public static void OnInitialize(GardenGame game, GardenGameView gameView, PetHudButton button) =>
        OnUpdateFourFPS(game, gameView, button);

    /// <summary>
    /// Updates the button: a star for a new pet, an alert when the player can do something for it, and a lock while the next pet is only
    /// announced.
    /// </summary>
    public static void OnUpdateFourFPS(GardenGame game, GardenGameView gameView, PetHudButton button)
    {
        PetEventDef? running = PetRaising.IsKnown(game) && HudGate.IsOpen(game, "Pet") ? PetRaising.Running(game) : null;
        bool isAnnounced = running == null && (PetRaising.IsNearlyKnown(game) || NextIn(game) > 0) && HudGate.IsOpen(game, "PetSoon");
        button.GameObject.SetActive(running != null || isAnnounced);
        button.anchorLock!.AddOrRemoveChild(isAnnounced);
        button.iconTimer!.SetActive(running != null || NextIn(game) > 0);
        if (running != null || isAnnounced)
            ShowPet(button, running != null ? game.petEventManager.eventPet : null);
        if (isAnnounced)
        {
            button.timerText!.Text = WaitTime.Of(NextIn(game));
            button.anchorNew!.AddOrRemoveChild(false);
            button.anchorAlert!.AddOrRemoveChild(false);
        }
        if (running == null)
            return;
        bool isNew = !game.petEventManager.wasEventOpened;
        button.timerText!.Text = TimeLeft.Until(running.endAt);
        button.anchorNew!.AddOrRemoveChild(isNew);
        button.anchorAlert!.AddOrRemoveChild(!isNew && (PetGrowth.IsChoiceDue(game) || PetRaising.CanAdopt(game) || PetGranny.IsReady(game)
            || PetRaising.HasEnoughForNext(game)));
    }

    public static void OnButtonClick(GardenGame game, GardenGameView gameView, PetHudButton button)
    {
        if (PetRaising.Running(game) != null)
            Open(game, gameView);
        else
            TooltipSubView.instance?.OpenTooltip(button.TooltipPosition!, ScriptLocalization.Pet.Title, PetRaising.IsNearlyKnown(game)
                ? ScriptLocalization.PetEvent.Soon
                : new StringParamLoc("PetEvent/ComesIn", WaitTime.Of(NextIn(game))));
    }

    /// <summary>Animates the button when a plate of Granny's biscuits is ready.</summary>
    public static void OnModelEventPetEventBearStateChanged(GardenGame game, GardenGameView gameView, PetHudButton button,
        ModelEventPetEventBearStateChangedData data)
    {
        if (data.isReadyToClaim && button.GameObject.IsActive)
            Tween.Punch(button.Transform, 0.2f, 0.4f);
    }

    public static void OnModelEventPetEventIdChanged(GardenGame game, GardenGameView gameView, PetHudButton button,
        ModelEventPetEventIdChangedData data)
    {
        if (PetRaising.IsHalfGrown(game))
            Panel.Say("PetEvent/Stays", PetRaising.NameOf(game.petEventManager.eventPet!));
    }

    public static void OnModelEventResourceUpdated(GardenGame game, GardenGameView gameView, PetHudButton button,
        ModelEventResourceUpdatedData data)
    {
        if (data.specType != SpecType.PetFood || data.newValue <= data.oldValue || !button.GameObject.IsActive || !Panel.IsScreenFree)
            return;
        Tween.Punch(button.Transform, 0.2f, 0.4f);
    }

    /// <summary>Shows the pet that is growing up; before the player has one, the animal of the week.</summary>
    private static void ShowPet(PetHudButton button, Pet? pet)
    {
        string? kind = pet?.templateId ?? (PetEventDef.GetActive() ?? PetEventDef.GetNextUpcomingEvent())?.petTemplateId;
        if (kind == null || (pet?.IsSame(button.ShownPet) ?? kind == button.ShownPet?.templateId))
            return;
        button.ShownPet = pet != null ? Pet.CreateClone(pet) : Pet.CreateNew(kind, 0, 0);
        // The template's clip applies only once the drawer has been opened. Until then the figure would play a moving one, which starts at
        // a random position and so changes the luck of simulated players.
        button.figure!.Play("still");
        button.figure.Look = PetLooks.Of(button.ShownPet);
    }

    /// <summary>Seconds until the next pet comes; 0 if there is one now, or if the player hasn't unlocked pets yet.</summary>
    private static long NextIn(GardenGame game) =>
        PetRaising.IsKnown(game) && PetEventDef.GetActive() == null && PetEventDef.GetNextUpcomingEvent() is { } next
            ? Math.Max(0, next.startAt - ServerTime.Unix)
            : 0;

    /// <summary>
    /// Opens the panel for a pet that the player has tapped: the event's panel for the young pet of the week, the info panel for a pet that
    /// has moved in.
    /// </summary>
    internal static void Tap(GardenGame game, GardenGameView gameView, string petId)
    {
        if (PetRaising.Running(game) != null && game.petEventManager.eventPet?.templateId == petId)
            Open(game, gameView);
        else if (game.petManager.GetPet(petId) is { } friend)
            UIPetInfoViewExt.Open(game, gameView, friend);
    }

    internal static UIPetIncubatorView? Open(GardenGame game, GardenGameView gameView, bool isLastChance = false)
    {
        if (PetRaising.Running(game) == null && !isLastChance)
            return null;
        gameView.ViewEventPetIncubatorOpened?.Invoke(EventDataPool.instance.GetViewEventPetIncubatorOpenedData());
        return Panel.Open<UIPetIncubatorView>("pets/pet", panel => panel.Initialize(game, gameView, isLastChance));
    }
}
