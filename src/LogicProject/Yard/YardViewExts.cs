/*
 * Shows the yard, its decor places, their price buttons and its visitors. YardSubViewExt
 * instantiates the yard and places the buttons for offered steps; YardViewExt creates the places'
 * views and keeps them in DecorSlotViews by slot id, where YardSubViewExt finds them too.
 * DecorSlotViewExt picks the look of one place from decorUpgradeChoices and the stored decor, so
 * both must be current when it runs. A click on a price button raises an event, and changes of the
 * model come back through the OnModelEvent methods to refresh the view. YardModelEventViewHandler
 * does the same for units.
 */
using System.Collections;
using System.Numerics;
using Lantern;
using Tolvane.Merrowdale.Yards;

namespace Tolvane.Merrowdale.View;

/// <summary>Lays out the yard, and hangs a price over what can be done next.</summary>
public static class YardSubViewExt
{
    private static readonly Vector3 atItsFoot = new(0, -0.2f, 0);

    public static void OnInitialize(YardGame game, YardGameView gameView, YardSubView subView)
    {
        if (YardTemplate.GetById(game.yardTemplateId)?.yardPrefab?.GetPrefab<YardView>() is not { } template)
            return;
        subView.YardView = GameObject.Instantiate(template, subView.roomParent ?? subView.Transform);
        subView.YardView.Initialize(game, gameView, game.yardTemplateId!);
        // The buttons take their positions from the places, so this must follow the creation and
        // initialization of the yard.
        ShowButtons(game, gameView, subView);
    }

    public static void OnPostInitialize(YardGame game, YardGameView gameView, YardSubView subView) => subView.YardView?.PostInitialize();

    public static void OnModelEventDecorUpgradeChoiceChanged(YardGame game, YardGameView gameView, YardSubView subView, ModelEventDecorUpgradeChoiceChangedData data) => ShowButtons(game, gameView, subView);

    /// <summary>Things like to be noticed. Where a next step can be had, its price hops as well.</summary>
    internal static void Answer(YardSubView subView, string slotId)
    {
        Audio.AudioTrigger.PlaySound("sparkle");
        if (subView.YardView?.GetDecorSlotView(slotId) is { } place)
            Tween.Punch(place.Transform, 0.1f, 0.45f);
        foreach (DecorSlotUpgradeButton button in subView.decorUpgradeButtonPool!.GetActiveObjects<DecorSlotUpgradeButton>())
            if (button.DecorSlotId == slotId)
                Tween.Punch(button.Transform, 0.12f, 0.45f);
    }

    /// <summary>
    /// Rebuilds the price buttons from decorUpgradeChoices, at the start and after each change of
    /// the choices. The last loop redraws the empty places, because Show chooses their look by
    /// whether a step is offered there; a place with a decor doesn't depend on that and is left
    /// alone.
    /// </summary>
    private static void ShowButtons(YardGame game, YardGameView gameView, YardSubView subView)
    {
        if (subView.decorUpgradeButtonPool is not { } pool || subView.YardView is not { } yard)
            return;
        // Old buttons go back first; otherwise a place would collect another button at each
        // change.
        pool.ReleaseAll();
        foreach (LootChoice choice in game.decorUpgradeChoices ?? [])
        {
            string slotId = choice.GetReward(0)!.dropType!;
            if (pool.Get<DecorSlotUpgradeButton>() is not { } button || yard.GetDecorSlotView(slotId) is not { } place)
                continue;
            button.Initialize(game, gameView, slotId, choice);
            button.Transform.Position = place.Transform.Position + atItsFoot;
        }
        // Others are cleared now.
        foreach (DecorSlotTemplate place in Places.Of(game))
            if (game.decorSlotsManager.GetDecorSlotById(place.templateId)?.curDecorId == null)
                yard.UpdateDecorSlotView(place.templateId);
    }
}

public static class YardViewExt
{
    public static void OnInitialize(YardGame game, YardGameView gameView, YardView yard)
    {
        // CreateDecorSlotView writes into this dictionary, so it has to exist before the loop.
        yard.DecorSlotViews = [];
        foreach (DecorSlotTemplate place in Places.Of(game))
            yard.CreateDecorSlotView(place.templateId);
        foreach (ItemBoxDef pot in HoneyPots.Of(game))
            if (pot.viewPrefab?.GetPrefab<ItemBoxSingleView>() is { } template && yard.GetPlacementPoint(pot.placementId) is { } place)
                GameObject.Instantiate(template, yard.Transform).Initialize(game, gameView, yard, pot, Settle(place));
    }

