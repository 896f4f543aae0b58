/*
 * Shows decor in a list and reports taps on it. Both Initialize overloads end in Bind, which
 * stores the state before running the rule that fills the cell; Refresh later runs its own rule on
 * that state. OnUnload releases the child views and the callback, after which taps do nothing.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>List cell for decor: for a kind of decor, or for a piece that stands in a house.</summary>
public class UIHouseDecorCell : EnhancedGridCell
{
    public UIButton? button;
    public UIHouseDecorInfo? decorInfo;
    public GameObject? ownedPanel;
    public Label? ownedCountText;
    public UICostButton? costButton;
    public UIAnchor? anchorAlert, anchorAnimated;
    public Action<string>? onClick;

    public HouseCategory HouseCategory { get; private set; }

    public string? TemplateId { get; private set; }

    public long InstanceId { get; private set; }

    public HouseGame? Game { get; private set; }

    public HouseGameView? GameView { get; private set; }

    public void Initialize(HouseGame game, HouseGameView gameView, HouseCategory houseCategory, string templateId) =>
        Bind(game, gameView, houseCategory, templateId, 0);

    /// <summary>
    /// Searches the houses of the category, skipping null entries, and takes the template ID of the
    /// first piece found. If none has this instance, TemplateId is null: the rule still runs, but
    /// taps are ignored.
    /// </summary>
    public void Initialize(HouseGame game, HouseGameView gameView, HouseCategory houseCategory, long instanceId) =>
        Bind(game, gameView, houseCategory,
            game.houseManager.GetHousesByCategory(houseCategory).Select(h => h?.GetHouseDecor(instanceId))
            .FirstOrDefault(static d => d != null)?.templateId, instanceId);

    public override void Refresh() => this.Hook().Call(Game, GameView, this);

    /// <summary>Called when the player taps the cell. Ignores taps on an empty cell.</summary>
    public void OnButtonClick()
    {
        // A placed piece also reports its template ID, not its instance ID.
        if (TemplateId != null)
            onClick?.Invoke(TemplateId);
    }

    public override void OnUnload()
    {
        costButton?.Unload();
        anchorAlert?.Unload();
        anchorAnimated?.Unload();
        decorInfo?.Unload();
        (Game, GameView, TemplateId, onClick) = (null, null, null, null);
        base.OnUnload();
    }

    /// <summary>
    /// An instanceId of 0 marks a kind of decor, not a placed piece. The hook is named "Initialize"
    /// because the call is made from here, not from the overloads.
    /// </summary>
    private void Bind(HouseGame game, HouseGameView gameView, HouseCategory category, string? templateId, long instanceId)
    {
        (Game, GameView, HouseCategory, TemplateId, InstanceId) = (game, gameView, category, templateId, instanceId);
        this.Hook("Initialize").Call(game, gameView, this, category, templateId, instanceId);
    }
}
