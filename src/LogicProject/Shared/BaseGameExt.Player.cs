namespace Tolvane.Merrowdale.Model;

public static partial class BaseGameExt
{
    /// <summary>The id by which the backend knows the player; empty for a game that a machine plays.</summary>
    public static string GetPlayerId(BaseGame game) => MetaManager.instance?.GetSubManager<AccountSubManager>()?.GetCurTolAuthClient()?.pid ?? "";
}
