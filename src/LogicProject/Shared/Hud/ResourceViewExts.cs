/*
 * Finds the counter on which a flying reward lands, and updates counters when resources change.
 * GetLootFlyUpReceiver takes an active counter of the resource, or else asks
 * AddOrGetHiddenResourceView, which can create one from a prefab. A PassingCounter on it fades it
 * in and out and calls Gone when its time is up, which leads to RemoveHiddenResourceView.
 * ResourceViews holds the created counters, so lookup and removal both depend on it.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

public static class ResourcesSubViewExt
{
    /// <summary>
    /// The list's counter takes precedence; ResourceViews is searched only if there is no list or
    /// it has none.
    /// </summary>
    public static ResourceView? GetResourceView(BaseGame game, BaseGameView gameView, ResourcesSubView view, SpecType specType) =>
        view.ResourceViewList?.GetResourceView(specType) ?? view.ResourceViews.Find(v => v.specType == specType);

    public static LootFlyUpReceiver? GetLootFlyUpReceiver(BaseGame game, BaseGameView gameView, ResourcesSubView view, SpecType specType)
    {
        if (!view.IsDisplayed || !gameView.IsViewDisplayed || !UIResourceInfo.IsSupportedType(specType))
            return null;
        // An inactive counter doesn't count as known here.
        ResourceView? counter = view.GetResourceView(specType) is { IsActiveAndEnabled: true } known ? known : view.AddOrGetHiddenResourceView(specType, view.hiddenResourcePrefab);
        // Each new reward restarts the resting time, so the counter stays until the last one has
        // come. Counters without a PassingCounter are unaffected.
        counter?.GetComponent<PassingCounter>()?.Stay();
        return counter?.GetComponent<LootFlyUpReceiver>();
    }

    public static ResourceView? AddOrGetHiddenResourceView(BaseGame game, BaseGameView gameView, ResourcesSubView view, SpecType specType, TolAssetPrefab? prefab)
    {
        // Keeps it to one counter for each resource, since removal also searches by resource and
        // takes the first match.
        if (view.ResourceViews.Find(v => v.specType == specType) is { } present)
            return present;
        if (view.hiddenResourceParent == null || prefab?.GetPrefab<ResourceView>() is not { } template)
            return null;
        ResourceView counter = GameObject.Instantiate(template, view.hiddenResourceParent);
        view.ResourceViews.Add(counter);
        // Must be set before the counter is initialized, because ResourceViewExt.OnInitialize
        // takes count and visibility from it.
        counter.specType = specType;
        counter.GetComponent<LootFlyUpReceiver>()?.specType = specType;
        counter.GetComponent<PassingCounter>()?.Gone = () => view.RemoveHiddenResourceView(specType);
        counter.GameObject.Find("Icon")?.GetComponent<Image>()?.Sprite = Icons.Of(specType);
        counter.Initialize(game, gameView);
        // Whatever flies here asks at once where that is.
        Layouts.Run();
        return counter;
    }

    public static void RemoveHiddenResourceView(BaseGame game, BaseGameView gameView, ResourcesSubView view, SpecType specType)
    {
        if (view.ResourceViews.Find(v => v.specType == specType) is not { } counter)
            return;
        // Leaves the list first, so that no later search returns a destroyed counter.
        view.ResourceViews.Remove(counter);
        counter.Unload();
        GameObject.Destroy(counter.GameObject);
    }
}

/// <summary>A counter that comes when something of its kind comes in, and leaves again.</summary>
public class PassingCounter : Component
{
    private const float RestSec = 2.8f, FadeSec = 0.25f;

    /// <summary>
    /// Age only grows, while Stay resets the time left; a counter that is extended therefore
    /// doesn't fade in again.
    /// </summary>
    private float age, left = RestSec;

    internal Action? Gone { get; set; }

    internal void Stay() => left = RestSec;

    protected override void EachFrame()
    {
        age += Clock.Delta;
        left -= Clock.Delta;
        // The smaller of the two times sets the opacity: at age 0.1 it is 0.4, with 0.05 seconds
        // left it is 0.2, and in between it is capped at 1.
        GetComponent<CanvasGroup>()?.Alpha = Math.Clamp(Math.Min(age, left) / FadeSec, 0, 1);
        if (left <= 0)
            Gone?.Invoke();
    }
}

/// <summary>Gold comes in faster in a golden hour.</summary>
public static class ResourceMultiplierViewExt
{
    public static void OnUpdateFourFPS(BaseGame game, BaseGameView gameView, ResourceMultiplierView view)
    {
        bool isRunning = Boosts.IsRunning(game, Boosts.GoldenHour);
        // Returns unless the state has switched, so the animation plays once for each golden hour.
        if (view.panel!.ActiveSelf == isRunning)
            return;
        view.panel.SetActive(isRunning);
        if (!isRunning)
            return;
        view.multiplierText!.Text = new StringParamLoc("Word/Times", Income.GardenIncome.GoldenHourFactor(game));
        Tween.Punch(view.panel.Transform, 0.3f, 0.5f);
    }
}

/// <summary>A counter rolls to its new number, and hops when something came in. It shows when what it counts begins to matter.</summary>
public static class ResourceViewExt
{
    private const float RollSec = 0.45f;
    private const int GemsFromQuest = 1, HeartsFromQuest = 8;

    public static void OnInitialize(BaseGame game, BaseGameView gameView, ResourceView view)
    {
        view.resourceInfo!.Initialize(game, view.specType, Belongings.Count(game, new LootChest(view.specType, IdleNum.one)));
        view.GameObject.SetActive(IsKnown(game, view.specType));
    }

    public static void OnModelEventResourceUpdated(BaseGame game, BaseGameView gameView, ResourceView view, ModelEventResourceUpdatedData data)
    {
        // This comes before the check of the type, so a change of any resource can reveal a
        // counter that has just been unlocked. It appears with its full number, without rolling.
        if (!view.GameObject.ActiveSelf)
        {
            OnInitialize(game, gameView, view);
            if (view.GameObject.ActiveSelf)
                Tween.Punch(view.Transform, 0.2f, 0.5f);
            return;
        }
        if (data.specType != view.specType)
            return;
        IdleNum from = view.resourceInfo!.Count, to = game.GetResourceCount(view.specType);
        // From 100 to 140, t = 0.5 shows 120. The last step sets the target itself, so no rounding
        // error remains.
        Tween.Run(view, RollSec, Ease.OutCubic, t => view.resourceInfo.Initialize(game, view.specType, t >= 1 ? to : from + (to - from) * t));
        if (to > from)
            Tween.Punch(view.GameObject.Find("Icon")!.Transform, 0.18f, 0.3f);
    }

    /// <summary>
    /// The event garden's case must precede the general one for hearts. Resources not named here
    /// are visible from the start.
    /// </summary>
    private static bool IsKnown(BaseGame game, SpecType counted) => counted switch
    {
        SpecType.Gems => HudGate.IsOpen(game, "Gems", GemsFromQuest),
        // They are spent at home.
        SpecType.Heart when game is LTEGardenGame => false,
        SpecType.Heart => HudGate.IsOpen(game, "Hearts", HeartsFromQuest),
        _ => true,
    };

    /// <summary>Says what it counts and what that is good for; and of gems, when the shop will have them.</summary>
    public static void OnButtonClick(BaseGame game, BaseGameView gameView, ResourceView view)
    {
        string use = CommonUtil.LString($"Loot/{view.specType}Des");
        if (view.specType == SpecType.Gems && !StoreHudButtonExt.IsOpen(game))
            use += $"\n{CommonUtil.LString("Hud/Shop")}: {new StringParamLoc("Bears/FromQuest", StoreHudButtonExt.FromQuest)}";
        TooltipSubView.instance?.OpenTooltip(view.Transform, SpecTypeExt.GetName(view.specType), use, prioritizeBelow: true);
    }
}