    public static DecorSlotView? CreateDecorSlotView(YardGame game, YardGameView gameView, YardView yard, string slotId)
    {
        DecorSlotTemplate slot = DecorSlotTemplate.GetById(slotId)!;
        if (slot.viewPrefab?.GetPrefab<DecorSlotView>() is not { } template || yard.GetPlacementPoint(slot.placementId) is not { } place)
            return null;
        DecorSlotView view = GameObject.Instantiate(template, yard.Transform);
        yard.DecorSlotViews![slotId] = view;
        view.Initialize(game, gameView, yard, slotId, Settle(place));
        return view;
    }

    /// <summary>
    /// Redraws one place with the decor that the game has stored for it. Returns null if the place
    /// has no view, which lets OnModelEventDecorUpdated skip its effects.
    /// </summary>
    public static DecorSlotView? UpdateDecorSlotView(YardGame game, YardGameView gameView, YardView yard, string slotId)
    {
        DecorSlotView? view = yard.GetDecorSlotView(slotId);
        if (view != null)
            DecorSlotViewExt.Show(view, game.decorSlotsManager.GetDecorSlotById(slotId)?.curDecorId);
        return view;
    }

    public static DecorSlotView? GetDecorSlotView(YardGame game, YardGameView gameView, YardView yard, string slotId) => yard.DecorSlotViews?.GetValueOrDefault(slotId);

    public static void OnModelEventDecorUpdated(YardGame game, YardGameView gameView, YardView yard, ModelEventDecorUpdatedData data)
    {
        if (yard.UpdateDecorSlotView(data.decorSlotId) is not { } place)
            return;
        Tween.Punch(place.Transform, 0.2f, 0.5f);
        if (yard.vfxDecorLevelUpPool?.Get() is { } sparkle)
            sparkle.Transform.Position = place.Transform.Position + new Vector3(0, 0.5f, 0);
        Audio.AudioTrigger.PlaySound("level_up");
    }

    /// <summary>
    /// Units use OrderAt with their Y position too, so decor, pots and visitors overlap by one
    /// rule.
    /// </summary>
    private static PlacementSettings Settle(PlacementPt place) => place.ToPlacementSettings() with { sortingOrder = YardView.OrderAt(place.GetPositionInRoomSpace().Y) };
}

/// <summary>
/// Decides what one decor place looks like. Initialization, a model change and a preview all end in
/// Show, which swaps the prefab first, then fits sprite, touch area and size to the decor.
/// </summary>
public static class DecorSlotViewExt
{
    /// <summary>The first step is smaller than what comes after it.</summary>
    private const float FirstSize = 0.8f;

    public static void Initialize(YardGame game, YardGameView gameView, DecorSlotView place, string slotId, PlacementSettings placement) =>
        Show(place, game.decorSlotsManager.GetDecorSlotById(slotId)?.curDecorId);

    public static void SetSprite(YardGame game, YardGameView gameView, DecorSlotView place, TolAssetPrefab prefab)
    {
        place.anchorDecorSprite!.SetPrefab(prefab);
        place.DecorSprite = place.anchorDecorSprite.AddOrGetChild<DecorSprite>();
    }

    public static void OnViewEventDecorPreviewRequested(YardGame game, YardGameView gameView, DecorSlotView place, ViewEventDecorPreviewRequestedData data)
    {
        if (data.decorSlotId != place.DecorSlotId)
            return;
        // A preview changes the view but not the game, so when it ends the stored curDecorId is
        // shown again.
        place.IsPreviewing = data.decorId != "";
        Show(place, place.IsPreviewing ? data.decorId : game.decorSlotsManager.GetDecorSlotById(place.DecorSlotId)?.curDecorId);
    }

    public static void OnUnload(YardGame game, YardGameView gameView, DecorSlotView place) => place.anchorDecorSprite?.Unload();

