/*
 * Holds the game, the view and the tower data for the dialog, and leaves what the dialog shows to
 * the hooks that Initialize and OnUnload call.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Confirmation dialog for leaving the tower. Shows what the player has won already, and what they could still win.</summary>
public class UITowerExitDialog : UIOverlay
{
    public UIObjectPool? DiscoveredRewardsPool, PossibleRewardsPool;
    public UIButton? exitButton, continueButton;
    public GameObject? PotentialRewardsGroup, ZeroRewardsGroup, DiscoveredRewardsGroup;

    [RuntimeOnly] public Action<bool>? OnClaimConfirmationResult;

    public GardenGame? Game { get; private set; }

    public GardenGameView? GameView { get; private set; }

    public PetTowerData? PetTowerData { get; private set; }

    /// <summary>
    /// A game or view of another type is stored as null by the casts and doesn't throw. The list of
    /// potential loot isn't kept: only the hook receives it.
    /// </summary>
    public void Initialize(BaseGame game, BaseGameView gameView, PetTowerData petTowerData, List<LootChest> potentialLoot)
    {
        (Game, GameView, PetTowerData) = (game as GardenGame, gameView as GardenGameView, petTowerData);
        this.Hook().Call(Game, GameView, this, petTowerData, potentialLoot);
    }

    public override void OnUnload()
    {
        // The tower data also marks whether the dialog is in use. It is cleared below, so a second
        // unload stops here.
        if (PetTowerData == null)
            return;
        // Runs before the fields are cleared, so the hook still gets the game and the view.
        this.Hook().Call(Game, GameView, this);
        (OnClaimConfirmationResult, Game, GameView, PetTowerData) = (null, null, null, null);
        DiscoveredRewardsPool?.ReleaseAll();
        PossibleRewardsPool?.ReleaseAll();
        base.OnUnload();
    }
}
