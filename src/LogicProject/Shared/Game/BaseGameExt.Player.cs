using Tolvane.Merrowdale.Festival;

namespace Tolvane.Merrowdale.Model;

public static partial class BaseGameExt
{
    /// <summary>The id by which the backend knows the player; empty for a game that a machine plays.</summary>
    public static string GetPlayerId(BaseGame game) => MetaManager.instance?.GetSubManager<AccountSubManager>()?.GetCurTolAuthClient()?.pid ?? "";

    /// <summary>What a character wears instead of its own clothes; null for those who wear their own.</summary>
    public static string? GetSkinId(BaseGame game, string unitId) => Skins.WornBy(game, unitId);

    /// <summary>With a tea bag the tea is ready at once.</summary>
    public static bool IsCanSkipAds(BaseGame game) => game.GetResourceCount(SpecType.SkipAdTix) >= IdleNum.one;
}
