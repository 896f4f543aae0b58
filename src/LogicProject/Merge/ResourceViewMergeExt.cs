namespace Tolvane.Merrowdale.View;

/// <summary>Counts the coins of the event.</summary>
public static class ResourceViewMergeExt
{
    public static void OnInitialize(BaseGame game, BaseGameView gameView, ResourceViewMerge counter) =>
        counter.specType = SpecType.MergeCoinMagicSchool;
}
