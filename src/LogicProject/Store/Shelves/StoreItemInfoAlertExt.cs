namespace Tolvane.Merrowdale.View;

/// <summary>Only a present gets a badge.</summary>
public static class StoreItemInfoAlertExt
{
    public static void OnInitialize(BaseGame game, BaseGameView gameView, StoreItemInfoAlert info) =>
        info.anchorAlert?.AddOrRemoveChild(info.Offer is { cost: null } present && !present.IsLimitReached());

    public static void OnUnload(BaseGame? game, BaseGameView? gameView, StoreItemInfoAlert info) => info.anchorAlert?.Unload();
}
