namespace Tolvane.Merrowdale.View;

// These components stay on their unit in every state, and keep its look up to date.

/// <summary>The player's own bears: puts on new gear and clothes at once.</summary>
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

/// <summary>Dresses a unit for the running event.</summary>
public class UnitViewCtrlSkin : UnitViewCtrl
{
    public override void OnInitialize(BaseGame game, BaseGameView gameView) =>
        game.ModelEventSkinChanged.Set(OnModelEventSkinChanged, true);

    public override void OnUnload() => Game!.ModelEventSkinChanged.Set(OnModelEventSkinChanged, false);

    private void OnModelEventSkinChanged(ModelEventSkinChangedData data) =>
        Hook.Named("Tolvane.Merrowdale.View.UnitViewCtrlSkinHandler").Call(Game, GameView, this, data);
}
