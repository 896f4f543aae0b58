using Tolvane.Merrowdale.Yards;

namespace Tolvane.Merrowdale.Model
{
    /// <summary>Restores the yard's honey from a save, changes its resources, and counts the steps that the player can pay for.</summary>
    public static class YardGameExt
    {
        private const float StrollSpeed = 0.6f;

        public static void Initialize(YardGame game, YardSaveGame save, MetaSaveGame meta) => HoneyPots.Restore(game);

        public static void PostInitialize(YardGame game, YardSaveGame save, MetaSaveGame meta) => game.isInitialized = true;

        public static float GetMoveSpeed(YardGame game, Unit unit) => StrollSpeed;

        public static void ModifyResourceCount(
            YardGame game, SpecType specType, IdleNum delta, TemplateObject[]? fromObjs, AnalyticsSource src, string secondaryContext) =>
            game.ChangeResource(specType, delta, src, secondaryContext, fromObjs);

        /// <summary>How many steps the player can pay for now. If the yard is finished, 1 for the move to the next one.</summary>
        public static int GetNumUpgradesReady(YardGame game) =>
            game.IsYardFullyUpgarded() ? 1 : Places.Next(game).Count(choice => game.IsHaveEnough(choice.GetCost(0)!));
    }
}

namespace Tolvane.Merrowdale.AI
{
    public static class YardGameExt
    {
        public static bool IsYardFullyUpgarded(this YardGame game) =>
            game.yard != null && Places.Of(game).All(slot => Places.IsDone(game, slot));
    }
}
