namespace Tolvane.Merrowdale.View;

// The components in this file update a unit's look. They work the same in every state of the unit.

/// <summary>Updates the look of the player's bears as soon as they wear other gear or clothes.</summary>
public class UnitViewCtrlAvatar : UnitViewCtrl
{
    public override void OnInitialize(BaseGame game, BaseGameView gameView) => Listen(isListening: true);

    public override void OnUnload() => Listen(isListening: false);

    private void Listen(bool isListening)
    {
        Game!.ModelEventGearEquipped.Set(OnModelEventGearEquipped, isListening);
        Game.ModelEventOutfitEquipped.Set(OnModelEventOutfitEquipped, isListening);
    }

    private void OnModelEventGearEquipped(ModelEventGearEquippedData data) => Rules().Call(Game, GameView, this, data);

    private void OnModelEventOutfitEquipped(ModelEventOutfitEquippedData data) => Rules().Call(Game, GameView, this, data);

    private static HookRef Rules([System.Runtime.CompilerServices.CallerMemberName] string method = "") =>
        Hook.Named("Tolvane.Merrowdale.View.UnitViewCtrlAvatarHandler", method);
}

/// <summary>Updates a pet when it grows or gets a new coat.</summary>
public class UnitViewCtrlPet : UnitViewCtrl
{
    public override void OnInitialize(BaseGame game, BaseGameView gameView) =>
        game.ModelEventOwnedPetUpdated.Set(OnModelEventOwnedPetUpdated, true);

    public override void OnUnload() => Game!.ModelEventOwnedPetUpdated.Set(OnModelEventOwnedPetUpdated, false);

    private void OnModelEventOwnedPetUpdated(ModelEventOwnedPetUpdatedData data) =>
        Hook.Named("Tolvane.Merrowdale.View.UnitViewCtrlPetHandler").Call(Game, GameView, this, data);
}

/// <summary>Updates the look of a unit that gets another skin.</summary>
public class UnitViewCtrlSkin : UnitViewCtrl
{
    public override void OnInitialize(BaseGame game, BaseGameView gameView) =>
        game.ModelEventSkinChanged.Set(OnModelEventSkinChanged, true);

    public override void OnUnload() => Game!.ModelEventSkinChanged.Set(OnModelEventSkinChanged, false);

    private void OnModelEventSkinChanged(ModelEventSkinChangedData data) =>
        Hook.Named("Tolvane.Merrowdale.View.UnitViewCtrlSkinHandler").Call(Game, GameView, this, data);
}
