using System.Numerics;
using Lantern;

namespace Tolvane.Merrowdale.View;

public static class ResourcesSubViewExt
{
    /// <summary>Finds the counter of a resource, in the row of counters or elsewhere on the screen.</summary>
    public static ResourceView? GetResourceView(this ResourcesSubView view, SpecType specType) =>
        view.ResourceViewList?.GetResourceView(specType) ?? view.ResourceViews.Find(v => v.specType == specType);

    /// <summary>
    /// Returns the counter to which rewards of this kind fly. If none is on the screen, creates a temporary one, unless it would show 0.
    /// </summary>
    public static LootFlyUpReceiver? GetLootFlyUpReceiver(this ResourcesSubView view, SpecType specType)
    {
        // The view may have been closed while the reward was on its way.
        if (!view.IsDisplayed || view.GameView is not { IsViewDisplayed: true } gameView || !UIResourceInfoExt.IsSupportedType(specType))
            return null;
        if (view.ResourceViewList is { } row && row.GetResourceView(specType) is { GameObject.ActiveSelf: false })
            row.RefreshResource(view.Game!, gameView, specType);
        // If there is no counter yet, create one, unless it would show 0, as it always would for rewards that aren't counted, such as
        // keepsakes.
        ResourceView? counter = view.GetResourceView(specType) is { IsActiveAndEnabled: true } known ? known
            : specType.GetPlayerOwnCount(view.Game!) > IdleNum.zero
            ? view.AddOrGetHiddenResourceView(specType, view.hiddenResourcePrefab)
            : null;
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
        counter.SetSpecType(specType);
        counter.GetComponent<PassingCounter>()?.Gone = () => view.RemoveHiddenResourceView(specType);
        counter.Initialize(game, gameView);
        // Update the layout now: the flying reward needs the counter's position at once.
        Layouts.Run();
        return counter;
    }

    /// <summary>Shows a label with the reward. The label rises from this position in the world.</summary>
    internal static void ShowFlyingLootLabel(this ResourcesSubView view, Vector3 position, LootChest loot) =>
        LootGainSubView.instance?.FlyUpLootLabel(view.Game!, view.GameView, loot, Camera.Main!.WorldToScreen(position));

    public static void RemoveHiddenResourceView(this ResourcesSubView view, SpecType specType)
    {
        if (view.ResourceViews.Find(v => v.specType == specType) is not { } counter)
            return;
        view.ResourceViews.Remove(counter);
        counter.Unload();
        GameObject.Destroy(counter.GameObject);
    }
}
