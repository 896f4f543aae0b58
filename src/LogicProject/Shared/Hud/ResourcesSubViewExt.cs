using Lantern;

namespace Tolvane.Merrowdale.View;

public static class ResourcesSubViewExt
{
    /// <summary>The counter of that kind, in the row or outside it.</summary>
    public static ResourceView? GetResourceView(this ResourcesSubView view, SpecType specType) =>
        view.ResourceViewList?.GetResourceView(specType) ?? view.ResourceViews.Find(v => v.specType == specType);

    /// <summary>Where things of that kind fly to: to their counter, or to one that appears for them.</summary>
    public static LootFlyUpReceiver? GetLootFlyUpReceiver(this ResourcesSubView view, SpecType specType)
    {
        BaseGameView gameView = view.GameView!;
        if (!view.IsDisplayed || !gameView.IsViewDisplayed || !UIResourceInfoExt.IsSupportedType(specType))
            return null;
        // What comes in may be the first that its counter was waiting for.
        if (view.ResourceViewList?.GetResourceView(specType) is { GameObject.ActiveSelf: false } waiting)
            ResourceViewExt.OnInitialize(view.Game!, gameView, waiting);
        // A keepsake is nothing that is counted.
        ResourceView? counter = view.GetResourceView(specType) is { IsActiveAndEnabled: true } known ? known
            : specType.GetPlayerOwnCount(view.Game!) > IdleNum.zero ? view.AddOrGetHiddenResourceView(specType, view.hiddenResourcePrefab) : null;
        counter?.GetComponent<PassingCounter>()?.Stay();
        return counter?.GetComponent<LootFlyUpReceiver>();
    }

    public static ResourceView? AddOrGetHiddenResourceView(this ResourcesSubView view, SpecType specType, TolAssetPrefab? prefab)
    {
        BaseGame game = view.Game!;
        BaseGameView gameView = view.GameView!;
        if (view.ResourceViews.Find(v => v.specType == specType) is { } present)
            return present;
        if (view.hiddenResourceParent == null || prefab?.GetPrefab<ResourceView>() is not { } template)
            return null;
        ResourceView counter = GameObject.Instantiate(template, view.hiddenResourceParent);
        view.ResourceViews.Add(counter);
        counter.specType = specType;
        counter.GetComponent<LootFlyUpReceiver>()?.specType = specType;
        counter.GetComponent<PassingCounter>()?.Gone = () => view.RemoveHiddenResourceView(specType);
        counter.GameObject.Find("Icon")?.GetComponent<Image>()?.Sprite = Icons.Of(specType);
        counter.Initialize(game, gameView);
        // Whatever flies here asks at once where that is.
        Layouts.Run();
        return counter;
    }

    public static void RemoveHiddenResourceView(this ResourcesSubView view, SpecType specType)
    {
        if (view.ResourceViews.Find(v => v.specType == specType) is not { } counter)
            return;
        view.ResourceViews.Remove(counter);
        counter.Unload();
        GameObject.Destroy(counter.GameObject);
    }
}
