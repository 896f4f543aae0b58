namespace Tolvane.Merrowdale.View;

public static class ResourceViewListExt
{
    public static void OnInitialize(BaseGame game, BaseGameView gameView, ResourceViewList list) =>
        list.SetFlyUpPriority(game, gameView, list.flyUpPriority);

    /// <summary>Of several rows that count the same, what is won flies to the highest.</summary>
    public static void SetFlyUpPriority(this ResourceViewList list, BaseGame game, BaseGameView gameView, int priority)
    {
        list.flyUpPriority = priority;
        foreach (ResourceView view in list.resourceViews)
            view.GetComponent<LootFlyUpReceiver>()?.priority = priority;
    }

    /// <summary>Shows the counter of that kind anew: what comes in may be the first that it was waiting for.</summary>
    public static void RefreshResource(this ResourceViewList list, BaseGame game, BaseGameView gameView, SpecType specType)
    {
        if (list.GetResourceView(specType) is { } view)
            ResourceViewExt.OnInitialize(game, gameView, view);
    }
}
