/*
 * Shows one chest through several widgets by passing initialization and unloading on to its parts.
 */
namespace Tolvane.Merrowdale.View;

public class UIChestInfoList : UIChestInfo
{
    public UIChestInfo?[] chestInfos = [];

    /// <summary>
    /// Checks itself, then its parts in array order; a nested list searches its own parts before
    /// the next one is tried.
    /// </summary>
    public override T? GetChestInfo<T>() where T : class
    {
        if (this is T self)
            return self;
        foreach (UIChestInfo? part in chestInfos)
            if (part?.GetChestInfo<T>() is { } found)
                return found;
        return null;
    }

    public override void OnInitialize()
    {
        foreach (UIChestInfo? part in chestInfos)
            part?.Initialize(Game, GameView, Chest);
    }

    public override void OnUnload()
    {
        foreach (UIChestInfo? part in chestInfos)
            part?.Unload();
    }
}
