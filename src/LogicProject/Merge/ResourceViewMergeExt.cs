namespace Tolvane.Merrowdale.View;

/// <summary>Counter for the cooking school's coins.</summary>
public static class ResourceViewMergeExt
{
    public static void OnInitialize(BaseGame game, BaseGameView gameView, ResourceViewMerge counter) =>
        counter.specType = SpecType.MergeCoinMagicSchool;
}
