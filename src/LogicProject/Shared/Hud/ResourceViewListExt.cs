namespace Tolvane.Merrowdale.View;

public static class ResourceViewListExt
{
    public static void OnInitialize(BaseGame game, BaseGameView gameView, ResourceViewList list) =>
        list.SetFlyUpPriority(game, gameView, list.flyUpPriority);

    /// <summary>
    /// Sets the priority of all counters in the list. If several counters show the same resource, rewards fly to the one with the highest
    /// priority.
    /// </summary>
    public static void SetFlyUpPriority(this ResourceViewList list, BaseGame game, BaseGameView gameView, int priority)
    {
        list.flyUpPriority = priority;
        foreach (ResourceView view in list.resourceViews)
            view.GetComponent<LootFlyUpReceiver>()?.priority = priority;
    }

    /// <summary>
    /// Updates the counter of a resource. Also shows it, if it was hidden because the player had never got that resource.
    /// </summary>
    public static void RefreshResource(this ResourceViewList list, BaseGame game, BaseGameView gameView, SpecType specType)
    {
        if (list.GetResourceView(specType) is { } view)
            ResourceViewExt.OnInitialize(game, gameView, view);
    }
}
