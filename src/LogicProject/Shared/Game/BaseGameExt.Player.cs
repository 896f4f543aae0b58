using Tolvane.Merrowdale.Festival;

namespace Tolvane.Merrowdale.Model;

public static partial class BaseGameExt
{
    /// <summary>The player's ID at the backend; empty in simulations.</summary>
    public static string GetPlayerId(this BaseGame game) =>
        MetaManager.instance?.GetSubManager<AccountSubManager>()?.GetCurTolAuthClient()?.pid ?? "";

    /// <summary>ID of the costume that a character wears; null if it wears its usual clothes.</summary>
    public static string? GetSkinId(this BaseGame game, string unitId) => Skins.WornBy(game, unitId);

    public static void UnlockAndSetSkin(this BaseGame game, string unitId, string skinId)
    {
        if (SkinTemplate.GetById(skinId) is not { } skin || skin.baseUnitId != unitId)
            return;
        (skin is PetSkinTemplate ? game.petEventManager.skinsManager : game.festivalManager.skinsManager).SetSkin(unitId, skinId);
        game.ModelEventSkinChanged.Invoke(EventDataPool.instance.GetModelEventSkinChangedData(unitId, skinId));
    }

    /// <summary>Whether the player has enough hearts for the next heart level.</summary>
    public static bool IsReadyToHeartLvlUp(this BaseGame game) =>
        game.GetResourceCount(SpecType.Heart)
            >= new IdleNum(HeartPerks.Price(game.playerStatsManager.GetPlayerStat(PlayerStat.HeartLvl, 0)));

    /// <summary>Whether the player has a tea bag, with which a tea break can be skipped.</summary>
    public static bool IsCanSkipAds(this BaseGame game) => game.GetResourceCount(SpecType.SkipAdTix) >= IdleNum.one;
}
