/*
 * Ties one decor slot in the yard to its game view. Initialize subscribes to preview requests,
 * sets up the base object and then runs a hook; clicks go out as an event of the game view.
 * OnUnload undoes this in reverse, with its hook running while the references are still set.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>The sprite of the decor at a place in the yard.</summary>
public class DecorSprite : GardenObjectSprite
{
    public SpriteRenderer[] spriteRndrs = [];
}

/// <summary>The view of one place for decor in the yard.</summary>
public class DecorSlotView : SelectableGardenObjectView
{
    public Anchor? anchorDecorSprite;

    public YardGame? Game { get; private set; }

    public YardGameView? GameView { get; private set; }

    public string? DecorSlotId { get; private set; }

    public DecorSprite? DecorSprite { get; set; }

    /// <summary>Whether the place shows a preview of decor that the player hasn't chosen yet.</summary>
    public bool IsPreviewing { get; set; }

    public string? DisplayDecorId { get; set; }

    public void Initialize(YardGame game, YardGameView gameView, BaseRoomView roomView, string decorSlotId,
        PlacementSettings placementSettings)
    {
        (Game, GameView, DecorSlotId) = (game, gameView, decorSlotId);
        // Removing before adding prevents a double subscription if the view is initialized again
        // without an unload.
        gameView.ViewEventDecorPreviewRequested -= OnViewEventDecorPreviewRequested;
        gameView.ViewEventDecorPreviewRequested += OnViewEventDecorPreviewRequested;
        // The fields above are set first, because overrides such as SetOrientation pass them to
        // hooks.
        OnInitialize(roomView, decorSlotId, placementSettings);
        this.Hook().Call(game, gameView, this, decorSlotId, placementSettings);
    }

    public override void OnClicked()
    {
        base.OnClicked();
        // DecorSlotId is set and cleared together with GameView, so it is not expected to be null
        // when a view is present.
        GameView?.ViewEventDecorSlotClicked?.Invoke(EventDataPool.instance.GetViewEventDecorSlotClickedData(DecorSlotId!));
    }

    public override void SetOrientation(bool isFacingRight)
    {
        base.SetOrientation(isFacingRight);
        this.Hook().Call(Game, GameView, this, isFacingRight);
    }

    public override void OnUnload()
    {
        // The game view may be destroyed before its slots, or never have been set.
        if (GameView.IsAlive())
            GameView.ViewEventDecorPreviewRequested -= OnViewEventDecorPreviewRequested;
        // Must run before the fields are cleared, since the hook receives the game and can still
        // read the slot id.
        this.Hook().Call(Game, GameView, this);
        (Game, GameView, DecorSlotId, DisplayDecorId, IsPreviewing) = (null, null, null, null, false);
        base.OnUnload();
    }

    private void OnViewEventDecorPreviewRequested(ViewEventDecorPreviewRequestedData data) => this.Hook().Call(Game, GameView, this, data);
}
