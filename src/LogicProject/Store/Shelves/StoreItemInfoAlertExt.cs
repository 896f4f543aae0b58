namespace Tolvane.Merrowdale.View;

/// <summary>Shows an alert on free offers that can be taken now.</summary>
public static class StoreItemInfoAlertExt
{
    public static void OnInitialize(BaseGame game, BaseGameView gameView, StoreItemInfoAlert info) =>
        info.anchorAlert?.AddOrRemoveChild(info.Offer is { cost: null } present && !present.IsAway());

    public static void OnUnload(BaseGame? game, BaseGameView? gameView, StoreItemInfoAlert info) => info.anchorAlert?.Unload();
}
