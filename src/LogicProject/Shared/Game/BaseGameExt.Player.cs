using Tolvane.Merrowdale.Festival;

namespace Tolvane.Merrowdale.Model;

public static partial class BaseGameExt
{
    /// <summary>The id by which the backend knows the player; empty for a game that a machine plays.</summary>
    public static string GetPlayerId(this BaseGame game) =>
        MetaManager.instance?.GetSubManager<AccountSubManager>()?.GetCurTolAuthClient()?.pid ?? "";

    /// <summary>What a character wears instead of its own clothes; null for those who wear their own.</summary>
    public static string? GetSkinId(this BaseGame game, string unitId) => Skins.WornBy(game, unitId);

    public static void UnlockAndSetSkin(this BaseGame game, string unitId, string skinId)
    {
        if (SkinTemplate.GetById(skinId) is not { } skin || skin.baseUnitId != unitId)
            return;
        (skin is PetSkinTemplate ? game.petEventManager.skinsManager : game.festivalManager.skinsManager).SetSkin(unitId, skinId);
        game.ModelEventSkinChanged.Invoke(EventDataPool.instance.GetModelEventSkinChangedData(unitId, skinId));
    }

    /// <summary>Whether the hearts are enough for the next level.</summary>
    public static bool IsReadyToHeartLvlUp(this BaseGame game) =>
        game.GetResourceCount(SpecType.Heart)
            >= new IdleNum(HeartPerks.Price(game.playerStatsManager.GetPlayerStat(PlayerStat.HeartLvl, 0)));

    /// <summary>With a tea bag the tea is ready at once.</summary>
    public static bool IsCanSkipAds(this BaseGame game) => game.GetResourceCount(SpecType.SkipAdTix) >= IdleNum.one;
}
