namespace Tolvane.Merrowdale.View;

/// <summary>Shows an alert on offers that are free and can be taken now.</summary>
public static class StoreItemInfoAlertExt
{
    public static void OnInitialize(BaseGame game, BaseGameView gameView, StoreItemInfoAlert info) =>
        info.anchorAlert?.AddOrRemoveChild(info.Offer is { cost: null } present && !present.IsAway());

    public static void OnUnload(BaseGame? game, BaseGameView? gameView, StoreItemInfoAlert info) => info.anchorAlert?.Unload();
}
