/*
 * Keeps the game, its view and the outfit's id, and leaves the display to a hook, until Unload
 * releases the outfit's picture and drops all three.
 */
using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>Shows an outfit that brings bonuses in this race.</summary>
public class UIRaceFeaturedOutfitView : Component, IUnloadable
{
    public UIOutfitInfo? outfitInfo;
    public GameObject? isEquippedPanel, lockedPanel;

    public BaseGame? Game { get; private set; }

    public BaseGameView? GameView { get; private set; }

    public string? OutfitId { get; private set; }

    public void Initialize(BaseGame game, BaseGameView? gameView, string outfitId)
    {
        (Game, GameView, OutfitId) = (game, gameView, outfitId);
        // The properties are set by now, so the rule can read them from the view too.
        this.Hook().Call(game, gameView, this, outfitId);
    }

    public void Unload()
    {
        outfitInfo?.Unload();
        (Game, GameView, OutfitId) = (null, null, null);
    }
}
