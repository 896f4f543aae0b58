/*
 * Decides which costume a character wears and announces the change when a festival ends. Follow
 * has to be called repeatedly, as it compares the present state with the one it stored last time.
 */
namespace Tolvane.Merrowdale.Festival;

/// <summary>Costumes from events, which replace a character's usual clothes.</summary>
internal static class Skins
{
    private static readonly PerGame<bool> wasFestival = new(false);

    /// <summary>
    /// A festival costume goes first while one is running; without it, the pet event's costume is
    /// taken.
    /// </summary>
    internal static string? WornBy(BaseGame game, string unitId) =>
        (Festivals.Running(game) != null ? game.festivalManager.skinsManager.GetEquippedSkinId(unitId) : null)
            ?? game.petEventManager.skinsManager.GetEquippedSkinId(unitId);

    /// <summary>When a festival is over, updates the figures that still wear its costumes.</summary>
    internal static void Follow(BaseGame game)
    {
        bool isFestival = Festivals.Running(game) != null;
        // True just once, at the first call after the end, so the figures are not redrawn each
        // time.
        if (wasFestival[game] && !isFestival)
            foreach (string unitId in game.festivalManager.skinsManager.equippedSkins.Keys)
                game.ModelEventSkinChanged.Invoke(
                    EventDataPool.instance.GetModelEventSkinChangedData(unitId, game.GetSkinId(unitId) ?? ""));
        wasFestival[game] = isFestival;
    }

    /// <summary>
    /// A skin counts as worn when it is the one WornBy returns for its own character.
    /// </summary>
    internal static bool IsWorn(BaseGame game, LootChest good) =>
        good.specType == SpecType.Skin && SkinTemplate.GetById(good.dropType) is { } skin
            && WornBy(game, skin.baseUnitId) == skin.templateId;

    internal static void PutOn(BaseGame game, string skinId) =>
        game.UnlockAndSetSkin(SkinTemplate.GetById(skinId)?.baseUnitId ?? "", skinId);
}
