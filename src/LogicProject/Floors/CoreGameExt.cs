namespace Tolvane.Merrowdale.Model;

public static class CoreGameExt
{
    /// <summary>How much dearer everything is in a chapter.</summary>
    public static IdleNum GetCostDifficultyMulByGardenLvl(int gardenLvl) => new(Difficulty.Of(gardenLvl));
}