    internal static void Show(DecorSlotView place, string? decorId)
    {
        DecorSlotTemplate template = DecorSlotTemplate.GetById(place.DecorSlotId)!;
        // An empty place where a step is offered shows the initial decor; without an offer decorId
        // stays null, and the locked sprite is used below. A null list of choices counts as no
        // offer.
        if (decorId == null && place.Game!.decorUpgradeChoices?.Any(step => step.GetReward(0)!.dropType == place.DecorSlotId) == true)
            decorId = template.initialDecorId;
        DecorTemplate? decor = DecorTemplate.GetById(decorId);
        place.DisplayDecorId = decorId;
        place.SetSprite(decor?.spritePrefab ?? template.lockedSpritePrefab!);
        // For a locked place the touch area and size stay as they are.
        if (decor == null || place.DecorSprite is not { } look)
            return;
        foreach (SpriteRenderer picture in look.spriteRndrs)
            picture.Sprite = decor.sprite?.GetSprite();
        // The touch area follows the picture: size and centre are divided by UnitsPerWorld to
        // convert them from sprite to world units.
        if (decor.sprite?.GetSprite() is { } seen && place.GetComponent<BoxCollider>() is { } touch)
            (touch.size, touch.offset) = (seen.Area.Size / Sprite.UnitsPerWorld, seen.Area.Center / Sprite.UnitsPerWorld);
        // The size depends on the stored tier, also during a preview. Tier 0 gives 0.8; higher
        // tiers and a place without a slot, where the comparison with null is false, give 1.
        look.Transform.LocalScale = new Vector3(place.Game!.decorSlotsManager.GetDecorSlotById(place.DecorSlotId!)?.curTier == 0 ? FirstSize : 1);
    }
}

public static class DecorSlotUpgradeButtonExt
{
    public static void Initialize(YardGame game, YardGameView gameView, DecorSlotUpgradeButton button, string slotId, LootChoice step)
    {
        int tier = (int)step.GetReward(0)!.dropLvl;
        if (DecorSlotTemplate.GetById(slotId)?.GetDecorChoices(tier - 1) is [var look, ..])
            button.anchorThumbnail?.AddOrGetChild<Image>()?.Sprite = DecorTemplate.GetById(DecorSlotSelectViewExt.DecorOf(look))?.sprite?.GetSprite();
        // The tier counts from 0 but the stars from 1: tier 0 gets one star, tier 2 gets three.
        for (int i = 0; i <= tier; i++)
            button.starPool?.Get();
        Refresh(game, button);
    }

    public static void OnModelEventResourceUpdated(YardGame game, YardGameView gameView, DecorSlotUpgradeButton button, ModelEventResourceUpdatedData data)
    {
        if (data.specType == SpecType.Honey)
            Refresh(game, button);
    }

    /// <summary>
    /// Sends the request without checking the price. YardViewEventAIHandler tries the purchase,
    /// then shows the reason if it fails or the choice of decor if it succeeds.
    /// </summary>
    public static void OnButtonClick(YardGame game, YardGameView gameView, DecorSlotUpgradeButton button) =>
        gameView.ViewEventDecorSlotUpgradeRequested?.Invoke(EventDataPool.instance.GetViewEventDecorSlotUpgradeRequestedData(button.DecorSlotId!, button.UpgradeChoice!));

    private static void Refresh(YardGame game, DecorSlotUpgradeButton button)
    {
        LootChest price = button.UpgradeChoice!.GetCost(0)!;
        button.uiCost?.Initialize(game, price.specType, price.dropCount);
        bool isPayable = game.IsHaveEnough(price);
        // Gray and the missing alert tell the player that the price is still too high; clicks
        // aren't blocked here.
        button.button!.GetComponent<Image>()?.Effect = isPayable ? Effect.None : Effect.Grayscale;
        button.anchorAlert?.AddOrRemoveChild(isPayable);
    }
}

/// <summary>Whoever comes to see the yard.</summary>
public static class YardModelEventViewHandler
{
    public static IEnumerator? GetAndPlay(YardGame game, YardGameView view, EventData eventData)
    {
        UnitsSubView? units = view.GetSubView<UnitsSubView>();
        switch (eventData)
        {
            // The yard must be on the screen before a unit gets a view; the pattern also skips the
            // sorting when no view could be created.
            case ModelEventUnitEnteredData data when view.GetSubView<YardSubView>()?.YardView != null && units?.CreateUnitView(game, view, data.unit, data.placementSettings) is { } unit:
                unit.SetSortingOrder(YardView.OrderAt(data.placementSettings.roomPos.Y));
                break;
            case ModelEventUnitStateChangedData data when units?.GetUnitView(data.unit.instanceId) is { } unit: UnitStateShow.Show(game, view, unit, data.unitStateNew); break;
            case ModelEventUnitFaceDirectionData data: units?.GetUnitView(data.unit.instanceId)?.SetOrientation(!data.isLeft); break;
            case ModelEventUnitExitedData data: units?.RemoveUnitView(game, view, data.unit); break;
        }
        return null;
    }
}
