/*
 * Hosts the two steps of a request as nested panels behind two anchors, which the rules fill and
 * switch. UIHouseView drives the display and the events, and this class adds the hook calls.
 * Unloading clears the anchors, the routine and the panel references together.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>
/// The panel of requests, in which bears ask for a house: first the choice of a request, then the decor that this house needs.
/// </summary>
public class UIHouseRequestView : UIHouseView
{
    public UIAnchor? anchorHouseSelectView, anchorDecorSelectView;
    public GameObject? noContentPanel;

    public UIHouseSelectView? HouseSelectView { get; set; }

    public UIHouseRequestDecorSelectView? DecorSelectView { get; set; }

    public Routine? InitializeCoroutine { get; set; }

    public override void OnInitialize() => this.Hook().Call(Game, GameView, this);

    public override void OnUnload()
    {
        anchorHouseSelectView?.Unload();
        anchorDecorSelectView?.Unload();
        // The routine has to be stopped before its reference is dropped, as nothing here could
        // reach it afterwards.
        StopRoutine(InitializeCoroutine);
        (InitializeCoroutine, HouseSelectView, DecorSelectView) = (null, null, null);
    }

    public override void OnHouseDecorEditEnd() => this.Hook().Call(Game, GameView, this);

    public override void OnViewDisplayChanged(bool isDisplay)
    {
        base.OnViewDisplayChanged(isDisplay);
        this.Hook().Call(Game, GameView, this, isDisplay);
    }

    public override void OnModelEventHouseChanged(ModelEventHouseChangedData data)
    {
        base.OnModelEventHouseChanged(data);
        this.Hook().Call(Game, GameView, this, data);
    }

    /// <summary>
    /// The first call comes from Initialize, ahead of OnInitialize, so the nested panels may still
    /// be null then.
    /// </summary>
    public override void OnDisplayChanged(bool isDisplay) => this.Hook().Call(Game, GameView, this, isDisplay);
}
