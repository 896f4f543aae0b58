using Lantern;
using Tolvane.Merrowdale.AI;
using Tolvane.Merrowdale.Pets;

namespace Tolvane.Merrowdale.View;

public static class PetHudButtonExt
{
    public static void OnInitialize(GardenGame game, GardenGameView gameView, PetHudButton button) => OnUpdateFourFPS(game, gameView, button);

    /// <summary>A new animal has a star; an alert is there when something can be done for it.</summary>
    public static void OnUpdateFourFPS(GardenGame game, GardenGameView gameView, PetHudButton button)
    {
        PetEventDef? running = PetRaising.IsKnown(game) && HudGate.IsOpen(game, "Pet") ? PetRaising.Running(game) : null;
        button.GameObject.SetActive(running != null);
        if (running == null)
            return;
        bool isNew = !game.petEventManager.wasEventOpened;
        button.timerText!.Text = TimeUtil.GetTimeSpanStringShort(TimeSpan.FromSeconds(running.endAt - ServerTime.Unix));
        button.anchorNew!.AddOrRemoveChild(isNew);
        button.anchorAlert!.AddOrRemoveChild(!isNew && (PetGrowth.IsChoiceDue(game) || PetRaising.CanAdopt(game) || PetGranny.IsReady(game)
            || !PetRaising.IsGrown(game) && PetRaising.Biscuits(game) >= PetRaising.BiscuitsTo(game.petEventManager.petLvl) - game.petEventManager.petXp));
    }

    public static void OnButtonClick(GardenGame game, GardenGameView gameView, PetHudButton button) => Open(game, gameView);

    /// <summary>Found biscuits are told in the garden, where nobody sees them otherwise.</summary>
    public static void OnModelEventResourceUpdated(GardenGame game, GardenGameView gameView, PetHudButton button, ModelEventResourceUpdatedData data)
    {
        if (data.specType != SpecType.PetFood || data.newValue <= data.oldValue || !button.GameObject.IsActive || !Panel.IsScreenFree)
            return;
        Panel.Say("PetEvent/Found", data.newValue - data.oldValue);
        Tween.Punch(button.Transform, 0.2f, 0.4f);
    }

    /// <summary>The young one leads to its panel, a friend of the house to its own.</summary>
    internal static void Tap(GardenGame game, GardenGameView gameView, string petId)
    {
        if (PetRaising.Running(game)?.petTemplateId == petId)
            Open(game, gameView);
        else if (game.petManager.GetPet(petId) is { } friend)
            UIPetInfoViewExt.Open(game, gameView, friend);
    }

    internal static void Open(GardenGame game, GardenGameView gameView)
    {
        if (PetRaising.Running(game) == null)
            return;
        gameView.ViewEventPetIncubatorOpened?.Invoke(EventDataPool.instance.GetViewEventPetIncubatorOpenedData());
        Panel.Open<UIPetIncubatorView>("pets/pet", panel => panel.Initialize(game, gameView, isLastChance: false));
    }
}
