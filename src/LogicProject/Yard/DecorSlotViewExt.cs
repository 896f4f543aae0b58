/*
 * Draws a place of the yard with its saved look, or with another one during a preview. Initialize
 * and the preview event both end in Show, which picks the prefab, then fits picture, touch area
 * and scale to the decor. A preview changes only the view, never the slot.
 */
using System.Numerics;
using Lantern;

namespace Tolvane.Merrowdale.View;

public static class DecorSlotViewExt
{
    /// <summary>Scale of a place in the yard after its first building step. After later steps it is larger.</summary>
    private const float FirstSize = 0.8f;

    public static void Initialize(YardGame game, YardGameView gameView, DecorSlotView place, string slotId, PlacementSettings placement) =>
        Show(place, game.decorSlotsManager.GetDecorSlotById(slotId)?.curDecorId);

    public static void SetSprite(this DecorSlotView place, TolAssetPrefab prefab)
    {
        // The prefab must be set first, because the child fetched next comes from it.
        place.anchorDecorSprite!.SetPrefab(prefab);
        place.DecorSprite = place.anchorDecorSprite.AddOrGetChild<DecorSprite>();
    }

    public static void OnViewEventDecorPreviewRequested(YardGame game, YardGameView gameView, DecorSlotView place,
        ViewEventDecorPreviewRequestedData data)
    {
        if (data.decorSlotId != place.DecorSlotId)
            return;
        place.IsPreviewing = data.decorId != "";
        // When the preview ends, the look is read from the slot again, so a choice made in the
        // meantime appears.
        Show(place, place.IsPreviewing ? data.decorId : game.decorSlotsManager.GetDecorSlotById(place.DecorSlotId)?.curDecorId);
    }

    public static void OnUnload(YardGame game, YardGameView gameView, DecorSlotView place) => place.anchorDecorSprite?.Unload();

    internal static void Show(DecorSlotView place, string? decorId)
    {
        DecorSlotTemplate template = DecorSlotTemplate.GetById(place.DecorSlotId)!;
        // An empty place whose next step is on offer shows its initial decor; other empty places
        // get the locked prefab below.
        if (decorId == null && place.Game!.decorUpgradeChoices?.Any(step => step.GetReward(0)!.dropType == place.DecorSlotId) == true)
            decorId = template.initialDecorId;
        DecorTemplate? decor = DecorTemplate.GetById(decorId);
        place.DisplayDecorId = decorId;
        place.SetSprite(decor?.spritePrefab ?? template.lockedSpritePrefab!);
        if (decor == null || place.DecorSprite is not { } look)
            return;
        foreach (SpriteRenderer picture in look.spriteRndrs)
            picture.Sprite = decor.sprite?.GetSprite();
        // Sprite sizes are divided by UnitsPerWorld to get world units, so that the touch area
        // matches the visible picture.
        if (decor.sprite?.GetSprite() is { } seen && place.GetComponent<BoxCollider>() is { } touch)
            (touch.size, touch.offset) = (seen.Area.Size / Sprite.UnitsPerWorld, seen.Area.Center / Sprite.UnitsPerWorld);
        // Only tier 0 is drawn smaller; a missing slot gives null here and so full size.
        look.Transform.LocalScale = new Vector3(place.Game!.decorSlotsManager.GetDecorSlotById(place.DecorSlotId!)?.curTier == 0
            ? FirstSize
            : 1);
    }
}
