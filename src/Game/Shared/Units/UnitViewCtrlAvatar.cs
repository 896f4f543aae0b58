namespace Tolvane.Merrowdale.View;

// These belong to somebody as long as they are there, whatever they do, and follow what changes about them.

/// <summary>The player's own bears: new gear and clothes are put on at once.</summary>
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

/// <summary>A pet: it grows, and gets a new coat.</summary>
public class UnitViewCtrlPet : UnitViewCtrl
{
    public override void OnInitialize(BaseGame game, BaseGameView gameView) =>
        game.ModelEventOwnedPetUpdated.Set(OnModelEventOwnedPetUpdated, true);

    public override void OnUnload() => Game!.ModelEventOwnedPetUpdated.Set(OnModelEventOwnedPetUpdated, false);

    private void OnModelEventOwnedPetUpdated(ModelEventOwnedPetUpdatedData data) =>
        Hook.Named("Tolvane.Merrowdale.View.UnitViewCtrlPetHandler").Call(Game, GameView, this, data);
}

/// <summary>What somebody wears while an event is on.</summary>
public class UnitViewCtrlSkin : UnitViewCtrl
{
    public override void OnInitialize(BaseGame game, BaseGameView gameView) =>
        game.ModelEventSkinChanged.Set(OnModelEventSkinChanged, true);

    public override void OnUnload() => Game!.ModelEventSkinChanged.Set(OnModelEventSkinChanged, false);

    private void OnModelEventSkinChanged(ModelEventSkinChangedData data) =>
        Hook.Named("Tolvane.Merrowdale.View.UnitViewCtrlSkinHandler").Call(Game, GameView, this, data);
}
