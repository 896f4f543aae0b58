namespace Tolvane.Merrowdale.Festival;

/// <summary>Costumes from events, which replace a character's usual clothes.</summary>
internal static class Skins
{
    internal static string? WornBy(BaseGame game, string unitId) =>
        (Festivals.Running(game) != null ? game.festivalManager.skinsManager.GetEquippedSkinId(unitId) : null)
            ?? game.petEventManager.skinsManager.GetEquippedSkinId(unitId);

    internal static bool IsWorn(BaseGame game, LootChest good) =>
        good.specType == SpecType.Skin && SkinTemplate.GetById(good.dropType) is { } skin
            && WornBy(game, skin.baseUnitId) == skin.templateId;

    internal static void PutOn(BaseGame game, string skinId) =>
        game.UnlockAndSetSkin(SkinTemplate.GetById(skinId)?.baseUnitId ?? "", skinId);
}
